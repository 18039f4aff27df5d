import { PROMOTION_APPEARANCE } from '@/core/utils';
import type { ListPromotion } from '@/data/http';
import { Banner } from './Banner';
import { CTA } from './CTA';

type PromotionProps = {
  promotion: ListPromotion;
  /** Read when the guest taps, so that drawing a list costs nothing for it. */
  getTracking: () => Record<string, unknown>;
  /** Among all rows of the list. */
  position?: number;
};

/** What marketing shows between the results. */
export function Promotion({ promotion, getTracking, position = 0 }: PromotionProps) {
  if (promotion.appearance === PROMOTION_APPEARANCE.CTA) {
    return <CTA {...promotion} getTracking={getTracking} position={position} />;
  }
  if (promotion.appearance === PROMOTION_APPEARANCE.BANNER) {
    return <Banner {...promotion} getTracking={getTracking} />;
  }
  return null;
}
