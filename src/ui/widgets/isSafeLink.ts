import { envConfig } from '@/core/config';

const SCHEMES = ['http', 'https', 'tel', 'mailto', envConfig.DEEP_LINK_SCHEME];

/** Server texts may hold any address; a script address would run in the page that holds the login. */
export function isSafeLink(url: string): boolean {
  const scheme = url.match(/^([a-z][a-z\d+.-]*):/i)?.[1]?.toLowerCase();
  return scheme !== undefined && SCHEMES.includes(scheme);
}
