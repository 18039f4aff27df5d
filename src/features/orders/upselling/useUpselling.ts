import { useState } from 'react';

import type { UpsellingOfferMap } from '@/data/http';
import { buildCategorizedUpsellingList, type FlatOffer, type UpsellingCategory } from '../blocks/upsellingOffers';
import { UPSELLING_CATEGORY_TEXT } from './addOnCategories';

const { RECOMMENDED, TRANSPORT } = UPSELLING_CATEGORY_TEXT;
const ROWS = 5;

/** The offers of the category that the guest looks at. */
export function useUpsellingFilter(
  offerMap: UpsellingOfferMap | undefined,
  flatOffers: FlatOffer[],
  initialType: string = RECOMMENDED,
) {
  const [currentType, setCurrentType] = useState(initialType);
  // New offers, and only these, make a new list: the opened categories close with it.
  const [built, setBuilt] = useState(() => ({ offerMap, categorizedList: buildCategorizedUpsellingList(offerMap) }));
  if (built.offerMap !== offerMap) setBuilt({ offerMap, categorizedList: buildCategorizedUpsellingList(offerMap) });

  const types = built.categorizedList.find(({ id }) => id === currentType)?.bnbTypes ?? [];
  const filteredUpsellingItems =
    currentType === RECOMMENDED ? flatOffers : flatOffers.filter(({ bnbTypeId }) => types.includes(String(bnbTypeId)));
  return { categorizedList: built.categorizedList, filteredUpsellingItems, currentType, setCurrentType };
}

type DisplayOptions = {
  filteredUpsellingItems: FlatOffer[];
  hasTHSRUpselling: boolean;
  currentType: string;
  categorizedList?: UpsellingCategory[];
  enableExpandCollapse?: boolean;
};

const NO_CATEGORIES: UpsellingCategory[] = [];

/** How many of the offers show until the guest asks for more. */
export function useUpsellingDisplay({
  filteredUpsellingItems,
  hasTHSRUpselling,
  currentType,
  categorizedList = NO_CATEGORIES,
  enableExpandCollapse = false,
}: DisplayOptions) {
  const [opened, setOpened] = useState({ categorizedList, isOpen: {} as Record<string, boolean> });
  if (opened.categorizedList !== categorizedList) setOpened({ categorizedList, isOpen: {} });

  const showTHSRUpselling = hasTHSRUpselling && (currentType === TRANSPORT || currentType === RECOMMENDED);
  // The card of the rail tickets takes the place of a row.
  const maxDisplayCount = showTHSRUpselling ? ROWS - 1 : ROWS;
  const isCut = enableExpandCollapse && !opened.isOpen[currentType];
  return {
    showTHSRUpselling,
    maxDisplayCount,
    shouldShowButton: enableExpandCollapse && filteredUpsellingItems.length > maxDisplayCount,
    displayedUpsellingItems: isCut ? filteredUpsellingItems.slice(0, maxDisplayCount) : filteredUpsellingItems,
    isUpsellingListOpening: opened.isOpen,
    toggleExpand: (id: string) =>
      setOpened((current) => ({ ...current, isOpen: { ...current.isOpen, [id]: !current.isOpen[id] } })),
  };
}
