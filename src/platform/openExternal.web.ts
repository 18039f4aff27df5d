/*
 * Sorts an address by its protocol and hands it to the app's own link receiver, a new tab, the
 * browser's handling of mail and phone addresses, or, outside production builds, a notice. An
 * address that can't be parsed or has another protocol gets false before anything is recorded.
 */
import { receiveLink } from './launchLink.web';
import { isProductionBuild, manifestExtra } from './manifest';
import { openNewTab } from './openNewTab';
import { recordCall } from './recordCall';
import { tellOfPhone } from './tellOfPhone';

const PAGES = ['http:', 'https:'];
const APPS = ['mailto:', 'tel:', 'sms:'];
const OWN_SCHEME = `${manifestExtra.envConfig?.DEEP_LINK_SCHEME}:`;

function getProtocol(url: string): string | undefined {
  // `new URL` throws on what it can't parse, a relative path such as "/orders" included. The
  // protocol comes in lower case with its colon, so the lists must be written that way.
  return URL.canParse(url) ? new URL(url).protocol : undefined;
}

export const canOpenExternal: typeof import('./openExternal').canOpenExternal = async (url) => {
  const protocol = getProtocol(url);
  return protocol !== undefined && [...PAGES, ...APPS, OWN_SCHEME].includes(protocol);
};

// Any other address is refused: a script address from outside would run in the page that holds the login.
export const openExternal: typeof import('./openExternal').openExternal = async (url) => {
  if (!(await canOpenExternal(url))) return false;
  recordCall('openExternal', 'openExternal', [url]);
  const protocol = getProtocol(url);
  if (protocol === OWN_SCHEME) receiveLink(url);
  else if (PAGES.includes(protocol ?? '')) openNewTab(url);
  else if (isProductionBuild) window.location.assign(url);
  // A number of the sample data may be somebody's.
  else tellOfPhone(`A phone opens this: ${url}`);
  // True means that the address was handed on, not that something opened.
  return true;
};

export const openAppSettings: typeof import('./openExternal').openAppSettings = async () => {
  recordCall('openExternal', 'openAppSettings');
  tellOfPhone("A phone opens the app's settings.");
};
