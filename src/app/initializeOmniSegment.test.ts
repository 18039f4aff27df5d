import { analytics } from '@/platform/analytics';
import { pushMessaging } from '@/platform/pushMessaging';
import { segmentation } from '@/platform/segmentation';
import { initializeOmniSegment } from './initializeOmniSegment';

jest.mock('@/platform/analytics');
jest.mock('@/platform/pushMessaging');
jest.mock('@/platform/segmentation');

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(analytics.getAppInstanceId).mockResolvedValue('instance-1');
});
afterEach(() => jest.useRealTimers());

test('a push token that comes late is handed over', async () => {
  jest.mocked(pushMessaging.getToken).mockRejectedValueOnce(new Error()).mockResolvedValue('token-1');
  const started = initializeOmniSegment();
  await jest.advanceTimersByTimeAsync(500);
  await started;
  expect(segmentation.setPushToken).toHaveBeenCalledWith('token-1');
});

test('without any push token it starts after 7.5 seconds', async () => {
  jest.mocked(pushMessaging.getToken).mockReset().mockRejectedValue(new Error());
  jest.mocked(segmentation.setPushToken).mockClear();
  initializeOmniSegment();
  jest.mocked(segmentation.trackEvent).mockClear();
  await jest.advanceTimersByTimeAsync(7499);
  expect(segmentation.trackEvent).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(segmentation.trackEvent).toHaveBeenCalled();
  expect(segmentation.setPushToken).not.toHaveBeenCalled();
  expect(pushMessaging.getToken).toHaveBeenCalledTimes(5);
});
