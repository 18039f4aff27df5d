import type { AdvancedSearchOption } from '@/data/http';
import { PRICERANGE_MAX, PRICERANGE_MIN } from '@/data/rules/groupAndCruise';
import type { SearchCriteria, SearchQuery } from '@/data/store/search';

const PRICE_STEP = 150;

type Bounds = Pick<SearchCriteria, 'minPrice' | 'maxPrice' | 'priceStep'>;

/** The ends and the step of the price slider: the search's own, else the last answer's, else the app's. */
export function getPriceBounds(criteria: Bounds, options: readonly AdvancedSearchOption[]) {
  return {
    min: criteria.minPrice || options[0]?.minPrice || PRICERANGE_MIN,
    max: criteria.maxPrice || options[0]?.maxPrice || PRICERANGE_MAX,
    step: criteria.priceStep || options[0]?.step || PRICE_STEP,
  };
}

/** How many filters are on; a narrowed price range is one. */
export function countFilters(
  criteria: Bounds,
  searchQuery: SearchQuery,
  options: readonly AdvancedSearchOption[],
): number {
  const { sliderMin, sliderMax } = searchQuery;
  const { min, max } = getPriceBounds(criteria, options);
  const isPriceSet = Boolean(sliderMin || sliderMax) && (sliderMin !== min || sliderMax !== max);
  const codes = Object.values(searchQuery).filter(Array.isArray).flat();
  return codes.length + (isPriceSet ? 1 : 0);
}
