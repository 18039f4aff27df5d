import { useEffect } from 'react';

import { ALL_PORT, ALL_ROUTE } from '@/data/rules/groupAndCruise';
import { type CruiseCriteria, useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { SearchBar } from './SearchBar';
import type { SearchBarType } from './searchBarType';
import { useSearchTexts } from './searchTexts';
import { useCruiseRegions } from './useCruiseRegions';

type CruiseSearchBarProps = {
  /** Stands in place of the route. */
  title?: string;
  onPress: () => void;
  type: SearchBarType;
  criteria: CruiseCriteria;
};

/** Which route a cruise takes, when and from which port. */
export function CruiseSearchBar({ title, onPress, type, criteria }: CruiseSearchBarProps) {
  const { portId, routeId } = criteria;
  const { data } = useCruiseRegions({ portId, routeId });
  const setCriteria = useCruiseCriteriaStore((state) => state.setCriteria);
  const { getCruiseSearchBarTitleText } = useSearchTexts();
  const { routeTitle, dateAndPortTitle } = getCruiseSearchBarTitleText(criteria, data);

  // No ship goes that way any more.
  useEffect(() => {
    if (data?.portRegions.length === 0 || data?.routeRegions.length === 0) {
      setCriteria({ portId: ALL_PORT, routeId: ALL_ROUTE });
    }
  }, [data, setCriteria]);

  return (
    <SearchBar
      onPress={onPress}
      type={type}
      title={title || routeTitle || ''}
      subTitle={dateAndPortTitle}
      defaultTitle="cruise_search_empty"
    />
  );
}
