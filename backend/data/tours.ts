import { addDays } from '../clock.ts';
import type { Flight, Journey, ProductTag } from '../db.ts';
import { COUNTRY_ID } from './countries.ts';
import { type PackageSketch, type ProductSketch, photo } from './productSketch.ts';
import { POLICY } from './stays.ts';

const GUARANTEE = { NONE: 0, SURE: 1, NEARLY_SURE: 2, OPEN: 3 };

const TAGS: ProductTag[] = [
  { id: 1, name: '無購物站', type: 1, description: '全程不進購物站' },
  { id: 2, name: '含小費', type: 1, description: '團費已含領隊與司機小費' },
  { id: 3, name: '四星飯店', type: 1, description: '全程入住四星級飯店或同級' },
  { id: 4, name: '早鳥優惠', type: 2, description: '出發前 60 天報名，每人再享優惠。' },
];

const flight = (
  status: number,
  day: number,
  flightNumber: string,
  [from, leavesAt]: [string, string],
  [to, arrivesAt]: [string, string],
): Flight => ({ airline: '星宇航空', flightNumber, status, day, from, leavesAt, to, arrivesAt });

/** A day for each of the places, there and back. */
function journeyTo(id: number, description: string, places: string[]): Journey {
  return {
    overview: { description, photoUrl: photo('tour', `${id}-overview`) },
    daily: places.map((place, index) => ({
      photoUrl: photo(index % 2 ? 'nature' : 'tour', `${id}-day-${index + 1}`),
      summary: place,
      breakfast: index === 0 ? '' : '飯店早餐',
      lunch: '當地料理',
      dinner: index === places.length - 1 ? '' : '飯店晚餐',
      accommodation: index === places.length - 1 ? '' : '四星級飯店或同級',
      description: `專車前往${place.replaceAll(' → ', '與')}，由領隊沿途解說，並安排充裕的自由活動時間。`,
    })),
  };
}

const FEES = {
  title: '費用說明',
  content:
    '<table><tr><th>項目</th><th>說明</th></tr><tr><td>費用包含</td><td>交通、住宿、行程所列餐食與門票、旅行業責任保險。</td></tr>' +
    '<tr><td>費用不含</td><td>個人開銷與單人房差價。</td></tr></table>',
  isShowInNavBar: true,
};

const PACKING = {
  title: '行前準備',
  content: '<p>護照自回程日起須有六個月以上效期。建議攜帶輕便雨具與好走的鞋。</p>',
  isShowInNavBar: false,
};

export function createTours(today: string): ProductSketch[] {
  return [
    {
      id: 7001,
      type: 11,
      name: '大阪京都五日',
      days: 5,
      cityId: 25,
      countryId: COUNTRY_ID.JP,
      regionId: 11,
      poiIds: [111, 112],
      departure: 'TPE',
      deposit: 5000,
      isSelected: true,
      summary: ['全程入住市區四星級飯店', '團費已含簽證與稅金', '最多 25 人成團'],
      tags: TAGS,
      images: ['大阪城', '清水寺', '道頓堀', '嵐山'].map((desc, index) => ({
        url: photo('tour', `7001-${index + 1}`),
        desc,
      })),
      highlights: [
        { content: '<h3>清水寺夜訪</h3><p>避開人潮，在夜間點燈時走進清水舞台。</p>', photos: ['清水舞台', '音羽瀑布'] },
        { content: '<h3>嵐山小火車</h3><p>沿保津川穿越峽谷，四季皆美。</p>', photos: ['小火車'] },
        { content: '<p>全程入住市區飯店，晚上逛街最方便。</p>', photos: [] },
      ],
      journey: journeyTo(7001, '五天走遍關西經典，每天只換一個城市，步調從容。', [
        '台北 → 大阪',
        '大阪城 → 道頓堀',
        '京都清水寺 → 祇園',
        '嵐山 → 金閣寺',
        '臨空城 → 台北',
      ]),
      contents: [FEES, PACKING],
      packages: [
        osakaTour(71, '早去晚回', [8, 22], { price: 32_900, guarantee: GUARANTEE.SURE }),
        osakaTour(72, '月中出發', [15], { price: 29_900, guarantee: GUARANTEE.NEARLY_SURE }),
        osakaTour(73, '轉機經沖繩', [26], { price: 26_900, guarantee: GUARANTEE.OPEN }),
      ],
      soldOut: [[72, nextDayOfMonth(addDays(today, 4), 15)]],
    },
    {
      id: 7002,
      type: 11,
      name: '環島五日',
      days: 5,
      tags: TAGS.slice(0, 1),
      images: [{ url: photo('nature', 7002), desc: '清水斷崖' }],
      journey: journeyTo(7002, '順時針環島一圈，山海一次看。', ['宜蘭', '花蓮', '台東', '墾丁', '高雄']),
      contents: [FEES],
      packages: [
        {
          id: 70021,
          name: '每週六出發',
          price: 15_800,
          units: 30,
          departures: { weekdays: [6], daysAhead: 120, guarantee: GUARANTEE.NONE },
          advanceDays: 3,
        },
      ],
    },
    ...Array.from({ length: 21 }, (_, index) => seoulTour(index)),
  ];
}

function osakaTour(
  id: number,
  name: string,
  monthDays: number[],
  { price, guarantee }: { price: number; guarantee: number },
): PackageSketch {
  return {
    id,
    name,
    price,
    discount: 0.05,
    memberRate: 0.02,
    units: 25,
    departures: { monthDays, daysAhead: 400, guarantee, flights: id === 73 ? VIA_OKINAWA : DIRECT },
    refundPolicyId: POLICY.STEPS,
    advanceDays: 3,
  };
}

const DIRECT = [
  flight(1, 0, 'JX820', ['台北桃園', '08:30'], ['大阪關西', '12:10']),
  flight(3, 4, 'JX823', ['大阪關西', '18:20'], ['台北桃園', '20:25']),
];
const VIA_OKINAWA = [
  flight(1, 0, 'JX870', ['台北桃園', '07:50'], ['沖繩那霸', '10:20']),
  flight(2, 0, 'JX310', ['沖繩那霸', '12:30'], ['大阪關西', '14:35']),
  flight(3, 4, 'JX823', ['大阪關西', '18:20'], ['台北桃園', '20:25']),
];

function seoulTour(index: number): ProductSketch {
  const id = 7101 + index;
  const days = 4 + (index % 3);
  // Every third runs once a month, the others every week.
  const rule = index % 3 === 2 ? { monthDays: [10 + (index % 9)] } : { weekdays: [index % 7] };
  return {
    id,
    type: 11,
    name: `首爾賞楓 ${days} 日 ${String.fromCodePoint(65 + index)} 團`,
    days,
    cityId: 50,
    countryId: COUNTRY_ID.KR,
    regionId: 21,
    poiIds: [211],
    departure: 'TPE',
    deposit: 3000,
    isSelected: index % 8 === 0,
    tags: TAGS.filter((tag) => (index + tag.id) % 2 === 0),
    images: [{ url: photo('tour', id), desc: '景福宮' }],
    journey: journeyTo(
      id,
      '走訪首爾宮殿與近郊楓紅。',
      ['景福宮', '南怡島', '明洞', '仁川', '江陵', '水原'].slice(0, days),
    ),
    contents: [FEES],
    packages: [
      {
        id: id * 10 + 1,
        name: '標準團',
        price: 16_900 + 700 * ((index * 5) % 21),
        discount: index % 4 === 0 ? 0.1 : 0,
        memberRate: index % 2 === 0 ? 0.02 : 0,
        units: 30,
        departures: { ...rule, daysAhead: 200, guarantee: index % 4, flights: seoulFlights(days) },
        advanceDays: 3,
      },
    ],
  };
}

const seoulFlights = (days: number) => [
  flight(0, 0, 'JX800', ['台北桃園', '09:10'], ['首爾仁川', '12:40']),
  flight(0, days - 1, 'JX801', ['首爾仁川', '14:00'], ['台北桃園', '15:55']),
];

function nextDayOfMonth(from: string, dayOfMonth: number): string {
  return Array.from({ length: 31 }, (_, count) => addDays(from, count)).find(
    (day) => Number(day.slice(8)) === dayOfMonth,
  )!;
}
