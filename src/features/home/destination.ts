import type { LocaleCode } from '@/core/locale';
import type { DestinationItem } from '@/data/store/search';

export type { DestinationItem };

/** A language as the fields of a destination carry it: "zh_tw" in `zh_tw_name`. */
export const getLocaleSuffix = (locale: LocaleCode) => locale.replace('-', '_');

const firstText = (...values: unknown[]) => String(values.find(Boolean) ?? '');

/** The destination's name in the guest's language, else in English. */
export const getDestinationName = (item: DestinationItem | null | undefined, locale: LocaleCode): string =>
  firstText(item?.[`${getLocaleSuffix(locale)}_name`], item?.en_us_name);

export const getDestinationCity = (item: DestinationItem, locale: LocaleCode): string =>
  firstText(item[`city_${getLocaleSuffix(locale)}`], item.city_en_us);

export const getDestinationCountry = (item: DestinationItem, locale: LocaleCode): string =>
  firstText(item[`country_${getLocaleSuffix(locale)}`], item.country_en_us);

/** A sight's or station's number: 123 for "subway_123". */
export function getSpotId({ type, objectID }: DestinationItem): number | undefined {
  if (type !== 'spot' && type !== 'subway') return undefined;
  const id = Number.parseInt(objectID?.split('_')[1] ?? '', 10);
  return Number.isNaN(id) ? undefined : id;
}
