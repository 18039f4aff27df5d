import { ZuRivivere } from '@/core/tracking';
import { openUrl } from '@/data/links';
import { attribution } from '@/platform/attribution';
import { registerAppsFlyer } from './registerAppsFlyer';

jest.mock('@/core/tracking', () => ({
  ZuRivivere: { logEvent: jest.fn(), logUserEvent: jest.fn(), logError: jest.fn() },
}));
jest.mock('@/data/links', () => ({ openUrl: jest.fn(async () => ({})) }));
jest.mock('@/platform/attribution', () => ({
  attribution: {
    start: jest.fn(),
    logEvent: jest.fn(async () => undefined),
    onInstallConversionData: jest.fn(),
    onAppOpenAttribution: jest.fn(),
    onDeepLink: jest.fn(),
  },
}));

const unsubscribe = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(attribution.start).mockResolvedValue('Success');
  jest.mocked(attribution.onDeepLink).mockReturnValue(unsubscribe);
});

function receive(data: Record<string, unknown>) {
  registerAppsFlyer();
  jest.mocked(attribution.onDeepLink).mock.lastCall![0]({ data });
}

test('a first launch reports where the install came from', () => {
  receive({
    is_first_launch: 'true',
    media_source: 'x',
    campaign: 'y',
    channel: 'z',
    af_status: 'Non-organic',
    aff_id: 7,
    conversionID: 8,
  });
  const campaign = { utm_source: 'x', utm_campaign: 'y', utm_medium: 'z' };
  expect(ZuRivivere.logUserEvent).toHaveBeenCalledWith(campaign);
  expect(jest.mocked(ZuRivivere.logEvent).mock.calls).toEqual([
    ['AppsFlyer_first_Launch', { ...campaign, media_source: 'x', campaign: 'y', af_status: 'Non-organic' }],
  ]);
  expect(openUrl).not.toHaveBeenCalled();
});

test.each([
  ['of the install', { is_first_launch: true }, 1, 1],
  ['of a later launch, which repeats that of the install', { is_first_launch: false }, 0, 0],
  ['that the running app receives', {}, 1, 0],
])('a link %s', (_, launch, timesOpened, timesReported) => {
  receive({ ...launch, media_source: 'x', deep_link_value: 'orvane://view/1' });
  expect(openUrl).toHaveBeenCalledTimes(timesOpened);
  expect(ZuRivivere.logEvent).toHaveBeenCalledTimes(timesReported);
});

test('a failed start is reported, and the end unsubscribes once', async () => {
  jest.mocked(attribution.start).mockRejectedValue('no key');
  const unregister = registerAppsFlyer();
  await Promise.resolve();
  expect(ZuRivivere.logError).toHaveBeenCalledWith(new Error('[appsFlyer] Error: "no key"'));
  unregister();
  unregister();
  expect(unsubscribe).toHaveBeenCalledTimes(1);
});
