import { isProductionBuild } from './manifest';

/** No server can have a name that ends in ".test", so the stand-in back end plays their pages. */
const INVENTED_HOST = /^https:\/\/(www\.orvane\.test\/|(?=[\w.-]+\.test\/))/;

/** For browser files only: the page of that address, which can't reach back into this one. */
export function openNewTab(address: string): void {
  window.open(isProductionBuild ? address : address.replace(INVENTED_HOST, '/site/'), '_blank', 'noopener');
}
