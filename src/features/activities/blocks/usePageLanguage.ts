import { useLayoutEffect, useState } from 'react';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { useAppDispatch } from '@/data/store';
import { setAppCurrency, setAppLocale } from '@/data/store/app';
import { useIsFocused } from '@/navigation';

type PageLanguage = {
  /** The only currency in which the product is sold; without it the guest keeps theirs. */
  currency?: string;
  /** Nothing is switched before that. */
  isEnabled?: boolean;
};

/** Switches the app to Chinese, in which alone such products are sold. Says whether the page may be drawn. */
export function usePageLanguage({ currency, isEnabled = true }: PageLanguage = {}): boolean {
  const texts = useLocale();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isForeign = texts.locale !== LOCALE_ZH_TW;
  const isOtherMoney = currency !== undefined && texts.currency !== currency;

  const isInPlace = isEnabled && !isForeign && !isOtherMoney;
  // A page that stands goes on standing while the guest chooses another language elsewhere.
  const [isReady, setIsReady] = useState(isInPlace);
  if (isInPlace && !isReady) setIsReady(true);

  useLayoutEffect(() => {
    if (!isEnabled || !isFocused) return;
    if (isForeign) dispatch(setAppLocale(LOCALE_ZH_TW));
    if (isOtherMoney) dispatch(setAppCurrency(currency));
  }, [isEnabled, isFocused, isForeign, isOtherMoney, currency, dispatch]);

  return isReady;
}
