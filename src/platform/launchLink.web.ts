import { isProductionBuild } from './manifest';

const LINK_EVENT = 'orvane:link';

// The page's own address is no link for the app: `/?link=…` says which link launched it. It is read once and
// taken out of the address, so a reload starts afresh.
function takeLaunchLink(): string | null {
  if (isProductionBuild || typeof window === 'undefined' || !window.location) return null;
  const address = new URL(window.location.href);
  const link = address.searchParams.get('link');
  if (link === null) return null;
  address.searchParams.delete('link');
  window.history.replaceState(window.history.state, '', address);
  return link;
}

const launchLink = takeLaunchLink();

export const getInitialLink: typeof import('./launchLink').getInitialLink = async () => launchLink;

export const addLinkListener: typeof import('./launchLink').addLinkListener = (handler) => {
  if (isProductionBuild) return () => undefined;
  const listener = (event: Event) => handler(String((event as CustomEvent<string>).detail));
  window.addEventListener(LINK_EVENT, listener);
  return () => window.removeEventListener(LINK_EVENT, listener);
};

export function receiveLink(url: string): void {
  window.dispatchEvent(new CustomEvent(LINK_EVENT, { detail: url }));
}
