import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { guardScript, isTrusted } from './trustedOrigins';

function runIn(frame: HTMLIFrameElement | null, script: string) {
  const page = frame?.contentDocument;
  if (!page) return;
  const element = page.createElement('script');
  // The app's message bridge, as phones have it.
  element.text = `window.ReactNativeWebView = { postMessage: (data) => parent.postMessage(data, '*') }; ${script}`;
  page.body.append(element);
}

/** A frame. Pages of other sites can be shown, but not changed. */
export const WebPage: typeof import('./WebPage').WebPage = ({
  source,
  script,
  onMessage,
  trustedAddresses,
  onAddressChange,
  ref,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(
    ref,
    () => ({
      reload: () => frame.current?.setAttribute('src', source),
      stop: () => frame.current?.contentWindow?.stop(),
      runScript: (text) => runIn(frame.current, guardScript(text, trustedAddresses)),
    }),
    [source, trustedAddresses],
  );

  const receive = useEffectEvent(({ source: sender, origin, data }: MessageEvent) => {
    const isHeard = sender === frame.current?.contentWindow && isTrusted(origin, trustedAddresses);
    if (isHeard && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title={source}
      src={source}
      onLoad={() => {
        if (script) runIn(frame.current, script);
        const address = frame.current?.contentDocument?.URL;
        if (address) onAddressChange?.(address);
      }}
      style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
    />
  );
};
