import { navigate } from '@/navigation';
import { openLinkPath } from './linkPaths';

jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation/routeNames'),
  closeSheet: jest.fn(),
  isBookingOpen: () => false,
  navigate: jest.fn(),
}));

beforeEach(() => jest.mocked(navigate).mockClear());

test.each([
  ['orvane://', ['Index']],
  ['orvane://more', ['Menu']],
  ['orvane://language', ['SettingStack', { screen: 'Language' }]],
  ['orvane://view/123?lv=2&userToken=stolen', ['Bnb', { bnbId: '123', lv: '2' }]],
  [
    'orvane://list/TW/hualien/city/hualien/#top',
    ['BnbList', { countryCode: 'TW', cityIdentifier: 'hualien', type: 'city', identifier: 'hualien' }],
  ],
  [
    'orvane://prepayment/tappay/line_pay?message=%7B%22status%22%3A0%7D',
    ['PrePayment', { vendor: 'tappay', channel: 'line_pay', message: '{"status":0}' }],
  ],
])('%s opens its screen', (url, expected) => {
  openLinkPath(url, 'orvane://');
  expect(jest.mocked(navigate).mock.calls).toEqual([expected]);
});

test.each(['https://www.orvane.test/view/123', 'orvane://view', 'orvane://view/1/2', 'orvane://activity/5'])(
  '%s is left to the link router',
  (url) => {
    openLinkPath(url, 'orvane://');
    expect(navigate).not.toHaveBeenCalled();
  },
);
