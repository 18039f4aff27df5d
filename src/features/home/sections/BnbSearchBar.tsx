/*
 * Turns the stored search criteria into the two lines of a search bar, and leaves the press and
 * the bar's type to the caller.
 */
import { useAppSelector } from '@/data/store';
import { SearchBar } from '@/features/search/blocks/SearchBar';
import type { SearchBarType } from '@/features/search/blocks/searchBarType';
import { useSearchTexts } from '@/features/search/blocks/searchTexts';

/** Where the guest wants to stay, when and with whom. */
export function BnbSearchBar({ onPress, type }: { onPress: () => void; type: SearchBarType }) {
  const { criteria, tempCriteria } = useAppSelector((state) => state.search);
  // The title depends on the bar's type as well; if it comes back null or undefined, the bar gets
  // an empty string.
  const { getSearchBarTitleText, getSearchBarSubTitle } = useSearchTexts();
  return (
    <SearchBar
      onPress={onPress}
      type={type}
      title={getSearchBarTitleText(criteria, tempCriteria, type) ?? ''}
      subTitle={getSearchBarSubTitle(criteria, tempCriteria)}
    />
  );
}
