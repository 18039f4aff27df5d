/*
 * Builds the segmentation events for the search and the list of group tours and sends them.
 * Standard events go out at once, while custom ones pass through sendPlace, which turns the ids
 * into names and waits for the tracking storage first. The list events also carry the location and
 * title of the list page, built from the same criteria.
 */
import { envConfig } from '@/core/config';
import { OvLocale } from '@/core/locale';
import { ITEM_KEY, TRACKING_EVENT, TrackingStorage } from '@/core/tracking';
import type { GroupListItem, GroupRegion } from '@/data/http';
import type { GroupCriteria } from '@/data/store/useGroupCriteriaStore';
import { OSGEventBuilder, type SegmentationEvent, segmentation } from '@/platform/segmentation';
import { findPoi } from './findPoi';

type Search = { groupCriteria: GroupCriteria; regions: readonly GroupRegion[] };

/** Tells the segmentation service where a search goes. */
async function sendPlace(
  name: string,
  { groupCriteria: { regionId, poiId }, regions }: Search,
  page: Pick<SegmentationEvent, 'location' | 'locationTitle'> = {},
): Promise<void> {
  const { l2, l3 } = findPoi({ regions, regionId, poiId });
  const stored = await TrackingStorage.getAll();
  // An aff_id that is missing, zero or not a number becomes null: "42" is sent as 42, "abc" as
  // null. Names that findPoi does not find are sent as null too, so the keys stay in the JSON,
  // which would drop undefined.
  const data = JSON.stringify({
    locale: stored[ITEM_KEY.LOCALE] || OvLocale.getLocale() || null,
    aff_id: Number(stored[ITEM_KEY.AFF_ID]) || null,
    git_poi: l3?.name ?? null,
    git_region: l2?.name ?? null,
  });
  // The page is spread last, so its location and title win over those of the builder. For a search
  // it is empty and changes nothing.
  segmentation.trackEvent({ ...OSGEventBuilder.custom(name, data), ...page });
}

export function sendSearchStandardEvent({ groupCriteria }: Pick<Search, 'groupCriteria'>): void {
  segmentation.trackEvent(OSGEventBuilder.search(groupCriteria.gitName || null));
}

export function sendSearchCustomEvent(search: Search): void {
  // The caller does not wait for the event, so a failure ends here and does not surface as an
  // unhandled rejection.
  sendPlace(TRACKING_EVENT.CLICK_SEARCH_GIT_DATE, search).catch(() => undefined);
}

export function getGITListPathname({ regionId, poiId }: Pick<GroupCriteria, 'regionId' | 'poiId'>): string {
  // Region 12 alone gives group/list/region/12; with place 121 it becomes
  // group/list/region/12/area/121/, with a slash at the end.
  return `group/list/region/${regionId}${poiId ? `/area/${poiId}/` : ''}`;
}

const getListPage = (criteria: GroupCriteria) => ({
  location: `${envConfig.DEEP_LINK_SCHEME}://${getGITListPathname(criteria)}`,
  locationTitle: 'GIT list page',
});

export function sendListStandardEvent({
  groupCriteria,
  list,
}: {
  groupCriteria: GroupCriteria;
  list: readonly Pick<GroupListItem, 'id' | 'name'>[];
}): void {
  // An empty name or an id that is not a number turns into null and the item stays, so the list
  // keeps its length and order.
  const items = list.map(({ id, name }) => ({ id: Number(id) || null, name: name || null }));
  segmentation.trackEvent({ ...OSGEventBuilder.productImpression(items), ...getListPage(groupCriteria) });
}

export function sendListCustomEvent(search: Search): void {
  const page = getListPage(search.groupCriteria);
  sendPlace(TRACKING_EVENT.PAGE_VIEW_GIT_LIST_PAGE, search, page).catch(() => undefined);
}
