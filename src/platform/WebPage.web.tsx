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

/** Any other scheme, "javascript:" for one, would run with the rights of the app. */
function toWebAddress(source: string): URL | undefined {
  const address = source && URL.canParse(source, location.href) ? new URL(source, location.href) : undefined;
  return address && /^https?:$/.test(address.protocol) ? address : undefined;
}

/** A frame. Pages of other sites can be shown, but not changed. */
export const WebPage: typeof import('./WebPage').WebPage = ({
  source,
  script,
  onMessage,
  trustedAddresses,
  onError,
  onAddressChange,
  isBankPage = false,
  ref,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  /** The source whose own load has ended: what loads after that is a later page. */
  const loadedSource = useRef<string>(undefined);
  const address = toWebAddress(source);
  const isRefused = source !== '' && !address;

  useImperativeHandle(ref, () => ({
    reload: () => {
      loadedSource.current = undefined;
      if (address) frame.current?.setAttribute('src', address.href);
      else if (isRefused) onError?.();
    },
    stop: () => frame.current?.contentWindow?.stop(),
    runScript: (text) => runIn(frame.current, guardScript(text, trustedAddresses)),
  }));

  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (isRefused) fail();
  }, [isRefused]);

  function handleLoad() {
    const page = frame.current?.contentDocument;
    // A frame tells of no failure, but the browser's own notice can't be read, as a page of our origin could.
    const mustBeReadable = loadedSource.current !== source && address?.origin === location.origin && !isBankPage;
    loadedSource.current = source;
    if (!page) {
      if (mustBeReadable) onError?.();
      return;
    }
    if (script) runIn(frame.current, script);
    onAddressChange?.(page.URL);
  }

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
      src={address?.href}
      onLoad={handleLoad}
      style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
    />
  );
};
