/*
 * Feeds the shared search bar with the title and subtitle of a group-tour search, and keeps the
 * tour's name in the store up to date. Criteria passed by the caller take precedence over the
 * stored ones.
 */
import { useEffect, useEffectEvent } from 'react';

import { type GroupCriteria, useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { SearchBar } from './SearchBar';
import type { SearchBarType } from './searchBarType';
import { useSearchTexts } from './searchTexts';
import { useRegions } from './useRegions';

type GroupSearchBarProps = {
  onPress: () => void;
  type: SearchBarType;
  /** The current search unless given. */
  criteria?: GroupCriteria;
};

/** Where a group tour goes, when and from where. */
export function GroupSearchBar({ onPress, type, criteria: given }: GroupSearchBarProps) {
  const { criteria: stored, setCriteria } = useGroupCriteriaStore();
  const criteria = given ?? stored;
  const { getGroupSearchBarTitleText, getGroupSearchBarSubTitle } = useSearchTexts();
  const regions = useRegions().data?.regions;

  // Analytics and the list's title read the name from the criteria.
  const gitName = getGroupSearchBarTitleText(criteria, regions, { withOvLocale: false });
  // As an effect event it sees the latest criteria without making them a dependency. The
  // comparison skips the store write when the name already matches.
  const keepName = useEffectEvent((name: string) => {
    if (name !== criteria.gitName) setCriteria({ ...criteria, gitName: name });
  });
  // Runs at mount and whenever the computed name changes, which can also happen when the regions
  // arrive after the criteria.
  useEffect(() => keepName(gitName), [gitName]);

  return (
    <SearchBar
      onPress={onPress}
      type={type}
      title={getGroupSearchBarTitleText(criteria, regions)}
      subTitle={getGroupSearchBarSubTitle(criteria)}
      defaultTitle="index_search_placeholder_git"
    />
  );
}
