import type { SearchCriteria } from '@/data/store/search';

/** What is staged, ready to commit. A staged place comes without tags, but only another place ends those that are on. */
export function keepTags(criteria: SearchCriteria, staged: Partial<SearchCriteria>): Partial<SearchCriteria> {
  const isSamePlace = staged.listType === criteria.listType && staged.identifier === criteria.identifier;
  return isSamePlace ? { ...staged, activeTagByCode: criteria.activeTagByCode } : staged;
}
