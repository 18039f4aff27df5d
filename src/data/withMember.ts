import { envConfig } from '@/core/config';
import { isOwnOrigin } from './http';

function isAgencyPage({ origin, protocol, hostname }: URL): boolean {
  // The site is "www.", or "preview-www.", of the agency's domain.
  const domain = new URL(envConfig.WEB_DOMAIN).hostname.replace(/^[^.]*www\./, '');
  return isOwnOrigin(origin) || (protocol === 'https:' && `.${hostname}`.endsWith(`.${domain}`));
}

/**
 * A web page that the server names, such as an order's review form, opened for the member; undefined when it is no web
 * address. Only the agency's own pages learn the token.
 */
export function withMember(link: string | undefined, memberToken: string | null): string | undefined {
  if (!link || !URL.canParse(link)) return undefined;
  const address = new URL(link);
  if (address.protocol !== 'http:' && address.protocol !== 'https:') return undefined;
  if (isAgencyPage(address)) address.searchParams.set('memberToken', memberToken ?? '');
  address.searchParams.set('app', 'true');
  return address.href;
}
