import { addDays, weekday } from '../clock.ts';
import type { Journey, ProductTag } from '../db.ts';
import { COUNTRY_ID } from './countries.ts';
import { type PackageSketch, type ProductSketch, photo } from './productSketch.ts';

const ONBOARD_CREDIT: ProductTag = {
  id: 41,
  name: '船上消費金 100 美元',
  type: 2,
  description: '限每艙一次，可用於餐飲與岸上觀光。',
};

const ON_BOARD = {
  title: '船上設施',
  content: '<p>水療中心、露天泳池、劇院與八間餐廳，全天供應自助餐點。</p>',
  isShowInNavBar: true,
};
const DOCUMENTS = {
  title: '登船文件',
  content: '<ul><li>護照效期六個月以上</li><li>登船證於出發前七天寄出</li></ul>',
  isShowInNavBar: false,
};

/** A day for each of the stops, of which the first and the last are the home port. */
function journeyTo(id: number, description: string, stops: string[]): Journey {
  const lastDay = stops.length - 1;
  const describe = (stop: string, day: number) => {
    if (day === 0) return `下午於${stop}登船，傍晚啟航。`;
    if (day === lastDay) return `早晨返抵${stop}，用完早餐後離船。`;
    return stop === '海上巡遊' ? '全日享受船上設施與表演。' : `停靠${stop}，可自由上岸或參加岸上觀光。`;
  };
  return {
    overview: { description, photoUrl: photo('cruise', `${id}-overview`) },
    daily: stops.map((stop, day) => ({
      photoUrl: photo(stop === '海上巡遊' ? 'cruise' : 'city', `${id}-day-${day + 1}`),
      summary: stop,
      breakfast: day === 0 ? '' : '郵輪餐廳',
      lunch: day === 0 || day === lastDay ? '' : '郵輪餐廳',
      dinner: day === lastDay ? '' : day === 1 ? '船長晚宴' : '郵輪餐廳',
      accommodation: day === lastDay ? '' : '郵輪',
      description: describe(stop, day),
    })),
  };
}

/** The app's `DEFAULT_CRUISE_START_DATE`: a search begins so many days ahead, and what it finds opens on that day. */
const FIRST_SAILING = 3;
/** So all have cabins then, on any day, and on phones whose today is Taipei's yesterday or tomorrow. */
const SOON = [FIRST_SAILING - 1, FIRST_SAILING, FIRST_SAILING + 1];

/** Cabins for two; a third and fourth guest sleep in upper beds. */
const cabin = (id: number, name: string, perPerson: number, more: Partial<PackageSketch> = {}): PackageSketch => ({
  id,
  name,
  people: 2,
  price: perPerson * 2,
  extra: {
    maxCount: 2,
    bands: [
      { from: 2, to: 11, fee: Math.round(perPerson * 0.4) },
      { from: 12, to: 19, fee: Math.round(perPerson * 0.6) },
      { from: 20, to: 20, fee: Math.round(perPerson * 0.7) },
    ],
  },
  units: 12,
  advanceDays: FIRST_SAILING - 1,
  ...more,
});

/** Each with its company. */
const SHIPS = [
  { shipId: 31, companyId: 3 },
  { shipId: 32, companyId: 3 },
  { shipId: 41, companyId: 4 },
  { shipId: 51, companyId: 5 },
  { shipId: 52, companyId: 5 },
];

export function createCruises(today: string): ProductSketch[] {
  const weekly = { weekdays: [weekday(addDays(today, FIRST_SAILING))], soon: SOON, daysAhead: 180 };
  return [
    {
      id: 9001,
      type: 9,
      name: '沖繩五日郵輪',
      days: 5,
      cityId: 1,
      port: 'TWKEL',
      routeId: 1,
      companyId: 3,
      shipId: 31,
      deposit: 5000,
      tags: [ONBOARD_CREDIT],
      images: ['極光晨曦號', '那霸港', '露天泳池'].map((desc, index) => ({
        url: photo('cruise', `9001-${index + 1}`),
        desc,
      })),
      journey: journeyTo(9001, '基隆出發，輕鬆暢遊沖繩離島。', ['基隆', '海上巡遊', '那霸', '石垣島', '基隆']),
      contents: [ON_BOARD, DOCUMENTS],
      packages: [
        cabin(90011, '內艙雙人房', 20_000, { departures: weekly }),
        cabin(90012, '海景雙人房', 24_500, { departures: weekly, units: 8, discount: 0.05, memberRate: 0.02 }),
        cabin(90013, '陽台雙人房', 29_000, { departures: weekly, units: 4 }),
      ],
    },
    {
      id: 9002,
      type: 24,
      name: '日韓七日郵輪',
      days: 7,
      cityId: 14,
      port: 'TWKHH',
      routeId: 2,
      companyId: 5,
      shipId: 51,
      deposit: 5000,
      images: [{ url: photo('cruise', 9002), desc: '東方珍珠號' }],
      journey: journeyTo(9002, '一次走訪日本與韓國的港都。', [
        '高雄',
        '海上巡遊',
        '福岡',
        '釜山',
        '長崎',
        '海上巡遊',
        '高雄',
      ]),
      contents: [ON_BOARD, DOCUMENTS],
      packages: [
        {
          id: 90021,
          name: '雙人艙房',
          pricingMethod: 'single',
          departures: weekly,
          advanceDays: FIRST_SAILING - 1,
          modules: [
            {
              id: 1,
              name: '艙房',
              isShowEmpty: false,
              options: [
                { id: 11, name: '內艙' },
                { id: 12, name: '陽台' },
              ],
            },
            { id: 2, name: '飲料套票', isShowEmpty: true, options: [{ id: 21, name: '無酒精暢飲' }] },
          ],
          combinations: [
            inCabin('pearl-inside', [11, null], 52_000),
            inCabin('pearl-inside-drinks', [11, 21], 57_000),
            inCabin('pearl-balcony-drinks', [12, 21], 74_000),
          ],
        },
      ],
    },
    ...Array.from({ length: 21 }, (_, index) => fromTokyo(index, today)),
  ];
}

const inCabin = (id: string, optionIds: (number | null)[], price: number) => ({
  id,
  optionIds,
  units: 6,
  single: { name: '雙人艙房', unitCount: 2, price },
});

function fromTokyo(index: number, today: string): ProductSketch {
  const id = 9101 + index;
  const days = 3 + (index % 4);
  const stops = ['東京', '橫濱', '神戶', '海上巡遊', '福岡', '東京'];
  // The first sails eight times within three months, the others every other week or so.
  const sailings = Array.from({ length: index === 0 ? 8 : 6 }, (_, count) =>
    addDays(today, FIRST_SAILING + count * (10 + (index % 5))),
  );
  const departures = { dates: sailings, soon: SOON, daysAhead: 0 };
  return {
    id,
    type: 9,
    name: `東京出發 ${days} 日郵輪 ${String.fromCodePoint(65 + index)}`,
    days,
    countryId: COUNTRY_ID.JP,
    cityId: 24,
    port: 'JPTYO',
    routeId: 2,
    ...SHIPS[index % 5]!,
    ...(index % 3 === 0 && { deposit: 4000 }),
    ...(index === 2 && { ownCoupon: 'SEA1000' }),
    ...(index === 3 && { isSeaware: true }),
    ...(index % 4 === 0 && { tags: [ONBOARD_CREDIT] }),
    images: ['甲板', '船艙', '餐廳'].slice(0, 1 + (index % 3)).map((desc, picture) => ({
      url: photo('cruise', `${id}-${picture + 1}`),
      desc,
    })),
    ...(index !== 1 && {
      journey: journeyTo(id, '從東京灣啟航，航向日本各地港都。', [...stops.slice(0, days - 1), '東京']),
    }),
    contents: [ON_BOARD],
    packages: [
      cabin(id * 10 + 1, '內艙雙人房', 14_000 + 900 * ((index * 8) % 21), {
        departures,
        ...(index % 5 === 0 && { discount: 0.1 }),
        ...(index % 2 === 0 && { memberRate: 0.03 }),
      }),
      cabin(id * 10 + 2, '陽台雙人房', 22_000 + 900 * ((index * 8) % 21), {
        departures,
        units: 3,
      }),
    ],
  };
}
