import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking } from 'react-native';

import { WebPage, type WebPageHandle } from './WebPage';

const mockView = { injectJavaScript: jest.fn(), props: {} as Record<string, (event: object) => unknown> };
jest.mock('react-native-keyboard-controller', () => ({ KeyboardAvoidingView: 'View' }));
jest.mock('react-native-webview', () => ({
  WebView: ({ ref, ...props }: { ref: { current: unknown } }) => {
    ref.current = Object.assign(mockView, { props });
    return null;
  },
}));

const GATEWAY = 'https://pay.test/3ds/1';
const ISSUER = 'https://issuer.test/';

test.each([
  ['another page of a trusted origin', 'https://pay.test/return', 'https://pay.test', true, true],
  ['a foreign page', ISSUER, ISSUER, false, false],
  ['a host that only begins alike', 'https://pay.test.evil.test/', 'https://pay.test.evil.test/', false, false],
  ['a page without a host', 'about:blank', 'about:blank', false, false],
  ['a foreign frame in a trusted page', GATEWAY, ISSUER, false, true],
  ['a trusted frame in a foreign page', ISSUER, GATEWAY, false, false],
])('%s', async (_, shown, sender, isHeard, getsScript) => {
  jest.clearAllMocks();
  const page = createRef<WebPageHandle>();
  const onMessage = jest.fn();
  await render(<WebPage ref={page} source={GATEWAY} trustedAddresses={[GATEWAY, '']} onMessage={onMessage} />);

  mockView.props.onNavigationStateChange?.({ url: shown });
  mockView.props.onMessage?.({ nativeEvent: { data: 'paid', url: sender } });
  page.current?.runScript('poll();');

  expect(onMessage.mock.calls).toEqual(isHeard ? [['paid']] : []);
  expect(mockView.injectJavaScript.mock.calls).toEqual(
    getsScript ? [['if (location.origin === "https://pay.test") { poll(); }\ntrue;']] : [],
  );
});

test.each([
  ['https://issuer.test/sign', true],
  ['about:blank', true],
  ['tel:+886200000000', false],
  ['bank-app://sign?id=1', false],
])('%s is loaded in the page: %s, or else opened by the system', async (url, isLoaded) => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  openUrl.mockClear();
  await render(<WebPage source={GATEWAY} />);

  expect(mockView.props.onShouldStartLoadWithRequest?.({ url })).toBe(isLoaded);
  expect(openUrl.mock.calls).toEqual(isLoaded ? [] : [[url]]);
});
