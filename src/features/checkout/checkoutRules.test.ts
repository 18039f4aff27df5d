import { dateLibrary } from '@/core/locale';
import type { CheckCustomerInfo } from '@/data/rules/customerFields';
import type { CheckFormValues } from './form/checkFormValues';
import { createCheckForm, getShownError } from './form/createCheckForm';
import type { CheckFacts } from './form/getCheckFacts';
import { getResidentCountryCode } from './form/getPreviewInput';
import { getStepRules } from './form/getStepRules';
import { isFreeCancellation, isFulfillPriceChange, isRefundPolicyChange } from './form/priceAndRefundChange';
import {
  handleGetGuestValidator,
  handleHalcyraGuestValidator,
  handlePickUpLocationValidator,
  handleTHSRHolidayValidator,
} from './form/travellerRules';
import { CHECK_FORM_SCHEMAS, type CheckOptions, generateValidate, type RuleTable } from './form/validation';
import { genCheckInTimeOption } from './sections/checkInTimes';

test.each([
  ['an hour that ends in minutes', '15:40', '16:10', ['15:40', '16:00', '16:10']],
  ['an afternoon', '15:00:00', '16:45', ['15:00', '15:30', '16:00', '16:30', '16:45']],
  ['an evening without an end', '22:15', undefined, ['22:15', '22:30', '23:00', '23:30']],
  ['an end after midnight', '22:00', '02:00', ['22:00', '22:30', '23:00', '23:30']],
  ['an end that is no time', '09:00', '', ['09:00', '09:30']],
  ['no start', undefined, '12:00', []],
])('arrival times: %s', (_, startTime, endTime, times) => {
  expect(genCheckInTimeOption({ checkInTime: { startTime, endTime } })).toEqual(times);
});

test.each([
  [1000, 1029, false],
  [1000, 1030, true],
  [1000, 970, true],
  [undefined, 500, false],
  [0, 0, false],
  [0, 5, true],
])('from %p to %p counts as another price: %p', (previous, current, expected) => {
  expect(isFulfillPriceChange(previous, current)).toBe(expected);
});

test('refund terms change by a rule that is new or starts at another time, not by one that falls away', () => {
  const full = { rate: 1, startTimestamp: 100 };
  const half = { rate: 0.5, startTimestamp: 200 };
  expect(isRefundPolicyChange([full], [full, half])).toBe(true);
  expect(isRefundPolicyChange([full], [{ ...full, startTimestamp: 90 }])).toBe(true);
  expect(isRefundPolicyChange([full, half], [full])).toBe(false);
  const fees = [half, { ...half, startTimestamp: 300 }];
  expect(isRefundPolicyChange(fees, fees)).toBe(false);
  expect([99_999, 100_000].map((now) => isFreeCancellation({ policies: [full] }, now))).toEqual([true, false]);
});

test.each([
  ['the booker', '0', 'JP'],
  ['somebody else', '1', 'KR'],
])('a partner stay is priced for the country of %s', (_, rewrite, country) => {
  const residents = [
    {
      roomNumber: 'room1',
      lastName: '',
      firstName: '',
      rewrite,
      phoneNumber: { countryCode: '+82', number: '', countryId: 6 },
    },
  ];
  expect(getResidentCountryCode({ callingCode: '+81', residents }, true)).toBe(country);
});

type Case = [name: string, rules: RuleTable, options: CheckOptions, values: object, wrong: string[]];

const { personalInfo, checkinInfo } = CHECK_FORM_SCHEMAS;
const purchaser = {
  lastName: 'Lin',
  firstName: 'Mei',
  callingCode: '+886',
  phoneNumber: '0912345678',
  email: 'a@b.co',
};
const visitor = { ...purchaser, emailConfirm: 'a@b.co', password: 'secret' };
const agreed = {
  checkInTime: '15:00',
  acceptTerms1: true,
  acceptTerms2: true,
  orderRoom: [{ id: 1, adult: 2, child: [] }],
};
const member = { isLoggedIn: true };
const local = { countryIsoCode: 'TW', firstName: '美', lastName: '林', birthDate: '1990/01/01', gender: '0' };
const foreign = { countryIsoCode: 'JP', firstNameEn: 'Ai', lastNameEn: 'Ito', birthDate: '1990/01/01', gender: '0' };
const adults = (count: number) =>
  handleTHSRHolidayValidator({ ticketCount: { adult: count }, outboundDate: '2031-05-01' });

test.each<Case>([
  [
    'a visitor who typed nothing',
    personalInfo,
    {},
    {},
    ['lastName', 'firstName', 'phoneNumber', 'email', 'emailConfirm', 'password'],
  ],
  ['a member', personalInfo, member, purchaser, []],
  ['an address confirmed in other letters', personalInfo, {}, { ...visitor, emailConfirm: 'A@b.co' }, ['emailConfirm']],
  [
    'a name that the property can not read',
    personalInfo,
    { ...member, isEnglishOnly: true },
    { ...purchaser, lastName: '林' },
    ['lastName'],
  ],
  [
    'another guest without data',
    personalInfo,
    member,
    { ...purchaser, withContactInfo: true },
    ['contactLastName', 'contactFirstName', 'contactPhoneNumber', 'contactEmail'],
  ],
  [
    'the travel subsidy, without a word on its terms',
    personalInfo,
    { ...member, shouldValidateMoonSubsidy: true },
    { ...purchaser, withMoonSubsidy: 'true', isVaccinated: true },
    ['acceptVaccinatedAnnouncement', 'acceptMoonSubsidyAnnouncement'],
  ],
  [
    'the travel subsidy, chosen before the order was out of its reach',
    personalInfo,
    member,
    { ...purchaser, withMoonSubsidy: 'true', isVaccinated: true },
    [],
  ],
  [
    'a typed parent order',
    personalInfo,
    { ...member, parentOrderId: '' },
    { ...purchaser, parentOrderId: 'T-1' },
    ['parentOrderId'],
  ],
  ['a guest without a room', checkinInfo, { ...member, adult: 3 }, { ...purchaser, ...agreed }, ['orderRoom']],
  [
    'an activity, which has no rooms',
    checkinInfo,
    { ...member, adult: 3, isActivity: true },
    { ...purchaser, ...agreed },
    [],
  ],
  [
    'a partner stay, which asks for no arrival time',
    checkinInfo,
    { ...member, isHalcyra: true },
    { ...purchaser, ...agreed, checkInTime: '' },
    [],
  ],
  [
    'a hotel fee that was never touched',
    getStepRules({
      step: 'checkinInfo',
      facts: { isRtx: true } as CheckFacts,
      params: {},
      checkCustomerInfo: {} as CheckCustomerInfo,
      hasCustomerFields: false,
    }),
    { ...member, adult: 2, hotelFees: ['Resort'] },
    { ...purchaser, ...agreed, rtxPolicyRemarks: true, rtxCheckInInstructions: true },
    ['rtxExtraHotelFees'],
  ],
  [
    'rooms whose first guest is the purchaser',
    handleHalcyraGuestValidator(2),
    {},
    { residents: [{ rewrite: '0' }, {}] },
    ['residents.1.firstName', 'residents.1.lastName'],
  ],
  [
    'a passenger whose national id has a wrong digit',
    adults(1),
    {},
    { thsrPassengers: [{ ...local, personalId: 'A123456788' }] },
    ['thsrPassengers.0.personalId'],
  ],
  [
    'one id for two passengers',
    adults(2),
    {},
    {
      thsrPassengers: [
        { ...local, personalId: 'A123456789' },
        { ...local, personalId: 'A123456789 ' },
      ],
    },
    ['thsrPassengers.0.personalId', 'thsrPassengers.1.personalId'],
  ],
  [
    'one id, but of two countries',
    adults(2),
    {},
    {
      thsrPassengers: [
        { ...local, personalId: 'A123456789' },
        { ...foreign, passportId: 'A123456789' },
      ],
    },
    [],
  ],
  [
    'a passport number with a gap',
    handleGetGuestValidator({
      totalCount: 1,
      fieldVisibility: {
        showNameCh: false,
        showNameEn: false,
        showBirthDate: false,
        showNationality: false,
        showGender: false,
        showPassportNumber: true,
      },
      guestCustomQuestionsField: {
        options: [{ type: 'quiz' }, { type: 'choice', options: ['Yes'] }, { type: 'choice', options: [] }],
      },
    }),
    {},
    { guests: [{ passportNumber: 'A1 2', customQuestions: [{ answer: ' ' }, { answer: '' }] }] },
    ['guests.0.passportNumber', 'guests.0.customQuestions.0.answer', 'guests.0.customQuestions.1.answer'],
  ],
  [
    'a pick-up at one of the offered times',
    handlePickUpLocationValidator([{ time: '09:00', location: 'Station' }]),
    { pickUpLocationType: 1 },
    {},
    ['pickUpLocation.time', 'pickUpLocation.location'],
  ],
  ['a pick-up that offers no time', handlePickUpLocationValidator([]), { pickUpLocationType: 1 }, {}, []],
  [
    'a pick-up at any time that offers no place',
    handlePickUpLocationValidator([]),
    { pickUpLocationType: 2 },
    {},
    ['pickUpLocation.hour', 'pickUpLocation.minute'],
  ],
])('%s', (_, rules, options, values, wrong) => {
  expect(Object.keys(generateValidate(rules, options)(values))).toEqual(wrong);
});

test.each([
  ['child', 12, 'birthDate', 'on the twelfth birthday'],
  ['freeChild', 6, 'birthDate', 'on the sixth birthday'],
  ['senior', 65, '', 'on the 65th birthday'],
])('a %s ticket %p', (type, age, wrong) => {
  const birthDate = dateLibrary('2031-05-01').subtract(age, 'year').format('YYYY/MM/DD');
  const rules = handleTHSRHolidayValidator({ ticketCount: { [type]: 1 }, outboundDate: '2031-05-01' });
  const errors = generateValidate(rules)({
    thsrPassengers: [{ ...local, personalId: 'A123456789', birthDate }],
  } as never);
  expect(Object.keys(errors)).toEqual(wrong ? [`thsrPassengers.0.${wrong}`] : []);
});

test('a login fills in the purchaser and leaves what was typed about others', () => {
  const start = {
    email: '',
    callingCode: '+886',
    specialRequest: '',
    consumers: [{ firstName: '' }],
  } as unknown as CheckFormValues;
  const form = createCheckForm(start);
  form.setFieldValue('email', 'typed@b.co');
  form.setFieldValue('callingCode', '+81');
  form.setFieldValue('consumers.0.firstName', 'Mei');
  form.restart({ ...start, email: 'member@b.co' });
  expect(form.getValues()).toMatchObject({
    email: 'member@b.co',
    callingCode: '+886',
    consumers: [{ firstName: 'Mei' }],
  });
});

test('an error shows once its field was left, or after a failed submit', async () => {
  const form = createCheckForm({ email: '' } as CheckFormValues);
  const submit = jest.fn();
  form.setSubmit(submit);
  form.setRules(({ email }): Record<string, string> => (email ? {} : { email: 'Required' }));
  const shown = () => getShownError(form.store.getState(), 'email');
  expect(shown()).toBeUndefined();
  form.setFieldTouched('email');
  expect(shown()).toBe('Required');
  form.clearTouched();
  expect(shown()).toBeUndefined();
  form.touchAll();
  expect(shown()).toBe('Required');
  await form.handleSubmit();
  expect(submit).not.toHaveBeenCalled();
  form.setFieldValue('email', 'a@b.co');
  await form.handleSubmit();
  expect(submit).toHaveBeenCalledTimes(1);
});
