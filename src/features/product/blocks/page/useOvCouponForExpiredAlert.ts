import { useRef } from 'react';

import { useLocale } from '@/core/locale';
import type { ExclusiveCoupon } from '@/data/http';
import { useSetRouteParams, useWhenInFront } from '@/navigation';
import { showAlert } from '@/platform/showAlert';

/** Tells that the coupon of the link is over, and goes on without it. */
export function useOvCouponForExpiredAlert(ovCoupon: Pick<ExclusiveCoupon, 'endTimestamp'> | null | undefined): void {
  const { t } = useLocale();
  const setRouteParams = useSetRouteParams();
  const toldEnd = useRef<number>(undefined);

  useWhenInFront(ovCoupon?.endTimestamp, (endTimestamp) => {
    // The record that comes without the coupon may name the same end.
    if (!endTimestamp || Date.now() / 1000 < endTimestamp || toldEnd.current === endTimestamp) return;
    toldEnd.current = endTimestamp;
    showAlert(t('alert.wording.headsup'), t('view.promotion_alert'), [
      { text: t('common_confirm'), onPress: () => setRouteParams({ coupon: undefined }) },
    ]);
  });
}
