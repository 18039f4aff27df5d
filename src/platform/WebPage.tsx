import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

export type WebPageHandle = { reload: () => void };

export type WebPageProps = {
  source: string;
  /** Runs in the page after each load. */
  script?: string;
  /** What the page posts to the app; anything but a text is left out. */
  onMessage?: (message: string) => void;
  onError?: () => void;
  ref?: Ref<WebPageHandle>;
};

/** A page of the web inside a screen, with an indicator until it has loaded. */
export function WebPage({ source, script, onMessage, onError, ref }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }), []);
  return (
    <WebView<object>
      ref={view}
      source={{ uri: source }}
      startInLoadingState
      bounces={false}
      onLoadEnd={() => {
        if (script) view.current?.injectJavaScript(`${script}; true;`);
      }}
      onMessage={({ nativeEvent: { data } }) => {
        if (typeof data === 'string') onMessage?.(data);
      }}
      onError={() => onError?.()}
    />
  );
}
