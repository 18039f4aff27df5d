import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { WebView } from 'react-native-webview';

import { openExternal } from './openExternal';
import { guardScript, isTrusted } from './trustedOrigins';

export type WebPageHandle = {
  reload: () => void;
  stop: () => void;
  /** Runs in the page that shows now. */
  runScript: (script: string) => void;
};

export type WebPageProps = {
  source: string;
  /** Runs in the page after each load. */
  script?: string;
  /** What the page posts to the app; anything but a text is left out. */
  onMessage?: (message: string) => void;
  /** When given, only pages of these origins are listened to and get `runScript`'s script. Any page may still show. */
  trustedAddresses?: string[];
  onError?: () => void;
  /** The guest, or the page itself, has gone on to another address. */
  onAddressChange?: (address: string) => void;
  /** A bank's page, which some phones draw only without the graphics chip. */
  isBankPage?: boolean;
  ref?: Ref<WebPageHandle>;
};

const WEB_ADDRESS = /^(https?|about|blob|data|javascript):/i;

/** A page of the web inside a screen, with an indicator until it has loaded. */
export function WebPage({
  source,
  script,
  onMessage,
  trustedAddresses,
  onError,
  onAddressChange,
  isBankPage = false,
  ref,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const hasEnded = useRef(false);
  const [viewNumber, setViewNumber] = useState(0);
  const { width, height } = useWindowDimensions();
  useImperativeHandle(
    ref,
    () => ({
      reload: () => {
        if (hasEnded.current) setViewNumber((number) => number + 1);
        else view.current?.reload();
        hasEnded.current = false;
      },
      stop: () => view.current?.stopLoading(),
      runScript: (text) => view.current?.injectJavaScript(`${guardScript(text, trustedAddresses)}\ntrue;`),
    }),
    [trustedAddresses],
  );

  // A phone short of memory ends the process behind a page. On Android its view can't load another one then.
  function handleEnd() {
    hasEnded.current = true;
    onError?.();
  }

  return (
    // Pages hold forms too, a bank's for one, and Android lays its keyboard over them. An iPhone's page makes room by
    // itself, and would do so twice.
    <KeyboardAvoidingView enabled={Platform.OS === 'android'} behavior="padding" automaticOffset style={{ flex: 1 }}>
      <WebView<object>
        key={viewNumber}
        ref={view}
        source={{ uri: source }}
        startInLoadingState
        bounces={false}
        // Without the chip Android draws nothing larger than the screen on which the app was started, so the page would
        // stay white on a phone unfolded since. Such a phone's inner screen is almost square.
        androidLayerType={isBankPage && height > width * 1.5 ? 'software' : 'none'}
        originWhitelist={['*']}
        // Android would open a link to a new window in a view that nobody sees.
        setSupportMultipleWindows={false}
        onShouldStartLoadWithRequest={({ url }) => {
          if (WEB_ADDRESS.test(url)) return true;
          // A phone number, or the bank's own app. Android doesn't say beforehand whether anyone takes it.
          openExternal(url);
          return false;
        }}
        onLoadEnd={() => {
          if (script) view.current?.injectJavaScript(`${script}; true;`);
        }}
        onMessage={({ nativeEvent: { data, url: sender } }) => {
          // A frame inside the page can post too. The page's own address may be reported later than its message.
          if (typeof data === 'string' && isTrusted(sender, trustedAddresses)) onMessage?.(data);
        }}
        onError={() => onError?.()}
        onContentProcessDidTerminate={handleEnd}
        onRenderProcessGone={handleEnd}
        onNavigationStateChange={({ url }) => onAddressChange?.(url)}
      />
    </KeyboardAvoidingView>
  );
}
