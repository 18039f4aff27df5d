import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking } from 'react-native';

import { WebPage, type WebPageHandle } from './WebPage';

const mockView = {
  injectJavaScript: jest.fn(),
  reload: jest.fn(),
  props: {} as Record<string, (event: object) => unknown>,
  viewNumber: 0,
};
jest.mock('react-native-keyboard-controller', () => ({ KeyboardAvoidingView: 'View' }));
jest.mock('react-native-webview', () => ({
  WebView: ({ ref, ...props }: { ref: { current: unknown } }) => {
    const { useState } = require('react');
    useState(() => mockView.viewNumber++);
    ref.current = Object.assign(mockView, { props });
    return null;
  },
}));

const GATEWAY = 'https://pay.test/3ds/1';
const ISSUER = 'https://issuer.test/';

test.each([
  ['another page of a trusted origin', 'https://pay.test', true],
  ['a foreign page', ISSUER, false],
  ['a host that only begins alike', 'https://pay.test.evil.test/', false],
  ['a page without a host', 'about:blank', false],
])('%s is heard: %s', async (_, sender, isHeard) => {
  const onMessage = jest.fn();
  await render(<WebPage source={GATEWAY} trustedAddresses={[GATEWAY, '']} onMessage={onMessage} />);

  // Phones report an address late, and one that may still come to nothing.
  mockView.props.onNavigationStateChange?.({ url: ISSUER });
  mockView.props.onMessage?.({ nativeEvent: { data: 'paid', url: sender } });
  expect(onMessage.mock.calls).toEqual(isHeard ? [['paid']] : []);
});

test('a script looks for itself whether its page may run it', async () => {
  const page = createRef<WebPageHandle>();
  await render(<WebPage ref={page} source={GATEWAY} trustedAddresses={[GATEWAY, '']} />);
  page.current?.runScript('poll();');
  expect(mockView.injectJavaScript).toHaveBeenCalledWith(
    'if (location.origin === "https://pay.test") { poll(); }\ntrue;',
  );
});

test.each(['onContentProcessDidTerminate', 'onRenderProcessGone'])(
  'after %s a reload opens a new view',
  async (end) => {
    const page = createRef<WebPageHandle>();
    const onError = jest.fn();
    mockView.reload.mockClear();
    await render(<WebPage ref={page} source={GATEWAY} onError={onError} />);
    const { viewNumber } = mockView;

    await act(() => mockView.props[end]?.({}));
    expect(onError).toHaveBeenCalledTimes(1);
    expect(mockView.viewNumber).toBe(viewNumber);
    await act(() => page.current?.reload());
    expect(mockView.viewNumber).toBe(viewNumber + 1);
    await act(() => page.current?.reload());
    expect(mockView.reload).toHaveBeenCalledTimes(1);
  },
);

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
