import { mergeOptions } from '@/core/utils';
import type { AdvancedSearchItem, AdvancedSearchOption, StaySearchResult } from '@/data/http';
import type { SearchQuery } from '@/data/store/search';

export interface FilterChoice {
  groupId: string;
  item: AdvancedSearchItem;
}

const chosenCodes = (searchQuery: SearchQuery, groupId: string): unknown[] => {
  const codes = (searchQuery as unknown as Record<string, unknown>)[groupId];
  return Array.isArray(codes) ? codes : [];
};

/** The filters that are on, in the order of the server's groups. */
export function getFilterChoices(groups: AdvancedSearchOption[] = [], searchQuery: SearchQuery): FilterChoice[] {
  return groups.flatMap((group) => {
    // Campaigns are chosen and kept among the special events.
    const { items = [] } =
      group.id === 'special_events' ? mergeOptions(groups, 'special_events', 'campaign_tags') : group;
    const codes = chosenCodes(searchQuery, group.id).map(String);
    return items.filter(({ code }) => codes.includes(String(code))).map((item) => ({ groupId: group.id, item }));
  });
}

export function removeChoice(searchQuery: SearchQuery, { groupId, item }: FilterChoice): SearchQuery {
  // The others stay numbers or texts, as the server gave them: the filter screen looks for the same again.
  const codes = chosenCodes(searchQuery, groupId).filter((code) => String(code) !== String(item.code));
  return { ...searchQuery, [groupId]: codes };
}

/** Whether the guest asked for a price at all: a slider at its ends doesn't. */
export function hasPriceWish({ sliderMin, sliderMax }: SearchQuery, [lowest, highest]: [number, number]): boolean {
  return (!!sliderMin && sliderMin !== lowest) || (!!sliderMax && sliderMax !== highest);
}

const KINDS_WITH_NEIGHBOURS = ['area', 'spot', 'subway'];
const MOST_SUGGESTIONS = 4;

/** Places near the searched one that have rooms left. */
export function getSpotSuggestions({ matchType, recommandSpot = [], locationInfo }: Partial<StaySearchResult>) {
  if (!matchType || !KINDS_WITH_NEIGHBOURS.includes(matchType)) return [];
  const searchedName = locationInfo?.spot?.name;
  // A place is looked up by its English name.
  const others = recommandSpot.flatMap(({ name, enName }) => (enName && name !== searchedName ? { name, enName } : []));
  return others.slice(0, MOST_SUGGESTIONS);
}
