import { ChannelExpansionSdk, setDataToTrackingStorage } from '@/core/tracking';
import { propertySearchActions } from '@/data/store/propertySearch';
import { searchActions } from '@/data/store/search';
import { store } from '@/data/store/store';
import { followSearchDates } from '@/data/store/useThsrCriteriaStore';
import { isRouteOpen, ROUTE_NAME_MAP } from '@/navigation';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { openExternal } from '@/platform/openExternal';
import { putDatesInOrder, readActivityStartDate, readStayCriteria } from './linkCriteria';
import { isPropertyPage, openPage, type TrackingObject } from './linkRules';
import { checkIsDPL, normalizeHomeUrlIfNeeded } from './urls';

const TRACKING_FIELDS = [
  'cat_id',
  'link_pos',
  'aff_id',
  'utm_source',
  'utm_medium',
  'utm_campaign',
  'content_label',
  'aff_banner_id',
  'fbclid',
] as const;

function readTrackingObject(query: URLSearchParams, isDPL: boolean): TrackingObject {
  const trackingObject: TrackingObject = {};
  for (const field of TRACKING_FIELDS) {
    const value = query.get(field);
    if (value !== null) trackingObject[field] = value;
  }
  if (isDPL) trackingObject.DPL = 'true';
  return trackingObject;
}

/** A web address of the agency brings its search along. Returns the actions of the search that has taken it. */
function commitStayCriteria({ pathname, searchParams }: URL) {
  const brought = readStayCriteria(searchParams);
  if (Object.keys(brought).length === 0) return undefined;
  const { search, propertySearch } = store.getState();
  const [slice, actions] = isPropertyPage(pathname) ? [propertySearch, propertySearchActions] : [search, searchActions];
  const staged = { ...slice.criteria, ...slice.tempCriteria };
  const changes = putDatesInOrder(brought, staged);
  store.dispatch(actions.setCriteriaByTemp({ ...slice.tempCriteria, ...changes }));
  if (changes.checkoutDate) followSearchDates(changes.checkinDate ?? staged.checkinDate, changes.checkoutDate);
  return actions;
}

/**
 * Opens any link: the app's own pages in the app, everything else outside, unless `noExternal` forbids it. Resolves
 * with the link's marketing fields; rejects when the text is no address. `extraParams` go to the opened page. A link
 * that is no longer `isWanted` after the waits is counted, but opens nothing.
 */
export async function openUrl(
  url?: string | null,
  noExternal = false,
  _forceExternal = false,
  extraParams: object = {},
  isWanted: () => boolean = () => true,
): Promise<TrackingObject> {
  const link = normalizeHomeUrlIfNeeded(url);
  if (await inAppBrowser.isAvailable()) inAppBrowser.close();
  const address = new URL(link);
  const { isLoggedIn } = store.getState().user;

  const isDPL = checkIsDPL(link);
  const trackingObject = readTrackingObject(address.searchParams, isDPL);
  await ChannelExpansionSdk.initWithDeepLink(link);
  // A link that can't be counted is opened all the same.
  await setDataToTrackingStorage(trackingObject).catch(() => undefined);
  if (!isWanted()) return trackingObject;

  // A foreign page may well be called "/more" or "/activity/7" too.
  const isForeign = /^https?:$/.test(address.protocol) && !address.hostname.includes('orvane');
  const isWebLink = isDPL && !isForeign;
  const search = isWebLink ? commitStayCriteria(address) : undefined;
  const opening =
    !isForeign &&
    openPage({
      url: link,
      query: address.searchParams,
      isWebLink,
      isWebHome: isWebLink && /^\/[^/]+\/?$/.test(address.pathname),
      isLoggedIn,
      trackingObject,
      deepLinkValue: url,
      activityStartDate: isWebLink ? readActivityStartDate(link, address.searchParams) : undefined,
      parentOrderId: isWebLink ? (address.searchParams.get('parentOrderId') ?? undefined) : undefined,
      extraParams,
    });
  // What was staged is committed, and would hide what the link has brought. A picker that stays open still needs it.
  if (search && !isRouteOpen(ROUTE_NAME_MAP.SEARCH_STACK)) store.dispatch(search.clearTempCriteria());
  const isOpened = await opening;
  // The navigation opens the links with which wallets return.
  if (!isOpened && !noExternal && !link.includes('prepayment')) openExternal(link);
  return trackingObject;
}
