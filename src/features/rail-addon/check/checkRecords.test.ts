import { checkFormSchema } from './checkFormSchema';
import {
  getDefaultCheckFormValues,
  parseItinerary,
  preparePostUpsellingPayload,
  prepareSubOrderPreviewRequest,
} from './checkRecords';

const trip = {
  departureStation: 2,
  destinationStation: 7,
  departureDate: '2031-05-10',
  trainClass: 'Y',
  trainNo: '116',
  adult: 2,
  child: 0,
  senior: 1,
  disabled: 0,
};
const member = {
  id: 1,
  email: 'mei@example.test',
  firstName: 'Mei',
  lastName: 'Lin',
  phoneNumber: '912345671',
  // What the server says of a member without one.
  phoneCountryCode: '',
};
const itinerary = { outbound: trip, inbound: { ...trip, departureStation: 7, destinationStation: 2 } };

const TAIWANESE = { isTW: true, countryIsoCode: 'TW', lastName: '林', firstName: '美', personalId: 'A123456789' };
const FOREIGN = { isTW: false, countryIsoCode: 'JP', lastNameEn: 'Sato', firstNameEn: 'Mei-Ling', passportId: 'TK1' };
const ticketEligibility = { ticketType: 'adult' };

function fill(passengers: object[], bookingInfo: object = {}) {
  const values = getDefaultCheckFormValues({ member, passengerBreakdown: trip });
  return {
    contactInfo: { ...values.contactInfo, passengers: passengers.map((one) => ({ ticketEligibility, ...one })) },
    bookingInfo: {
      ...values.bookingInfo,
      policyTerms: values.bookingInfo.policyTerms.map((term) => ({ ...term, checked: true })),
      ...bookingInfo,
    },
  };
}

const getErrors = (values: unknown) =>
  (checkFormSchema.safeParse(values).error?.issues ?? []).map(
    ({ path, message }) => `${path.slice(1).join('.')}: ${message}`,
  );

test('a round trip has one passenger for each traveller, adults first', () => {
  expect(parseItinerary(itinerary)).toMatchObject({ passengerCount: 3, ticketCount: 6 });
  const { passengerBreakdown } = parseItinerary({ outbound: trip, inbound: null });
  const { passengers } = getDefaultCheckFormValues({ member, passengerBreakdown }).contactInfo;
  expect(passengers.map((one) => one.ticketEligibility.ticketType)).toEqual(['adult', 'adult', 'senior']);
  expect(() => parseItinerary({ outbound: null, inbound: null })).toThrow();
});

test.each([
  ['jp', 'JP'],
  ['', 'TW'],
])('a member whose record says "%s" is from %s', (countryIsoCode, expected) => {
  const values = getDefaultCheckFormValues({ member: { ...member, countryIsoCode }, passengerBreakdown: trip });
  expect(values.contactInfo.consumer.phoneNumber.countryIsoCode).toBe(expected);
});

const DUPLICATE = 'check_guest_info_duplicate_identity_id';

test.each([
  ['both kinds of passenger', fill([TAIWANESE, FOREIGN]), []],
  [
    'one national id twice, once with a blank',
    fill([TAIWANESE, { ...TAIWANESE, personalId: 'A123456789 ' }, { ...FOREIGN, passportId: 'A123456789' }]),
    [
      'passengers.1.personalId: activity_customer_info_page_err_msg_type',
      `passengers.0.personalId: ${DUPLICATE}`,
      `passengers.1.personalId: ${DUPLICATE}`,
    ],
  ],
  [
    'names that a passport can’t have',
    fill([{ ...FOREIGN, lastNameEn: "O'Hara", firstNameEn: '' }]),
    [
      'passengers.0.firstNameEn: payment.form_wording.required_field',
      'passengers.0.firstNameEn: alert.wording.input_en_first_name',
      'passengers.0.lastNameEn: alert.wording.input_en_last_name',
    ],
  ],
  ['a tax number nobody wants', fill([], { receipt: { hasUBN: false, ubn: '1' } }), []],
  [
    'no tax number',
    fill([], { receipt: { hasUBN: true, ubn: '' } }),
    ['receipt.ubn: payment.form_wording.required_field'],
  ],
  [
    'a wrong tax number',
    fill([], { receipt: { hasUBN: true, ubn: '1234567' } }),
    ['receipt.ubn: check.block.inblock_wording.tax_id_no'],
  ],
  [
    'a term that was not accepted',
    fill([], { policyTerms: [{ name: 'age', checked: false }] }),
    ['policyTerms.0.checked: check.error_wording.read_notice'],
  ],
])('the form judges %s', (_, values, expected) => expect(getErrors(values)).toEqual(expected));

test('a preview and an order name each trip, passenger and number as the server wants them', () => {
  const memberOrder = {
    bnbId: 1001,
    bnbName: 'Hotel',
    checkInDate: '2031-05-12',
    checkOutDate: '2031-05-14',
    orderId: 'T1',
    roomId: 12,
    adultCount: 2,
    childCount: 0,
  };
  const thsrUpsellingInfo = { itinerary: { outbound: trip, inbound: null }, token: 'check', price: 2800 };
  const input = { coupon: null, currency: 'TWD', locale: 'en-us', memberOrder, thsrUpsellingInfo };
  expect(prepareSubOrderPreviewRequest(input).thsr).toEqual({
    outbound: {
      departureStation: 2,
      destinationStation: 7,
      departureDate: '2031-05-10',
      trainClass: 'Y',
      trainNo: '116',
      tickets: { adult: 2, child: 0, senior: 1, disabled: 0 },
    },
    inbound: null,
    price: 2800,
  });

  const formValues = checkFormSchema.parse(fill([TAIWANESE, FOREIGN]));
  expect(preparePostUpsellingPayload({ formValues, locale: 'en-us', token: 'quote' })).toMatchObject({
    resident: { countryCode: 'TW', mobile: '+886 912345671' },
    consumer: { countryId: 1, locale: 'en-us', mobile: '+886 912345671' },
    passengers: [
      { countryId: 1, firstName: '美', personalId: 'A123456789', firstNameEn: null, passportId: null },
      {
        countryId: 2,
        firstName: null,
        personalId: null,
        firstNameEn: 'Mei-Ling',
        passportId: 'TK1',
        ticketType: 'adult',
      },
    ],
    token: 'quote',
    ubn: null,
  });
});
