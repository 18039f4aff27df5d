import { Fragment } from 'react';

import {
  CURRENCY_OPTIONS,
  currencyMapByLocal,
  i18n,
  LOCALE_EN_US,
  LOCALE_JA_JP,
  LOCALE_KO_KR,
  LOCALE_ZH_TW,
  type LocaleCode,
  useLocale,
} from '@/core/locale';
import { useAppDispatch } from '@/data/store';
import { setAppCurrency, setAppLocale } from '@/data/store/app';
import { clearBnbs } from '@/data/store/bnb';
import { clearCriteriaHash } from '@/data/store/search/search';
import { ChoiceRow } from '../ChoiceRow';
import { Line, List } from '../ChoiceRow.styles';

const LOCALES: LocaleCode[] = [LOCALE_ZH_TW, LOCALE_EN_US, LOCALE_KO_KR, LOCALE_JA_JP];

export function LanguageSetting() {
  const { locale: current } = useLocale();
  const dispatch = useAppDispatch();

  function choose(locale: LocaleCode) {
    if (locale === current) return;
    dispatch(clearCriteriaHash());
    dispatch(clearBnbs());
    dispatch(setAppLocale(locale));
    dispatch(setAppCurrency(currencyMapByLocal[locale] ?? CURRENCY_OPTIONS.TW));
  }

  return (
    <List role="radiogroup">
      {LOCALES.map((locale, index) => (
        <Fragment key={locale}>
          {index > 0 && <Line />}
          <ChoiceRow
            testID={`locale-${locale}`}
            name={i18n[locale].name}
            isChosen={locale === current}
            onPress={() => choose(locale)}
          />
        </Fragment>
      ))}
    </List>
  );
}
