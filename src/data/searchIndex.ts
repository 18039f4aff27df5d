import { envConfig } from '@/core/config';
import { fetchWithExtension, handleResponse, readBody } from './http';

/** A destination as the hosted index gives it, or as the app builds it from its own catalogue. */
export interface DestinationItem {
  objectID?: string;
  /** "city", "area", "spot", "subway", "bnb" or "country". */
  type: string;
  identifier?: string;
  city_identifier?: string;
  city_id?: number | string;
  country_id?: number | string;
  area_id?: number | string;
  city_en_us?: string;
  lat?: number | string;
  lng?: number | string;
  /** The names in each language, such as zh_tw_name, city_ja_jp and country_ko_kr. */
  [field: string]: unknown;
}

export interface IndexSearch {
  query: string;
  facets?: string[];
  /** "facet:value" texts that must all hold. */
  facetFilters?: string[];
  filters?: string;
  hitsPerPage?: number;
}

/** Searches the hosted index of destinations. */
export async function searchDestinations(search: IndexSearch): Promise<{ hits: DestinationItem[] }> {
  const { ALGOLIA_HOST, ALGOLIA_ID, ALGOLIA_KEY, ALGOLIA_INDEX } = envConfig;
  const host = ALGOLIA_HOST || `https://${ALGOLIA_ID}-dsn.algolia.net`;
  const reply = await fetchWithExtension(`${host}/1/indexes/${encodeURIComponent(ALGOLIA_INDEX)}/query`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'X-Algolia-Application-Id': ALGOLIA_ID,
      'X-Algolia-API-Key': ALGOLIA_KEY,
    },
    body: JSON.stringify(search),
  });
  return readBody(handleResponse(reply), { hits: [] });
}
