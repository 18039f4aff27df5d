import type { Names } from '../basics.ts';
import { countryName, findCountry } from '../data/countries.ts';
import { stayTypeNames } from '../data/stayTypes.ts';
import type { Db, Place, Stay } from '../db.ts';
import { findArea, findCity } from '../engine/places.ts';
import type { Call, Routes } from '../http.ts';
import { LOCALES } from '../locales.ts';

type Hit = Record<string, unknown> & { type: string; identifier: string; city_identifier: string };

/** One field a language: `zh_tw_name` or `city_zh_tw`. */
function inLanguages(names: Names | undefined, toField: (language: string) => string): Record<string, string> {
  return Object.fromEntries(LOCALES.map((locale) => [toField(locale.replace('-', '_')), names?.[locale] ?? '']));
}

function countryFields(countryId: number) {
  return Object.fromEntries(
    LOCALES.map((locale) => [`country_${locale.replace('-', '_')}`, countryName(countryId, locale)]),
  );
}

function placeHit(_db: Db, place: Place, alias?: string): Hit {
  return {
    objectID: place.id.replace('-', '_'),
    type: place.type,
    identifier: alias ?? place.identifier,
    city_identifier: place.type === 'city' && alias ? alias : place.cityIdentifier,
    city_id: place.cityId,
    country_id: place.countryId,
    ...(place.areaId !== undefined && { area_id: place.areaId }),
    ...inLanguages(place.names, (language) => `${language}_name`),
    ...inLanguages(place.cityNames, (language) => `city_${language}`),
    ...inLanguages(place.type === 'area' ? place.names : undefined, (language) => `area_${language}`),
    ...countryFields(place.countryId),
    lat: place.lat,
    lng: place.lng,
    ...place.reply,
  };
}

function stayHit(db: Db, stay: Stay): Hit {
  const city = findCity(db, stay.cityId);
  return {
    objectID: `bnb_${stay.id}`,
    type: 'bnb',
    identifier: String(stay.id),
    city_identifier: city?.identifier ?? '',
    city_id: stay.cityId,
    country_id: stay.countryId,
    ...(stay.areaId !== undefined && { area_id: stay.areaId }),
    ...inLanguages(stay.names, (language) => `${language}_name`),
    ...inLanguages(city?.names, (language) => `city_${language}`),
    ...inLanguages(findArea(db, stay.areaId)?.names, (language) => `area_${language}`),
    ...countryFields(stay.countryId),
    bnb_type_id: stay.type,
    ...inLanguages(stayTypeNames(stay.type), (language) => `bnb_type_name_${language}`),
    lat: stay.lat,
    lng: stay.lng,
  };
}

interface Search {
  query?: string;
  hitsPerPage?: number | string;
  page?: number | string;
  filters?: string;
  facetFilters?: unknown;
  highlightPreTag?: string;
  highlightPostTag?: string;
}

/** A client sends its fields either plainly or as one encoded text. */
function readSearch(body: Search & { params?: string }): Search {
  return { ...body, ...Object.fromEntries(new URLSearchParams(body.params ?? '')) };
}

/** What many people type for a country or a place: another name, or the sight for which they go there. */
const OTHER_NAMES: Record<string, string[]> = {
  GB: ['UK', '英国'],
  KR: ['South Korea', '南韓', '대한민국'],
  TW: ['타이완'],
  US: ['USA', '米国'],
  'city-2': ['Sun Moon Lake', '日月潭', '清境', '르웨탄'],
  'city-6': ['タイペイ', '타이페이'],
  'city-7': ['綠島'],
  'city-8': ['礁溪'],
  'city-9': ['Kenting', '墾丁', '小琉球', '컨딩'],
  'city-12': ['Alishan', '阿里山', '아리산'],
  'city-13': ['Taroko', '太魯閣', '타이루거'],
  'city-21': ['Jiufen', '九份', '지우펀', 'Tamsui', '淡水', '단수이'],
  'city-30': ['Naha', '那霸', '那覇', '나하'],
  'city-31': ['Sapporo', '札幌', '삿포로'],
  'city-51': ['プサン'],
  'city-66': ['チェジュ'],
  'city-135': ['Koh Samui'],
  'city-147': ['Kanazawa', '金澤', '金沢', '가나자와'],
  'city-217': ['NYC'],
  'city-218': ['LA'],
  'city-219': ['SF'],
  'subway-107': ['Taipei Station', '台北火車站'],
};

function namesOfPlace({ id, names, listNames }: Place): string[] {
  return [names, listNames ?? {}, OTHER_NAMES[id] ?? []].flatMap((some) => Object.values(some));
}

function namesOfCountry({ countryId, subRegionNames }: Place): string[] {
  const others = OTHER_NAMES[findCountry(countryId)?.code ?? ''] ?? [];
  return [
    ...LOCALES.map((locale) => countryName(countryId, locale)),
    ...others,
    ...Object.values(subRegionNames ?? {}),
  ];
}

/** As names are compared: 臺北 is 台北, and a Japanese keyboard may write １０１. */
const plain = (text: string) => text.normalize('NFKC').toLowerCase().replaceAll('臺', '台');

/** "Notre Dame" is Notre-Dame, "Daan" Da'an, and "U.K." the UK. */
const joined = (text: string) => text.replace(/[ .'’-]/g, '');

/**
 * How well a name fits what was typed: 4 if it is just that, 3 if it begins so, 2 if a later word does, and less if other
 * words were typed behind it ("Kyoto Station"), the more so the shorter it is. Where there are no words each character
 * begins one: 京都 is in 東京都, but "uk" not in Fukushima, nor Matsu in "Matsuyama".
 */
function fitOf(name: string, text: string): number {
  const called = plain(name);
  const typed = joined(text);
  const starts = [...called.matchAll(/\b\w|[^ -~]/g)];
  const [whole = '', ...later] = starts.map(({ index }) => joined(called.slice(index)));
  if (whole === typed) return 4;
  if (whole.startsWith(typed)) return 3;
  if (later.some((rest) => rest.startsWith(typed))) return 2;
  // 広島市 is in 広島県, and 神戸市 in 兵庫（神戸）.
  const places = whole.replace(/[縣県]$/, '').split(/[()・·]/);
  const before = [...text.matchAll(/\W|\b/g)].map(({ index }) => joined(text.slice(0, index)));
  // In Korean, Vienna is a single character, with which other places begin too.
  const found = places.filter((place) => place.length > 1 && before.includes(place));
  return Math.max(0, ...found.map(({ length }) => length)) / typed.length;
}

/** The records that are called as was typed, each with its fit. */
function findCalled<T extends Place | Stay>(records: T[], text: string, toNames: (record: T) => string[]) {
  return records
    .map((record) => ({ record, fit: Math.max(...toNames(record).map((name) => fitOf(name, text))) }))
    .filter(({ fit }) => fit > 0);
}

function search(db: Db, body: Search & { params?: string }, index: string) {
  const wanted = readSearch(body);
  const text = plain(wanted.query ?? '').trim();
  // "Bali, Indonesia" is Bali.
  const [called = ''] = text.split(',');
  const perPage = Number(wanted.hitsPerPage ?? 30);
  const page = Number(wanted.page ?? 0);

  const all = [...db.places.values()];
  const named = findCalled(all, called, namesOfPlace);
  // A country or a region stands for its places, but who types a city behind it wants none of the others.
  const places = named.length ? named : findCalled(all, called, namesOfCountry).filter(({ fit }) => fit > 1);
  const withStays = !(wanted.filters ?? '').includes('NOT type:bnb');
  const stays = withStays ? [...db.stays.values()].filter((stay) => !stay.isOffline && stay.type !== 17) : [];
  const found = [...places, ...findCalled(stays, called, ({ names }) => Object.values(names))];
  found.sort((a, b) => b.fit - a.fit);
  const hits = found
    .slice(page * perPage, (page + 1) * perPage)
    .map(({ record }) => ('partner' in record ? stayHit(db, record) : placeHit(db, record)));
  return {
    hits: hits.map((hit) => ({ ...hit, _highlightResult: highlight(hit, text, wanted) })),
    nbHits: found.length,
    page,
    nbPages: Math.ceil(found.length / perPage),
    hitsPerPage: perPage,
    query: wanted.query ?? '',
    index,
  };
}

function highlight(hit: Hit, text: string, { highlightPreTag = '<em>', highlightPostTag = '</em>' }: Search) {
  return Object.fromEntries(
    LOCALES.map((locale) => {
      const field = `${locale.replace('-', '_')}_name`;
      const name = String(hit[field] ?? '');
      const at = text ? plain(name).indexOf(text) : -1;
      if (at < 0) return [field, { value: name, matchLevel: 'none', matchedWords: [] }];
      const end = at + text.length;
      const value = `${name.slice(0, at)}${highlightPreTag}${name.slice(at, end)}${highlightPostTag}${name.slice(end)}`;
      return [field, { value, matchLevel: 'full', matchedWords: [text] }];
    }),
  );
}

/**
 * Finds the one record that all four facets name. The app compares the answer with what it asked for, so a place found
 * by an older name answers under that name.
 */
function lookUp(db: Db, facetFilters: unknown): Hit[] {
  const given: unknown = typeof facetFilters === 'string' ? JSON.parse(facetFilters) : facetFilters;
  const facets = new Map(
    [given].flat(3).map((facet) => {
      const [name = '', ...value] = String(facet).split(':');
      return [name, value.join(':').toLowerCase()] as const;
    }),
  );
  const [type, country, identifier, city] = ['type', 'country_id', 'identifier', 'city_identifier'].map((name) =>
    facets.get(name),
  );
  if (![type, country, identifier, city].every((value) => value && value !== 'undefined' && value !== 'null'))
    return [];

  const hits: Hit[] =
    type === 'bnb'
      ? [db.stays.get(identifier!)].flatMap((stay) => (stay && !stay.isOffline ? [stayHit(db, stay)] : []))
      : [...db.places.values()]
          .filter(
            (place) => place.type === type && (place.identifier === identifier || place.aliases.includes(identifier!)),
          )
          .map((place) => placeHit(db, place, identifier));
  return hits
    .map((hit): Hit => (isCalled(db, hit, city!) ? { ...hit, city_identifier: city! } : hit))
    .filter((hit) => String(hit.country_id) === country && hit.city_identifier === city);
}

function isCalled(db: Db, hit: Hit, name: string): boolean {
  return findCity(db, Number(hit.city_id))?.aliases.includes(name) === true;
}

export const destinationRoutes: Routes = {
  'POST /search/1/indexes/:id/queries': ({ db, body }: Call) => ({
    results: (body.requests ?? []).map((request: Search & { indexName?: string }) =>
      request.facetFilters
        ? { hits: lookUp(db, request.facetFilters), index: request.indexName ?? '' }
        : search(db, request, request.indexName ?? ''),
    ),
  }),
  'POST /search/1/indexes/:id/query': ({ db, body, params }: Call) => {
    const { facetFilters } = readSearch(body);
    return facetFilters ? { hits: lookUp(db, facetFilters) } : search(db, body, params.id);
  },
};
