/*
 * Finds the translated name of a city or an area by its country group and id, and falls back to
 * the entry's own name. Two tables map group and id to a message key, and one lookup serves both.
 * The groups are not always single countries: SEA, HK_MO and US_CA each cover several, so an entry
 * must carry the group's code for its text to be found.
 */
import type { MessageKey } from '@/core/locale';

/**
 * The translator is passed in, which lets these plain functions work outside a component.
 */
type Translate = (key: MessageKey) => string;

/**
 * The three fields that the lookup needs; an entry with more fields fits too.
 */
interface Named {
  /** Of an entry its `areaId` where it has one. */
  id: number;
  /** Stands in where there is no text. */
  name: string;
  /** The group of the catalogue. */
  country: string;
}

/**
 * Ids are written as numbers, although JavaScript stores them as string keys. Lookup by number
 * works all the same.
 */
type Keys = Readonly<Record<number, MessageKey>>;

/**
 * Puts the prefix before each suffix and keeps the ids: 'index_city_' with { 50: 'seoul' } gives {
 * 50: 'index_city_seoul' }. Object.fromEntries loses the literal types, so the cast restores them.
 * The joined strings are then checked against MessageKey, and a suffix that forms no known key
 * fails to compile. Suffixes must therefore match the message keys letter by letter, odd spellings
 * and capitals included.
 */
const withPrefix = <Prefix extends string, Suffix extends string>(prefix: Prefix, suffixes: Record<number, Suffix>) =>
  Object.fromEntries(Object.entries(suffixes).map(([id, suffix]) => [id, `${prefix}${suffix}`])) as Record<
    number,
    `${Prefix}${Suffix}`
  >;

/** Shorter or better-known names than the catalogue has: "Samui" for "Suratthani". */
const CITY_NAMES: Readonly<Record<string, Keys>> = {
  TW: withPrefix('index_more_city_popup_button_title_', {
    1: 'keelong',
    2: 'nantao',
    4: 'tainan',
    5: 'taichung',
    6: 'tpe',
    7: 'taitung',
    8: 'yilan',
    9: 'pintong',
    10: 'changhua',
    11: 'chayi_city',
    12: 'chayi_county',
    13: 'hualien',
    14: 'kao',
    15: 'kimen',
    16: 'miali',
    17: 'yunlin',
    18: 'machu',
    19: 'touyuan',
    20: 'pongho',
    21: 'ntpe',
    22: 'shinchu_city',
    23: 'shichu_county',
  }),
  JP: {
    ...withPrefix('index.more_city_popup.button_title.', {
      24: 'tokyo',
      25: 'osaka',
      26: 'kyoto',
      30: 'okinawa',
      33: 'chenyeh',
      34: 'henbing',
      35: 'ichi',
      36: 'nailiang',
      37: 'chanyeh',
      38: 'hiroshima',
      39: 'chiyu',
      40: 'Ibaraki',
      41: 'kobe',
      42: 'gongchen',
      43: 'wakayama',
      44: 'shanlee',
      45: 'gifu',
      46: 'gingone',
      47: 'fuging',
      48: 'jp_sanchong',
      49: 'kumamoto',
      67: 'iyuan',
      146: 'fuku',
      147: 'shichuan',
      148: 'shiga',
      149: 'dafan',
      150: 'derdall',
      154: 'iwate',
      155: 'kagawa',
      163: 'tochigi',
      166: 'yamagata',
    }),
    ...withPrefix('index.more_city_popup.section_title.', {
      31: 'hokkaido',
      145: 'shimane',
      151: 'akita',
      152: 'aomori',
      153: 'gunma',
      156: 'kagoshima',
      157: 'kochi',
      158: 'miyazaki',
      159: 'nagasaki',
      160: 'niigata',
      161: 'okayama',
      162: 'saga',
      164: 'tottori',
      165: 'toyama',
      167: 'yamaguchi',
    }),
    32: 'index.city_banner.banner_title.fukan',
  },
  TH: withPrefix('index_city_', {
    68: 'bkk',
    69: 'krabi',
    81: 'chiangmai',
    109: 'phuket',
    135: 'sumui',
    1362: 'hwahin',
    1915: 'pattaya',
  }),
  KR: withPrefix('index_city_', {
    50: 'seoul',
    51: 'busan',
    52: 'daegu',
    53: 'incheon',
    66: 'jeju',
    777: 'suwon',
    781: 'yongin',
    792: 'gimpo',
    803: 'paju',
    805: 'pocheon',
    807: 'gapyeong',
    808: 'chuncheon',
    810: 'gangneung',
    811: 'donghae',
    813: 'sokcho',
    815: 'hongcheon',
    818: 'pyeongchang',
    825: 'yangyang',
    852: 'jeonju',
    888: 'pohang',
    889: 'gyeongju',
    891: 'andong',
    929: 'jeju',
    930: 'seogwipo',
  }),
  EU: withPrefix('index_city_', {
    209: 'berlin',
    211: 'madrid',
    215: 'vienna',
    216: 'prague',
    224: 'london',
    225: 'paris',
    4404: 'barcelona',
    4406: 'rome',
    4407: 'florence',
    4408: 'amsterdam',
  }),
  HK_MO: withPrefix('index_city_', { 169: 'hk_nt', 170: 'kowloon', 171: 'hk_island', 191: 'macau' }),
  NZ_AU: withPrefix('index_city_', { 221: 'auckland', 222: 'sydney', 223: 'melbourne' }),
  SEA: withPrefix('index_city_', {
    192: 'hcmc',
    193: 'hanoi',
    194: 'danang',
    196: 'bali',
    197: 'manila',
    198: 'cebu',
    3773: 'phuquoc',
    3797: 'boracay',
  }),
  SG_MY: withPrefix('index_city_', { 172: 'singapore', 182: 'penang', 186: 'kuala_lumpur' }),
  US_CA: withPrefix('index_city_', { 202: 'hi', 217: 'ny', 218: 'la', 219: 'sf', 3865: 'to' }),
};

/**
 * Areas have their own numbering, so the same id means different things in the two tables: under
 * TW, 1 is 'keelong' among the cities and 'north' here. Where one entry of a group needs another
 * prefix, as 2 does under JP, its key is written out in full beside the spread. Ids within a group
 * must stay distinct, since a later entry replaces an earlier one.
 */
const AREA_NAMES: Readonly<Record<string, Keys>> = {
  TW: withPrefix('index_more_city_popup_section_title_tw_', {
    1: 'north',
    2: 'center',
    3: 'south',
    4: 'east',
    5: 'islands_district',
  }),
  JP: {
    ...withPrefix('index.more_city_popup.section_title.', {
      1: 'hokkaido',
      3: 'guandong',
      4: 'center',
      5: 'guanshi',
      6: 'china_area',
      7: 'shiko',
      8: 'kyushu',
      9: 'okinawa',
    }),
    2: 'index.more_city_popup.button_title.tohoku',
  },
  EU: withPrefix('index_title_banner_', { 1: 'weu', 2: 'seu', 3: 'ceu', 4: 'eeu' }),
  KR: withPrefix('index_title_banner_', {
    1: 'kr_sp',
    2: 'gyeonggi',
    3: 'gangwon',
    4: 'jeolla',
    5: 'gyeongsang',
    6: 'jeju',
  }),
  SEA: withPrefix('index_title_banner_', { 1: 'vn', 2: 'id', 3: 'ph' }),
  US_CA: withPrefix('index_title_banner_', { 1: 'us', 2: 'ca' }),
};

/**
 * A group without a table and an id without an entry both end in the plain name, so new catalogue
 * entries show up before they have a text here.
 */
const findName = (table: Readonly<Record<string, Keys>>, { id, name, country }: Named, t: Translate) => {
  // Id 135 in TH gives 'index_city_sumui', which is then translated. An unlisted id in TH gives
  // undefined, and so does any id in a group that the table lacks.
  const key = table[country]?.[id];
  return key ? t(key) : name;
};

/**
 * The id passed here has to be the areaId for an entry that has one: Suwon is listed as 777, not
 * under its city's id.
 */
export const getCityName = (entry: Named, t: Translate) => findName(CITY_NAMES, entry, t);
/**
 * Takes the area's own id. A group such as TH has no area texts, so its areas keep their given
 * names.
 */
export const getAreaName = (area: Named, t: Translate) => findName(AREA_NAMES, area, t);
