import { generatePurchasePostData } from './purchaseReports';

jest.mock('@/data/store', () => ({ store: {} }));
jest.mock('@/platform/trackingPermission', () => ({ requestTrackingPermission: async () => 'denied' }));

test('a purchase is passed on to Facebook without fields that nobody knows', async () => {
  const body = await generatePurchasePostData({ eventId: 'T1', value: 0, currency: 'TWD', bnbType: 1, bnbId: 1001 });
  expect(body).toMatchObject({
    eventId: 'T1',
    userData: { email: '' },
    customData: { value: 0, currency: 'TWD', bnbType: 1, bnbId: 1001 },
    actionSource: 'app',
  });
  expect(body.eventName).toBe('Test_Purchase');
  expect(body.appData.advertiserTrackingEnabled).toBe(false);
  expect(body.appData.extinfo).toHaveLength(16);
  expect(body).not.toHaveProperty('fbclid');

  const bare = await generatePurchasePostData({ eventId: '', fbclid: 'click' });
  expect(bare).not.toHaveProperty('eventId');
  expect(bare).toMatchObject({
    fbclid: 'click',
    customData: { value: null, currency: '', bnbType: null, bnbId: null },
  });
});
