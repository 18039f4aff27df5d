import { useEffect, useEffectEvent } from 'react';

import { GA_STANDARD_EVENT, UPSELLING_GROUP, ZuRivivere } from '@/core/tracking';
import { checkIsUpsellingOnlyTHSR } from '@/core/utils';
import type { UpsellingOfferMap } from '@/data/http';
import { getCreativeName, type OfferingOrder } from '../upselling/useOpenOffer';

/** Reports offers as they arrive. */
export function useReportedOffers(offerMap: UpsellingOfferMap | undefined, curViewType: OfferingOrder['curViewType']) {
  const report = useEffectEvent((offers: UpsellingOfferMap) =>
    ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_PROMOTION, {
      creative_name: getCreativeName(curViewType),
      creative_slot: checkIsUpsellingOnlyTHSR(offers) ? UPSELLING_GROUP.THSR : UPSELLING_GROUP.UPSELLING,
    }),
  );
  useEffect(() => {
    if (offerMap && Object.keys(offerMap).length > 0) report(offerMap);
  }, [offerMap]);
}
