import { ChannelExpansionSdk } from '@/core/tracking';
import { getConversionId } from '@/data/rules/orderTables';
import {
  generateCancelBody,
  generateCouponBody,
  generateOrderBody,
  generateOrderPreviewBody,
  generatePackageModeOrderPreviewBody,
  generatePackageModeSubOrderPreviewBody,
  generateSubOrderBody,
  generateSubOrderPreviewBody,
  type OrderInput,
  type PreviewInput,
} from './orderBodies';

const getCurrent = jest.spyOn(ChannelExpansionSdk.channels, 'getCurrent');

const withConversionId = (conversionID: number) => getCurrent.mockResolvedValue({ channelInfo: { conversionID } });

beforeEach(() => getCurrent.mockReset().mockResolvedValue(null));

const preview: PreviewInput = {
  checkinDate: '2031-05-02',
  checkoutDate: '2031-05-04',
  orderRoom: [{ adult: 2, child: [] }],
  email: 'guest@example.test',
  country: '1',
};

const order: OrderInput = {
  token: 'quote-1',
  firstName: 'Mei',
  lastName: 'Lin',
  email: 'mei@example.test',
  country: '1',
  callingCode: '+886',
  phoneNumber: '912345678',
  residentCountryCode: 'TW',
  ubn: '12345675',
};

test.each<[string, Partial<PreviewInput>, object]>([
  [
    'a visitor books under the address in the form',
    {},
    { consumerEmail: 'guest@example.test', consumerCountryId: '1', people: [{ adult: 2, child: [] }], events: null },
  ],
  [
    'a member under their own',
    { member: { email: 'mei@example.test', country: 2 } },
    { consumerEmail: 'mei@example.test', consumerCountryId: 2 },
  ],
  [
    'a bundle brings its trains, not its people',
    { isTHSRHoliday: true, thsr: { price: 1 } },
    { people: null, thsr: { price: 1 } },
  ],
  [
    'a subsidy is applied for',
    { withMoonSubsidy: 'true', campaign: 'moon800' },
    { events: { '2022GovSubsidy': { campaign: 'moon800' } } },
  ],
])('preview: %s', async (_, patch, expected) => {
  expect(await generateOrderPreviewBody({ ...preview, ...patch })).toMatchObject(expected);
});

test('an activity has a start date and no check-in', async () => {
  const body = await generateOrderPreviewBody({ ...preview, isActivity: true });
  expect(body).toHaveProperty('activityStartDate', '2031-05-02');
  expect(body).not.toHaveProperty('checkInDate');
});

test('a package is priced with its parts and its coupon, alone and as part of an order', async () => {
  const chosen = { combinationOptionId: 'surf-noon', singleCount: 2, ticketCount: [{ id: 3, count: 1 }] };
  const coupon = 'SPRING';
  const input = { ...preview, ...chosen, packageId: 50211, couponCode: coupon };
  const added = { package: { ...chosen, id: 50211 }, coupon };
  expect(await generatePackageModeOrderPreviewBody(input)).toMatchObject({ ...chosen, packageId: 50211, coupon });
  expect(await generatePackageModeSubOrderPreviewBody(input)).toMatchObject(added);
});

test('the affiliate channel gets its order', async () => {
  expect(await generateOrderPreviewBody(preview)).not.toHaveProperty('affiliateConversionId');
  expect(await generateSubOrderPreviewBody(preview)).toHaveProperty('affiliateConversionId', null);
  withConversionId(4711);
  expect(await generateOrderPreviewBody(preview)).toHaveProperty('affiliateConversionId', '4711');
  withConversionId(0);
  expect(await getConversionId()).toBeNull();
  getCurrent.mockRejectedValue(new Error('sdk'));
  expect(await getConversionId()).toBeNull();
});

test('an order carries its booker, and a password only when one was chosen', () => {
  const body = generateOrderBody(order);
  expect(body.consumer).toMatchObject({ mobile: '+886 912345678', countryId: 1 });
  expect(body.resident).toMatchObject({ firstName: 'Mei', mobile: '+886 912345678', countryCode: 'TW' });
  expect(body.consumer).not.toHaveProperty('password');
  expect(generateOrderBody({ ...order, password: ' p w1' }).consumer).toHaveProperty('password', ' p w1');
  expect(generateSubOrderBody(order)).toMatchObject({ consumer: { password: '' }, ubn: '12345675' });
  const partnerOrder = generateOrderBody({ ...order, isHalcyra: true, residents: [{ rewrite: '0' }] });
  expect(partnerOrder.resident).toMatchObject({ firstName: 'Mei', mobile: '+886 912345678' });
});

test('a member books for somebody else, and a company pays', () => {
  const body = generateOrderBody({
    ...order,
    member: { email: 'member@example.test' },
    withContactInfo: true,
    contactFirstName: 'Bo',
    contactLastName: 'Ho',
    contactEmail: 'bo@example.test',
    contactCallingCode: '+81',
    contactPhoneNumber: '90123',
  });
  expect(body).toMatchObject({
    consumer: { firstName: 'Mei', email: 'member@example.test' },
    resident: { firstName: 'Bo', lastName: 'Ho', email: 'bo@example.test', mobile: '+81 90123' },
    ubn: '12345675',
  });
});

test.each([
  ['a whole number', { countryCode: '+81', number: '90123' }, '+81 90123', '+81 90123'],
  ['half a number', { countryCode: '+81', number: '' }, '', '+81'],
])('a partner order for somebody else, with %s', (_, phoneNumber, mobile, firstMobile) => {
  const residents = [{ rewrite: '1', firstName: 'Bo', phoneNumber }, { firstName: 'Kai' }];
  const body = generateOrderBody({ ...order, isHalcyra: true, residents });
  expect(body.resident).toMatchObject({ firstName: 'Bo', mobile });
  expect(body.residents).toMatchObject([
    { firstName: 'Bo', mobile: firstMobile },
    { firstName: 'Kai', lastName: '' },
  ]);
});

test('rail passengers are sent as the railway wants them, each with the names of one nationality', () => {
  const taiwanese = { lastName: '王', firstName: '大明', personalId: 'A123456789' };
  const foreign = { lastNameEn: 'LIN', firstNameEn: 'ANAN', passportId: '312345678' };
  const passenger = { ...taiwanese, ...foreign, gender: '1', birthDate: '2030/01/01' };
  const body = generateOrderBody({
    ...order,
    isTHSRHoliday: true,
    thsrPassengers: [
      { ...passenger, countryIsoCode: 'JP', ticketType: 'freeChild' },
      { ...passenger, countryIsoCode: 'TW', ticketType: 'adult' },
    ],
  });
  const sent = { gender: 1, birthday: '2030/01/01' };
  expect(body).toMatchObject({ isTHSRHoliday: true });
  expect(body).toHaveProperty('passengers', [
    { ...sent, ...foreign, lastName: '', firstName: '', personalId: '', countryId: 2, ticketType: null },
    { ...sent, ...taiwanese, lastNameEn: '', firstNameEn: '', passportId: '', countryId: 1, ticketType: 'adult' },
  ]);
});

test('answers to a product’s own questions', () => {
  const isCheckCustomer = true;
  const guests = [{ gender: '' }, {}, { gender: '0' }, { gender: '1' }];
  expect(generateOrderBody({ ...order, isCheckCustomer, guests }).checkCustomer).toEqual({
    guests: [{}, {}, { gender: 0 }, { gender: 1 }],
    order: {},
  });
  const answers: Partial<OrderInput> = {
    contactInformation: { firstName: 'Mei', phoneNumber: { callingCode: '+886', number: '912' } },
    pickUpLocation: { hour: '09', minute: '30', address: 'Main street 1' },
  };
  expect(generateOrderBody({ ...order, isCheckCustomer, ...answers }).checkCustomer?.order).toEqual({
    contactInformation: { firstName: 'Mei', phoneNumber: '+886 912' },
    pickUpLocation: { time: '09:30', location: 'Main street 1' },
    dropOffLocation: {},
  });
});

test.each([
  [undefined, false],
  [null, false],
  [120, false],
  [{}, false],
  ['120', true],
  [{ price: 120 }, true],
])('coupons are asked for with the lowest price %j: %s', (lowestPrice, isSent) => {
  expect('lowestPrice' in generateCouponBody({ lowestPrice })).toBe(isSent);
});

test.each([
  ['another reason', { cancelStatus: 4, cancelReason: 'ill' }, { cancelReason: 'ill' }],
  ['a listed reason', { cancelStatus: 3, cancelReason: 'ill' }, {}],
  [
    'a refund by transfer',
    {
      cancelStatus: 3,
      refundRate: 0.5,
      paymentMethod: 'VATM',
      bankId: '012',
      bankName: 'Bank',
      accountId: '1',
      accountName: 'M',
    },
    { paymentMethod: 'VATM', paymentInfo: { bankId: 12, bankName: 'Bank', account: '1', name: 'M' } },
  ],
  ['no refund', { cancelStatus: 3, refundRate: 0, paymentMethod: 'VATM' }, { paymentMethod: 'VATM' }],
])('cancelling with %s', (_, input, expected) => {
  const { cancelStatus } = input;
  expect(generateCancelBody({ previewId: 'p1', ...input })).toEqual({ previewId: 'p1', cancelStatus, ...expected });
});
