import { isIOS } from '@/core/config';
import { closeSheet, isBookingOpen, navigate, ROUTE_NAME_MAP } from '@/navigation';

type Params = Record<string, string>;

function openInTab(name: 'Index' | 'Menu' | 'Test') {
  if (!isBookingOpen()) navigate(name);
}

const PATHS: [pattern: string, open: (params: Params) => void][] = [
  ['', () => openInTab(ROUTE_NAME_MAP.INDEX)],
  ['more', () => openInTab(ROUTE_NAME_MAP.MENU)],
  ['testView', () => openInTab(ROUTE_NAME_MAP.TEST)],
  ['language', () => navigate(ROUTE_NAME_MAP.SETTING_STACK, { screen: ROUTE_NAME_MAP.LANGUAGE })],
  ['currency', () => navigate(ROUTE_NAME_MAP.SETTING_STACK, { screen: ROUTE_NAME_MAP.CURRENCY })],
  ['view/:bnbId', (params) => navigate(ROUTE_NAME_MAP.BNB, params)],
  ['list/:countryCode/:cityIdentifier/:type/:identifier', (params) => navigate(ROUTE_NAME_MAP.BNB_LIST, params)],
  ['prepayment/:vendor/:channel', (params) => navigate(ROUTE_NAME_MAP.PRE_PAYMENT, params)],
];

// A link comes from outside, so it may set only what the screens expect of one, and never a token.
const QUERY_FIELDS = ['message', 'lv', 'coupon'];

/**
 * Opens the few app links that name a screen by their path alone, at once and without the link router's waits. Says
 * whether it was one of them.
 */
export function openLinkPath(url: string, urlPrefix: string): boolean {
  if (!url.startsWith(urlPrefix)) return false;
  const [, path = '', query = ''] = url.slice(urlPrefix.length).match(/^([^?#]*)\??([^#]*)/) ?? [];
  const segments = path.split('/').filter((segment) => segment !== '');

  for (const [pattern, open] of PATHS) {
    const params = matchPath(pattern, segments);
    if (params) {
      const fields = new URLSearchParams(query);
      for (const name of QUERY_FIELDS) {
        const value = fields.get(name);
        if (value !== null) params[name] = value;
      }
      if (isIOS) closeSheet();
      open(params);
      return true;
    }
  }
  return false;
}

function matchPath(pattern: string, segments: string[]): Params | undefined {
  const names = pattern.split('/').filter((name) => name !== '');
  if (names.length !== segments.length) return undefined;
  const params: Params = {};
  for (const [index, name] of names.entries()) {
    const segment = segments[index]!;
    if (name.startsWith(':')) params[name.slice(1)] = decode(segment);
    else if (name !== segment) return undefined;
  }
  return params;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
