import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { getActivityScreenText } from '@/core/utils';
import { markOffersStale } from '@/data/markOffersStale';
import { ROUTE_NAME_MAP, switchTo } from '@/navigation';
import type { CheckAlert } from './checkSteps';
import type { CheckFacts } from './getCheckFacts';

/** The one dialog that both steps show. */
export function useCheckAlert({ isActivity, isGroup, type }: CheckFacts, bnbId: number | string | undefined) {
  const { t } = useLocale();
  const [isVisible, setIsVisible] = useState(false);
  const [message, setMessage] = useState<CheckAlert>({});

  function show(alert: CheckAlert) {
    setMessage(alert);
    setIsVisible(true);
  }

  const hide = () => setIsVisible(false);

  function returnToProduct(changes?: { coupon: undefined }) {
    hide();
    markOffersStale();
    if (isActivity) switchTo(getActivityScreenText(type), { isGroup, activityId: bnbId, ...changes });
    else switchTo(ROUTE_NAME_MAP.BNB, { bnbId, ...changes });
  }

  return {
    isVisible,
    message,
    setIsVisible,
    setMessage,

    /** Something to know before going on. */
    showNotice: (title: string, text: string) =>
      show({ title, message: text, positiveButton: { text: t('global.button.confirm'), onPress: hide } }),

    /** The only way on is back to the product. */
    showDeadEnd: (title: string, text: string, button = t('global.button.back')) =>
      show({ title, message: text, positiveButton: { text: button, onPress: () => returnToProduct() } }),

    /** The product's own coupon is refused. Its page may have been opened with it, and goes on without. */
    showCouponEnd: () =>
      show({
        title: t('alert.wording.headsup'),
        message: t('alert.wording.ovdiscount_passed_deadline'),
        positiveButton: { text: t('global.button.back'), onPress: () => returnToProduct({ coupon: undefined }) },
      }),
  };
}

export type CheckAlerts = Pick<ReturnType<typeof useCheckAlert>, 'showNotice' | 'showDeadEnd' | 'showCouponEnd'>;
