import { envConfig } from '@/core/config';
import { getCountryInfoById } from '@/core/utils';
import type { Bnb } from '@/data/http';
import type { SearchQuery } from '@/data/store/search';

const QUERY_NAMES: Record<string, string> = { minPrice: 'min_price', maxPrice: 'max_price', common: 'hot_filter' };

export interface ShareLinkInput {
  bnb: Pick<Bnb, 'id' | 'address'>;
  locale: string;
  checkInDate: string;
  checkOutDate: string;
  roomQuantity: number;
  peopleQuantity: number;
  searchQuery: Partial<SearchQuery>;
}

/** The words for a stay's place in its address on the web site. */
export function getPlaceWords({ country, city }: Bnb['address']) {
  return {
    // The web site finds a stay by its id, so any word may stand for a country that is not in the table.
    countryCode: getCountryInfoById(String(country.id))?.code ?? 'all',
    identifier: encodeURIComponent((city.secName ?? '').replace(/\s+/g, '-').toLowerCase()),
  };
}

/** The stay on the web site, for the same dates, guests and filters. */
export function getShareLink({ bnb, locale, searchQuery, ...stay }: ShareLinkInput): string {
  const { countryCode, identifier } = getPlaceWords(bnb.address);
  const link = new URL(`${envConfig.WEB_SITE}${locale}/view/${countryCode}/${identifier}/${bnb.id}/`);

  link.searchParams.append('check_in_date', stay.checkInDate);
  link.searchParams.append('check_out_date', stay.checkOutDate);
  link.searchParams.append('quantity', String(stay.roomQuantity));
  link.searchParams.append('people', String(stay.peopleQuantity));
  for (const [name, value] of Object.entries(searchQuery)) {
    const text = Array.isArray(value) ? value.join(',') : String(value ?? '');
    if (text !== '') link.searchParams.append(QUERY_NAMES[name] ?? name, text);
  }
  return link.href;
}
