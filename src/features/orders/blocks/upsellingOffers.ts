import { BNB_TYPE, getActivityScreenText, getBnbTypeFlags } from '@/core/utils';
import type { UpsellingOffer, UpsellingOfferMap } from '@/data/http';
import { ROUTE_NAME_MAP } from '@/navigation';
import {
  getBnbTypeCategory,
  sortUpsellingCategories,
  UPSELLING_CATEGORY_TAGS_ORDER,
  UPSELLING_CATEGORY_TEXT,
} from '../upselling/addOnCategories';

/** What an order that was added to another one is. */
export const UPSELLING_TYPE = { NON_UPSELLING: 0, THSR: 1 } as const;

/** By this affiliate the agency knows a booking that began in another order. */
export const UPSELLING_AFF_ID = '848';

export type FlatOffer = UpsellingOffer & {
  bnbTypeId: number;
  /** The route that shows it. */
  screenText: ReturnType<typeof getActivityScreenText> | typeof ROUTE_NAME_MAP.BNB;
};

export type UpsellingCategory = { id: string; bnbTypes: string[] };

type OfferMap = UpsellingOfferMap | null | undefined;

const isRecord = (offerMap: unknown): offerMap is UpsellingOfferMap =>
  typeof offerMap === 'object' && offerMap !== null;

/** The kinds that something is offered of. */
const getOffered = (offerMap: OfferMap): [type: number, offers: UpsellingOffer[]][] =>
  isRecord(offerMap)
    ? Object.entries(offerMap)
        .map(([type, offers]): [number, UpsellingOffer[]] => [Number(type), offers])
        .filter(([type, offers]) => !Number.isNaN(type) && Array.isArray(offers) && offers.length > 0)
    : [];

const getScreen = (type: number) =>
  getBnbTypeFlags(type).isActivity ? getActivityScreenText(type) : ROUTE_NAME_MAP.BNB;

/** The offers as one list, newest products first. Rail tickets have a card of their own. */
export const flattenUpsellingData = (offerMap: OfferMap): FlatOffer[] =>
  getOffered(offerMap)
    .filter(([type]) => type !== BNB_TYPE.THSR_UPSELLING)
    .flatMap(([bnbTypeId, offers]) =>
      offers.map((offer) => ({ ...offer, bnbTypeId, screenText: getScreen(bnbTypeId) })),
    )
    .sort((a, b) => b.id - a.id);

export const getUpsellingFlags = (offerMap: OfferMap) => ({
  hasTHSRUpselling: getOffered(offerMap).some(([type]) => type === BNB_TYPE.THSR_UPSELLING),
});

export function buildCategorizedUpsellingList(offerMap: OfferMap): UpsellingCategory[] {
  if (!isRecord(offerMap)) return [];
  const types = Object.keys(offerMap);
  return sortUpsellingCategories(
    [
      { id: UPSELLING_CATEGORY_TEXT.RECOMMENDED, bnbTypes: types },
      ...Array.from(Map.groupBy(types, getBnbTypeCategory), ([id, bnbTypes]) => ({ id, bnbTypes })),
    ],
    UPSELLING_CATEGORY_TAGS_ORDER,
  );
}
