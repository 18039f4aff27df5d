/*
 * Builds the sample group tours as product sketches, with their packages, departures, flights and
 * daily programmes. `createTours` writes two of them out, passes the weekly and ski tables through
 * `weeklyTour` and lets `seoulTour` compute 21 more from an index. All of them get their programme
 * from `journeyTo`, which reads the route texts. Days are mostly given as rules; only the ski
 * dates and one sold-out day are worked out from `today`. Some constants stand below the functions
 * that use them, so `createTours` can be called only once the module has loaded.
 */
import { addDays, weekday } from '../clock.ts';
import type { Flight, Journey, Package, ProductTag } from '../db.ts';
import { COUNTRIES, COUNTRY_ID } from './countries.ts';
import { type PackageSketch, type ProductSketch, photo } from './productSketch.ts';
import { POLICY } from './stays.ts';

/**
 * The values are also positions in the list in `seatsOf`, so SURE gives 9 seats and NEARLY_SURE
 * gives 14. A new value needs an entry there, and `seoulTour` counts on the values being 0 to 3,
 * as it uses `index % 4`.
 */
const GUARANTEE = { NONE: 0, SURE: 1, NEARLY_SURE: 2, OPEN: 3 };

/** The surer a group is to leave, the fewer of its 25 seats are left. */
const seatsOf = (guarantee: number) => ({ groupSize: 25, units: [21, 9, 14, 21][guarantee]! });

/**
 * Position and id both matter here: `createTours` and `weeklyTour` cut pieces out by position,
 * `slice(1, 3)` giving ids 2 and 3, while `seoulTour` picks by whether the id is odd or even.
 */
const TAGS: ProductTag[] = [
  { id: 1, name: '無購物站', type: 1, description: '全程不進購物站' },
  { id: 2, name: '含小費', type: 1, description: '團費已含領隊與司機小費' },
  { id: 3, name: '四星飯店', type: 1, description: '全程入住四星級飯店或同級' },
  {
    id: 4,
    name: '可先付訂金',
    type: 2,
    description: '出發 31 天前報名，可先付訂金，尾款於出發 30 天前付清。',
  },
];

/**
 * Keyed by the first two characters of a flight number. Add the prefix here before using it in
 * `flight`, whose `!` checks nothing at run time.
 */
const AIRLINES: Record<string, string> = { CI: '中華航空', JX: '星宇航空' };

/**
 * `day` is the day of take-off, counted from 0. CI064 leaves on day 6 at 20:40 and lands at 15:40
 * on day 7, which only the earlier arrival time hints at.
 */
const flight = (
  status: number,
  day: number,
  flightNumber: string,
  [from, leavesAt]: [string, string],
  [to, arrivesAt]: [string, string],
): Flight => ({
  airline: AIRLINES[flightNumber.slice(0, 2)]!,
  flightNumber,
  status,
  day,
  from,
  leavesAt,
  to,
  arrivesAt,
});

/**
 * Route texts name this city even for tours that begin elsewhere: `journeyTo` finds it by this
 * exact text, leaves it out of the sights and swaps in the real home.
 */
const HOME = '台北';
/**
 * Written as a stop, it marks a night on board: as the last stop it replaces dinner and hotel, as
 * the first it replaces breakfast.
 */
const PLANE = '機上';

/** A day for each of the places, there and back; `home` then takes the place of `HOME`. */
function journeyTo(id: number, description: string, places: string[], motif = 'tour', home = HOME): Journey {
  return {
    overview: { description, photoUrl: photo(motif, `${id}-overview`) },
    daily: places.map((place, index) => {
      // The arrow must have a space on both sides, or the whole text counts as a single stop.
      const stops = place.split(' → ');
      // Compared with `HOME` before `home` is put in. For the tour from 台中, '台北 → 東京' leaves only
      // 東京 as a sight, while the summary reads '台中 → 東京'.
      const sights = stops.filter((stop) => stop !== HOME && stop !== PLANE);
      const isLast = index === places.length - 1;
      // The last day is tested first, as nobody stays that night. '台北 → 機上' on day one gives 機上
      // for dinner and bed; '機上 → 台北' at the end gives two empty texts.
      const night = (hotel: string) => (isLast ? '' : stops.at(-1) === PLANE ? PLANE : hotel);
      // Every second day shows nature instead of the motif, except for city tours. A day without
      // sights has no lunch and gets the airport text: meeting there in the evening, or arriving
      // if it is the last day.
      return {
        photoUrl: photo(index % 2 && motif !== 'city' ? 'nature' : motif, `${id}-day-${index + 1}`),
        summary: place.replace(HOME, home),
        breakfast: index === 0 ? '' : stops[0] === PLANE ? PLANE : '飯店早餐',
        lunch: sights.length > 0 ? '當地料理' : '',
        dinner: night('飯店晚餐'),
        accommodation: night('四星級飯店或同級'),
        description:
          sights.length > 0
            ? `走訪${sights.join('與')}，由領隊沿途解說，並安排充裕的自由活動時間。`
            : `${isLast ? '抵達' : '晚間集合於'}桃園機場。`,
      };
    }),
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

/**
 * `today` has to be YYYY-MM-DD, since month and day are cut out by position.
 */
export function createTours(today: string): ProductSketch[] {
  // Package 72 leaves on the 15th, and its first 15th at least four days away is sold out. With
  // today 2026-03-12 the search starts on the 16th and gives 2026-04-15. A weekly tour's weekday
  // is its id modulo 7, so 7011 leaves on weekday 4, and a new id moves its departures. The 400
  // days for skiing span more than a year, so there are Saturdays from December to March whatever
  // `today` is.
  return [
    {
      id: 7001,
      type: 11,
      name: '大阪京都五日',
      days: 5,
      cityId: 25,
      countryId: COUNTRY_ID.JP,
      regionId: 11,
      poiIds: [111, 112, 113],
      departure: 'TPE',
      deposit: 5000,
      isSelected: true,
      summary: ['全程入住市區四星級飯店', '團費已含簽證與稅金', '每團最多 25 人'],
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
        '神戶港 → 台北',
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
          ...seatsOf(GUARANTEE.NONE),
          departures: { weekdays: [6], daysAhead: 120, guarantee: GUARANTEE.NONE },
          advanceDays: 3,
        },
      ],
    },
    ...WEEKLY_TOURS.map((tour) => weeklyTour(tour, { weekdays: [tour.id % 7], daysAhead: 200 })),
    // Only while there is snow.
    weeklyTour(SKI_TOUR, {
      dates: Array.from({ length: 400 }, (_, count) => addDays(today, count)).filter(
        (day) => weekday(day) === 6 && ['12', '01', '02', '03'].includes(day.slice(5, 7)),
      ),
      daysAhead: 0,
    }),
    ...Array.from({ length: 21 }, (_, index) => seoulTour(index)),
  ];
}

interface WeeklyTour extends Partial<ProductSketch> {
  /**
   * Also gives the weekday, the names of the pictures and the package's id, which is ten times
   * this plus 1.
   */
  id: number;
  name: string;
  price: number;
  /**
   * The country is a code that must be in `COUNTRIES`; the other fields go into the product
   * unchanged.
   */
  goesTo: { country: string } & Pick<ProductSketch, 'cityId' | 'regionId' | 'poiIds'>;
  flights: Flight[];
  /**
   * One text for each day, so its length is the length of the tour.
   */
  places: string[];
  /** The city where it begins and ends, if that isn't `HOME`. */
  home?: string;
  /** What its pictures show. */
  motif?: string;
}

/**
 * Spread into the tours from other airports, which replace the flights but keep price, places and
 * destination. The one from 松山 sets no `home`, as that airport is in 台北 too.
 */
const TO_TOKYO: WeeklyTour = {
  id: 7011,
  name: '東京箱根五日',
  price: 33_900,
  goesTo: { country: 'JP', cityId: 24, regionId: 12, poiIds: [121, 122] },
  flights: [
    flight(1, 0, 'JX802', ['台北桃園', '08:05'], ['東京成田', '12:25']),
    flight(3, 4, 'JX803', ['東京成田', '15:30'], ['台北桃園', '18:25']),
  ],
  places: ['台北 → 東京', '淺草 → 晴空塔', '蘆之湖 → 箱根', '鎌倉 → 橫濱', '築地 → 台北'],
};

/**
 * Shared by two tours of five days; the flight home on day 4 fits no other length.
 */
const TO_SAPPORO = [
  flight(1, 0, 'JX850', ['台北桃園', '08:00'], ['札幌新千歲', '12:40']),
  flight(3, 4, 'JX851', ['札幌新千歲', '15:50'], ['台北桃園', '19:20']),
];

/** The regions that no other tour goes to. All times are those of the airport. */
const WEEKLY_TOURS: WeeklyTour[] = [
  TO_TOKYO,
  // A search for tours offers these airports, too.
  {
    ...TO_TOKYO,
    id: 7017,
    name: '東京箱根五日（松山出發）',
    departure: 'TSA',
    flights: [
      flight(1, 0, 'CI220', ['台北松山', '09:00'], ['東京羽田', '13:00']),
      flight(3, 4, 'CI221', ['東京羽田', '16:20'], ['台北松山', '19:10']),
    ],
  },
  {
    ...TO_TOKYO,
    id: 7018,
    name: '東京箱根五日（台中出發）',
    departure: 'RMQ',
    home: '台中',
    flights: [
      flight(1, 0, 'JX308', ['台中清泉崗', '07:30'], ['東京成田', '12:00']),
      flight(3, 4, 'JX309', ['東京成田', '16:30'], ['台中清泉崗', '19:40']),
    ],
  },
  {
    ...TO_TOKYO,
    id: 7019,
    name: '東京箱根五日（高雄出發）',
    departure: 'KHH',
    home: '高雄',
    flights: [
      flight(1, 0, 'CI102', ['高雄小港', '07:00'], ['東京成田', '11:35']),
      flight(3, 4, 'CI103', ['東京成田', '16:20'], ['高雄小港', '19:30']),
    ],
  },
  {
    id: 7012,
    name: '札幌函館五日',
    price: 38_900,
    goesTo: { country: 'JP', cityId: 31, regionId: 13, poiIds: [131, 132] },
    flights: TO_SAPPORO,
    places: ['台北 → 登別', '洞爺湖 → 函館', '函館朝市 → 五稜郭', '小樽運河 → 札幌', '二條市場 → 台北'],
  },
  {
    id: 7013,
    name: '釜山四日',
    motif: 'city',
    price: 17_900,
    goesTo: { country: 'KR', cityId: 51, regionId: 22, poiIds: [221] },
    flights: [
      flight(1, 0, 'CI186', ['台北桃園', '08:10'], ['釜山金海', '11:30']),
      flight(3, 3, 'CI189', ['釜山金海', '17:30'], ['台北桃園', '19:05']),
    ],
    places: ['台北 → 海雲台', '甘川文化村 → 松島纜車', '慶州', '札嘎其市場 → 台北'],
  },
  {
    id: 7014,
    name: '峴港會安五日',
    motif: 'city',
    price: 22_900,
    goesTo: { country: 'VN', cityId: 194, regionId: 31, poiIds: [311, 312] },
    flights: [
      flight(1, 0, 'JX701', ['台北桃園', '10:30'], ['峴港', '12:30']),
      flight(3, 4, 'JX702', ['峴港', '13:30'], ['台北桃園', '17:20']),
    ],
    places: ['台北 → 峴港', '巴拿山', '會安古鎮', '美山聖地 → 美溪沙灘', '韓市場 → 台北'],
  },
  {
    id: 7015,
    name: '中歐八日',
    motif: 'city',
    price: 79_900,
    goesTo: { country: 'CZ', cityId: 216, regionId: 9, poiIds: [411, 412] },
    flights: [
      flight(1, 0, 'CI067', ['台北桃園', '23:30'], ['布拉格', '06:40']),
      flight(3, 6, 'CI064', ['維也納', '20:40'], ['台北桃園', '15:40']),
    ],
    places: [
      '台北 → 機上',
      '機上 → 布拉格',
      '布拉格城堡 → 查理大橋',
      '庫倫洛夫',
      '維也納',
      '熊布朗宮',
      '中央市場 → 機上',
      '機上 → 台北',
    ],
  },
];

/**
 * Kept out of `WEEKLY_TOURS`, because it leaves on listed dates and not on a weekday taken from
 * its id.
 */
const SKI_TOUR: WeeklyTour = {
  id: 7016,
  name: '北海道滑雪五日',
  motif: 'ski',
  price: 45_900,
  goesTo: { country: 'JP', cityId: 31, regionId: 13, poiIds: [131] },
  flights: TO_SAPPORO,
  places: ['台北 → 札幌', '手稻滑雪場', '札幌國際滑雪場', '手稻滑雪場', '小樽運河 → 台北'],
  summary: ['三日中文教練課程', '含雪板、雪靴與安全帽', '含三日纜車券'],
  highlights: [
    { content: '<h3>中文教練</h3><p>三天都有中文教練，依程度分班，初學與進階各自練習。</p>', photos: [] },
    { content: '<h3>雪具與纜車券</h3><p>團費已含三日纜車券，以及雪板、雪靴、雪杖與安全帽。</p>', photos: [] },
  ],
};

/**
 * Takes out what a product has no field for, or what needs converting; the rest stays in `tour`. A
 * missing `home` is passed on as undefined, which makes `journeyTo` fall back to `HOME`.
 */
function weeklyTour(
  { price, goesTo: { country, ...destination }, flights, places, home, motif = 'nature', ...tour }: WeeklyTour,
  departures: Package['departures'],
): ProductSketch {
  const { id, name } = tour;
  // The order counts: `tour` is spread after the defaults, so its `departure` 'KHH' wins over
  // 'TPE', and `packages` comes last, so a tour can't bring its own.
  return {
    type: 11,
    days: places.length,
    countryId: COUNTRIES.find(({ code }) => code === country)!.id,
    departure: 'TPE',
    deposit: 5000,
    tags: TAGS.slice(1, 3),
    images: [{ url: photo(motif, id), desc: name }],
    journey: journeyTo(id, `${name}，步調從容，當地專車接送。`, places, motif, home),
    contents: [FEES, PACKING],
    ...destination,
    ...tour,
    packages: [
      {
        id: id * 10 + 1,
        name: '每週出發',
        price,
        ...seatsOf(GUARANTEE.SURE),
        departures: { ...departures, guarantee: GUARANTEE.SURE, flights },
        advanceDays: 3,
      },
    ],
  };
}

function osakaTour(
  id: number,
  name: string,
  monthDays: number[],
  { price, guarantee }: { price: number; guarantee: number },
): PackageSketch {
  // The flights hang on the id: 73 goes by way of Okinawa, any other id flies direct.
  return {
    id,
    name,
    price,
    discount: 0.05,
    memberRate: 0.02,
    ...seatsOf(guarantee),
    departures: { monthDays, daysAhead: 400, guarantee, flights: id === 73 ? VIA_OKINAWA : DIRECT },
    refundPolicyId: POLICY.STEPS,
    advanceDays: 3,
  };
}

const DIRECT = [
  flight(1, 0, 'JX820', ['台北桃園', '08:30'], ['大阪關西', '12:10']),
  flight(3, 4, 'JX823', ['大阪關西', '18:20'], ['台北桃園', '20:25']),
];
/**
 * Two flights on day 0, the second going on from Okinawa; the flight home is the direct tour's.
 */
const VIA_OKINAWA = [
  flight(1, 0, 'JX870', ['台北桃園', '07:50'], ['沖繩那霸', '10:20']),
  flight(2, 0, 'JX310', ['沖繩那霸', '12:30'], ['大阪關西', '14:35']),
  flight(3, 4, 'JX823', ['大阪關西', '18:20'], ['台北桃園', '20:25']),
];

/**
 * Every difference comes from `index`, so the tours are the same on each start.
 */
function seoulTour(index: number): ProductSketch {
  const id = 7101 + index;
  // Gives 4, 5 or 6 days. The list of places below has six entries, so a longer tour would run out
  // of them.
  const days = 4 + (index % 3);
  // Every third runs once a month, the others every week.
  const rule = index % 3 === 2 ? { monthDays: [10 + (index % 9)] } : { weekdays: [index % 7] };
  // Since 5 and 21 share no factor, the 21 prices all differ and don't follow the ids: index 1
  // costs 20,400, index 5 costs 19,700. The names run from A to U. Monthly tours always have 6
  // days and leave on the 12th, 15th or 18th.
  return {
    id,
    type: 11,
    name: `首爾近郊 ${days} 日 ${String.fromCodePoint(65 + index)} 團`,
    days,
    cityId: 50,
    countryId: COUNTRY_ID.KR,
    regionId: 21,
    poiIds: [211, 212],
    departure: 'TPE',
    deposit: 3000,
    isSelected: index % 8 === 0,
    tags: TAGS.filter((tag) => (index + tag.id) % 2 === 0),
    images: [{ url: photo('tour', id), desc: '景福宮' }],
    journey: journeyTo(
      id,
      '走訪首爾宮殿與近郊小鎮。',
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
        ...seatsOf(index % 4),
        departures: { ...rule, daysAhead: 200, guarantee: index % 4, flights: seoulFlights(days) },
        advanceDays: 3,
      },
    ],
  };
}

/**
 * The flight home is on the last day, `days - 1` when counting from 0.
 */
const seoulFlights = (days: number) => [
  flight(0, 0, 'JX800', ['台北桃園', '09:10'], ['首爾仁川', '12:40']),
  flight(0, days - 1, 'JX801', ['首爾仁川', '14:00'], ['台北桃園', '15:55']),
];

/**
 * Counts `from` itself. Any 31 days in a row contain each day number up to 28; above that it can
 * find nothing, as with 30 from 2026-01-31, and the result is undefined despite the type.
 */
function nextDayOfMonth(from: string, dayOfMonth: number): string {
  return Array.from({ length: 31 }, (_, count) => addDays(from, count)).find(
    (day) => Number(day.slice(8)) === dayOfMonth,
  )!;
}
