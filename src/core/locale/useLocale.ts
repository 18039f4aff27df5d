import type { ConfigType } from 'dayjs';
import { useSyncExternalStore } from 'react';

import { dateLibrary } from './dateLibrary';
import { OvLocale } from './OvLocale';

// Components keep what they got from a function for as long as the function is the same one,
// so every change of language or currency needs new functions.
function createReader() {
  const locale = OvLocale.getLocale();
  return {
    locale,
    currency: OvLocale.getCurrency(),
    t: OvLocale.t.bind(OvLocale),
    tServer: OvLocale.tServer.bind(OvLocale),
    formatMoney: OvLocale.formatMoney.bind(OvLocale),
    /** Writes a date with this language's names, whatever language it was made in. */
    formatDate: (date: ConfigType, format: string) =>
      dateLibrary(date).locale(OvLocale.mapToDateLibraryLocale(locale)).format(format),
    getLocaleName: OvLocale.getLocaleName.bind(OvLocale),
    getSupportedLocale: OvLocale.getSupportedLocale.bind(OvLocale),
    calendarLocaleConfig: OvLocale.calendarLocaleConfig.bind(OvLocale),
  };
}

let reader = createReader();

function getReader() {
  if (reader.locale !== OvLocale.getLocale() || reader.currency !== OvLocale.getCurrency()) reader = createReader();
  return reader;
}

const subscribe = (listener: () => void) => OvLocale.subscribe(listener);

/** Texts, money and dates for a screen, which is drawn again when the language or currency changes. */
export function useLocale() {
  return useSyncExternalStore(subscribe, getReader);
}
