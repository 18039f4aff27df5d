import { doNothing } from '@/core/utils';
import type { CruiseCriteria } from '@/data/store/useCruiseCriteriaStore';
import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { CruiseSearchBar } from '@/features/search/blocks/CruiseSearchBar';
import { SEARCH_BAR_TYPE } from '@/features/search/blocks/searchBarType';
import { SearchBand } from './SearchBarSection.styles';

/** The way to the sailings of this ship. */
export function SearchBarSection({ criteria }: { criteria: CruiseCriteria }) {
  const { handleSearchBarPress = doNothing } = useJourneyContext();
  return (
    <SearchBand>
      <CruiseSearchBar type={SEARCH_BAR_TYPE.PACKAGE} criteria={criteria} onPress={handleSearchBarPress} />
    </SearchBand>
  );
}
