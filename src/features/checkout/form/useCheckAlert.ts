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

  function returnToProduct() {
    hide();
    markOffersStale();
    if (isActivity) switchTo(getActivityScreenText(type), { isGroup, activityId: bnbId });
    else switchTo(ROUTE_NAME_MAP.BNB, { bnbId });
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
      show({ title, message: text, positiveButton: { text: button, onPress: returnToProduct } }),
  };
}

export type CheckAlerts = Pick<ReturnType<typeof useCheckAlert>, 'showNotice' | 'showDeadEnd'>;
