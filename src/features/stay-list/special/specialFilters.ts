import type { CardFilterOption, SpecialCard, SpecialSection, SpecialTab } from '@/data/http';

const hasTag = (tags: { filterId: string }[], filterIds: string[]) =>
  tags.some(({ filterId }) => filterIds.includes(filterId));

/** The first tab that the filter list names, else the first of all. */
export const getActiveTab = (tabs: SpecialTab[], filters: string[]): SpecialTab | undefined =>
  tabs.find(({ mainFilter }) => filters.includes(mainFilter.filterId)) ?? tabs[0];

/** A list that begins with nothing still names its tab, but chooses none of the tab's options. */
export function getActiveFiltersFromTab(filters: string[], activeTab?: SpecialTab): string[] {
  const [first] = filters;
  if (first && first !== 'undefined') return filters;
  return activeTab ? [activeTab.mainFilter.filterId] : [];
}

/** Options of one selector are alternatives; every selector with a chosen option must be met. */
export function getShownSections(
  sections: SpecialSection[],
  activeFilters: string[],
  activeTab?: SpecialTab,
): SpecialSection[] {
  if (!activeTab) return sections;
  const chosenBySelector = (activeTab.selectors ?? []).map(({ options }) =>
    options.map(({ filterId }) => filterId).filter((filterId) => activeFilters.includes(filterId)),
  );
  const wanted = [[activeTab.mainFilter.filterId], ...chosenBySelector.filter((chosen) => chosen.length > 0)];
  // Editors who forget a section's tags still want it seen.
  return sections.filter(({ tags }) => tags.length === 0 || wanted.every((filterIds) => hasTag(tags, filterIds)));
}

/** Pills without a card would lead to an empty row. */
export const getUsedCardFilters = (cardFilter: CardFilterOption[], cards: SpecialCard[]): CardFilterOption[] =>
  cardFilter.filter(({ filterId }) => cards.some(({ tags }) => tags && hasTag(tags, [filterId])));

/** A card without tags belongs to every pill. */
export const getShownCards = (cards: SpecialCard[], selected: string | undefined): SpecialCard[] =>
  cards.filter(({ tags }) => !tags || selected === undefined || hasTag(tags, [selected]));
