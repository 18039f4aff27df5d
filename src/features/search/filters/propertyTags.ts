/*
 * Holds the rules for tags without touching the store: the order in which they are shown, what a
 * tap makes of the active ones, and what is logged about it. The active tags are an object keyed
 * by code, and the order of its keys is the order of switching on, which sorting relies on and
 * toggling keeps up.
 */
import { getDaysUntil, inDays } from '@/core/time';
import type { Tag } from '@/data/http';
import type { BnbList, SearchCriteria } from '@/data/store/search';

type ActiveTags = SearchCriteria['activeTagByCode'];

/** Active tags first, the one switched on last at the very front; the others keep the server's order. */
export function sortTags(tags: readonly Tag[], activeTags: ActiveTags): Tag[] {
  // An active code that the list no longer holds is dropped here. With b switched on after a, and
  // the tags c, b, a, the result is b, a, c.
  const active = Object.keys(activeTags).flatMap((code) => tags.find((tag) => tag.code === code) ?? []);
  return [...active.reverse(), ...tags.filter((tag) => !active.includes(tag))];
}

export function toggleTag(activeTags: ActiveTags, tag: Tag): { activeTags: ActiveTags; isAdded: boolean } {
  // Makes a new object and leaves the given one as it was. A tag switched on goes in last.
  const { [tag.code]: active, ...others } = activeTags;
  return active
    ? { activeTags: others, isAdded: false }
    : { activeTags: { ...others, [tag.code]: tag }, isAdded: true };
}

/** What analytics learn of a tap on a tag. */
export function describeTagClick(criteria: SearchCriteria, bnbList: BnbList, tag: Tag, isAdded: boolean) {
  const checkin = criteria.checkinDate || inDays(1);
  const location = bnbList.listExtraInfo?.locationInfo;
  // A missing count is taken as 0 and gives 0 pages; 41 stays at 20 a page give 3.
  const count = bnbList.bnbCount ?? 0;
  return {
    city: location?.city?.defaultName ?? '',
    country: location?.country?.defaultName ?? '',
    checkin_date: checkin,
    checkout_date: criteria.checkoutDate || inDays(2),
    match_count: count,
    match_page: Math.ceil(count / bnbList.pageSize),
    people: criteria.adult + criteria.child.length,
    search_term: criteria.identifier,
    page_type: criteria.listType === 'random' ? 'random_search' : 'auto_complete',
    date_diff: getDaysUntil(checkin),
    active_tag_ids_before_change: Object.keys(criteria.activeTagByCode).sort().join('_'),
    button_tagging_id: tag.code,
    button_click_action: isAdded ? 'add' : 'remove',
  };
}
