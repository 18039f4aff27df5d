/*
 * Shows a group-tour search as a bar with a title and a subtitle. It also writes the destination's
 * name back into the criteria store, since other code reads it from there. The name is worked out
 * from the criteria and the loaded regions, so it can change when either does.
 */
import { useEffect, useEffectEvent } from 'react';

import { type GroupCriteria, useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { useRegions } from '@/features/group-tours/blocks/useRegions';
import { SearchBar } from '@/features/search/blocks/SearchBar';
import type { SearchBarType } from '@/features/search/blocks/searchBarType';
import { useSearchTexts } from '@/features/search/blocks/searchTexts';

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
  // The comparison ends the cycle: storing the name renders the bar again, and an equal name is
  // not stored twice. The spread keeps the other criteria.
  const keepName = useEffectEvent((name: string) => {
    if (name !== criteria.gitName) setCriteria({ ...criteria, gitName: name });
  });
  // Depends on the name alone; the effect event supplies the criteria of the latest render.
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
