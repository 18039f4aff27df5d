import { getAppPushDataFromTrackingStorage, TrackingStorage } from '@/core/tracking';
import { errorReports } from '@/platform/errorReports';
import { segmentation } from '@/platform/segmentation';
import { openUrl } from './openUrl';
import { openNotification } from './usePushNotificationRouting';

jest.mock('./openUrl', () => ({ openUrl: jest.fn(async () => ({})) }));
jest.mock('@/platform/affiliate', () => ({
  createAffiliateClient: () => ({ getAffiliateId: async () => 'sdk' }),
}));
jest.mock('@/platform/errorReports', () => ({
  errorReports: { captureMessage: jest.fn(), captureException: jest.fn() },
}));
jest.mock('@/platform/segmentation', () => ({
  ...jest.requireActual('@/platform/segmentationEvents'),
  segmentation: { trackEvent: jest.fn() },
}));

const fetchMock = jest.fn();
global.fetch = fetchMock;

beforeEach(() => jest.clearAllMocks());

test.each<[string, Record<string, string>, string, object]>([
  ['nothing', {}, 'orvane://?DPL=false', { DPL: 'false', aff_id: 'sdk' }],
  [
    'a web page and its own marketing fields',
    {
      destination_url: 'https://www.orvane.test/zh-tw/list/tw/x/?DPL=false&aff_id=A&utm_source=link',
      aff_id: 'B',
      utm_source: 'push',
      title: 'Sale',
    },
    'https://www.orvane.test/zh-tw/list/tw/x/?DPL=true&aff_id=A&utm_source=link',
    { DPL: 'true', aff_id: 'A', utm_source: 'push' },
  ],
])('a notification with %s', async (_, data, url, record) => {
  await openNotification({ data });
  expect(openUrl).toHaveBeenCalledWith(url);
  expect(await getAppPushDataFromTrackingStorage()).toEqual({ ...record, url });
  expect(errorReports.captureException).toHaveBeenCalledTimes(1);
});

test.each([
  ['answers', () => Promise.resolve(new Response('/sale', { status: 500 })), 1, 0],
  ['fails', () => Promise.reject(new Error('offline')), 0, 1],
])('opens the page before the tracking link %s', async (_, answer, events, errors) => {
  fetchMock.mockImplementation(answer);
  await openNotification({
    data: { destination_url: 'orvane://view/1', omnisegment_tracking_url: 'https://t.test/x?goto=1' },
  });
  expect(fetchMock).toHaveBeenCalledWith('https://t.test/x?goto=0');
  expect(segmentation.trackEvent).toHaveBeenCalledTimes(events);
  expect(errorReports.captureException).toHaveBeenCalledTimes(errors);
  expect(openUrl).toHaveBeenCalledWith('orvane://view/1?DPL=false');
  const [opened, tracked] = [jest.mocked(openUrl), fetchMock].map(({ mock }) => mock.invocationCallOrder[0]!);
  expect(opened).toBeLessThan(tracked!);
});

test('opens the page when nothing can be stored, and nothing for a broken address', async () => {
  jest.spyOn(TrackingStorage, 'set').mockRejectedValueOnce(new Error('full'));
  await openNotification({ data: { destination_url: 'orvane://view/1', utm_source: 'a' } });
  expect(openUrl).toHaveBeenCalledTimes(1);
  await openNotification({ data: { destination_url: 'sale' } });
  expect(openUrl).toHaveBeenCalledTimes(1);
  expect(errorReports.captureMessage).toHaveBeenCalledWith('Invalid destination_url from push notification, sale');
});
