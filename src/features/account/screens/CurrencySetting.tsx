import { useState } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import { useAppDispatch } from '@/data/store';
import { setAppCurrency } from '@/data/store/app';
import { clearBnbs } from '@/data/store/bnb';
import { clearCriteriaHash, setCriteriaChanged } from '@/data/store/search/search';
import { ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { BottomFixedButton } from '@/ui/widgets/BottomFixedButton';
import { ChoiceRow } from '../ChoiceRow';
import { List } from '../ChoiceRow.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Currency: {
      /** A choice then waits for the button that applies it. */
      modal?: boolean;
    };
  }
}

const CURRENCIES: [code: string, nameKey: MessageKey][] = [
  ['TWD', 'menu.options.desc.taiwan'],
  ['USD', 'menu.options.desc.usa'],
  ['JPY', 'menu.options.desc.japan'],
  ['KRW', 'menu.options.desc.korea'],
  ['THB', 'menu.options.desc.thailand'],
  ['HKD', 'menu.options.desc.hongkong'],
  ['MYR', 'menu.options.desc.malaysia'],
  ['RMB', 'menu.options.desc.china'],
  ['SGD', 'menu.options.desc.singapore'],
];

const SPACE_FOR_BUTTON = deviceInfo.hasNotch ? 106 : 72;

export function CurrencySetting() {
  const { t, currency: current } = useLocale();
  const dispatch = useAppDispatch();
  const { modal = false } = useRouteParams(ROUTE_NAME_MAP.CURRENCY);
  const screen = useScreen();
  const [pending, setPending] = useState(current);
  const isChanged = modal && pending !== current;

  function choose(currency: string) {
    if (modal) {
      setPending(currency);
      return;
    }
    if (currency === current) return;
    dispatch(clearCriteriaHash());
    dispatch(clearBnbs());
    dispatch(setAppCurrency(currency));
  }

  function apply() {
    dispatch(clearCriteriaHash());
    dispatch(clearBnbs());
    dispatch(setCriteriaChanged());
    dispatch(setAppCurrency(pending));
    screen.close();
  }

  return (
    <>
      <List role="radiogroup" style={isChanged && { marginBottom: SPACE_FOR_BUTTON }}>
        {CURRENCIES.map(([currency, nameKey]) => (
          <ChoiceRow
            key={currency}
            testID={`currency-${currency}`}
            name={currency}
            detail={t(nameKey)}
            isChosen={currency === (modal ? pending : current)}
            onPress={() => choose(currency)}
          />
        ))}
      </List>
      {!!isChanged && <BottomFixedButton text={t('filter.button.apply')} onPress={apply} />}
    </>
  );
}
