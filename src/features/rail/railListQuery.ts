import { BNB_TYPE } from '@/core/utils';
import type { StayListItem } from '@/data/http';
import { BNB_LIST_LIMIT } from '@/data/rules/orderTables';
import {
  CITY_ALL,
  THSR_LIST_ADVANCED_SEARCH_OPTIONS,
  type THSRAdvancedCriteria,
  type THSRBnbSort,
} from '@/data/store/useTHSRBnbListFilterStore';

interface RailSearch {
  searchCriteria: { city: string; sortBy: THSRBnbSort };
  advancedSearchCriteria: THSRAdvancedCriteria;
  offset: number;
  locale: string;
  currency: string;
}

/** How the server is asked for a page of stays with rail tickets. */
export function getBnbQueryParams({ searchCriteria, advancedSearchCriteria, offset, locale, currency }: RailSearch) {
  const { city, sortBy } = searchCriteria;
  const filters = THSR_LIST_ADVANCED_SEARCH_OPTIONS.map(
    ({ id, type }) => [type, advancedSearchCriteria[id] ?? []] as const,
  )
    .filter(([, codes]) => codes.length > 0)
    .map(([field, codes]) => [field, codes.join(',')]);
  return {
    sortBy,
    limit: BNB_LIST_LIMIT,
    bnbType: String(BNB_TYPE.THSR_BNB),
    country: 'tw',
    locale,
    currency,
    offset,
    ...(Object.fromEntries(filters) as { hotFilter?: string; roomType?: string }),
    ...(city !== CITY_ALL && { type: 'city', city }),
  };
}

/** "taipei-city" becomes "Taipei City". */
export const formatCityString = (slug: string): string =>
  slug
    .split('-')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

export type RailListRow = { kind: 'stay'; key: string; stay: StayListItem } | { kind: 'survey'; key: string };

const STAYS_A_SURVEY = 18;

/** The survey follows every eighteenth stay, and ends a shorter list. */
export function toRailListRows(stays: StayListItem[]): RailListRow[] {
  const rows = stays.flatMap((stay, index): RailListRow[] => {
    const row: RailListRow = { kind: 'stay', key: `bnb-${stay.id}`, stay };
    return (index + 1) % STAYS_A_SURVEY === 0 ? [row, { kind: 'survey', key: `survey-${index + 1}` }] : [row];
  });
  return stays.length < STAYS_A_SURVEY ? [...rows, { kind: 'survey', key: 'survey' }] : rows;
}
