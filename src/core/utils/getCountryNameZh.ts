import { COUNTRY_LIST } from './countries';

/** A nationality as travel papers of the agency name it, in every language of the app. */
export const getCountryNameZh = (countryCode: string | undefined): string =>
  COUNTRY_LIST.find(({ code }) => code.toUpperCase() === countryCode)?.nameZh ?? '';
