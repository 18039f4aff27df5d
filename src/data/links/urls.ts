import { envConfig } from '@/core/config';
import { isValidUrl } from '@/core/utils';

// One language for all: the page is only a name here, which the app answers with its own home screen.
const HOME_URL = `${(envConfig.WEB_DOMAIN.trim() || envConfig.WEB_SITE).replace(/\/?$/, '/')}zh-tw/`;

export const getHomeUrl = () => HOME_URL;

/** Writes all the ways to say "home", an empty link among them, as the address of the web site's home page. */
export function normalizeHomeUrlIfNeeded(text?: string | null): string {
  const link = text?.trim() ?? '';
  if (link === '') return HOME_URL;
  const rest = link.match(/^\/?home((?:[/?#].*)?)$/is)?.[1];
  if (rest !== undefined) return HOME_URL + rest;
  if (isValidUrl(link)) {
    const { protocol, hostname, pathname, search, hash } = new URL(link);
    const isHome = hostname.toLowerCase() === 'home' || (hostname === '' && ['', '/'].includes(pathname));
    if (isHome && !protocol.startsWith('http')) return HOME_URL + search + hash;
  }
  return text!;
}

/** True for a secure web page, save the short links that the attribution service makes for the app. */
export function checkIsDPL(text: string): boolean {
  if (!/^https:\/\/\S+$/i.test(text) || !isValidUrl(text)) return false;
  const attributionHost = envConfig.ATTRIBUTION_LINK_HOST;
  if (attributionHost && text.includes(attributionHost)) return false;
  const { hostname } = new URL(text);
  return /\.[^\d.][^.]+$|^\d+(\.\d+){3}$|^\[/.test(hostname);
}

/** The query's fields. One that stands there twice has its last value. */
export function getSearchParams(url = ''): Record<string, string> {
  return isValidUrl(url) ? Object.fromEntries(new URL(url).searchParams) : {};
}

export function addSearchParamsToUrl(url = '', params: Record<string, unknown> = {}): string {
  if (!isValidUrl(url)) return url;
  const address = new URL(url);
  for (const [name, value] of Object.entries(params)) address.searchParams.set(name, String(value));
  return address.href;
}

export function getUrlHash(url: string): string {
  return url.match(/#(.*)$/s)?.[1] ?? '';
}
