import { PROMOTION_APPEARANCE } from '@/core/utils';
import type { ListPromotion, StayListItem } from '@/data/http';
import { hasSurveyAfter } from '@/features/product/blocks/list/hasSurveyAfter';

export type ListRow =
  | { kind: 'stay'; key: string; stay: StayListItem }
  | { kind: 'cta'; key: string; promotion: ListPromotion }
  | { kind: 'survey'; key: string };

const STAYS_A_PROMOTION = 3;

/** Mixes promotions and the survey into the stays. A short list gets one of each after its last stay. */
export function toListRows(stays: StayListItem[], promotions: ListPromotion[] = []): ListRow[] {
  const queue = promotions.filter(({ appearance }) => appearance === PROMOTION_APPEARANCE.CTA);
  const rows: ListRow[] = [];
  for (const [index, stay] of stays.entries()) {
    const place = index + 1;
    const isLast = place === stays.length;
    rows.push({ kind: 'stay', key: `bnb-${stay.id}`, stay });

    if (place % STAYS_A_PROMOTION === 0 || (isLast && place < STAYS_A_PROMOTION)) {
      const promotion = queue.shift();
      if (promotion) rows.push({ kind: 'cta', key: `cta-${place}`, promotion });
    }
    if (hasSurveyAfter(place, stays.length)) rows.push({ kind: 'survey', key: `survey-${place}` });
  }
  return rows;
}
