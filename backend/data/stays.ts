/*
 * Builds houses with their rooms, plans and calendar, besides the refund policies and extras that
 * plans refer to by id. createStays makes one builder, hands its addStay to several helpers and
 * returns the lists that addStay has filled. A caller gives a sketch of what is special, and the
 * builder lays it over defaults, many of them derived from the id. The helpers use separate ranges
 * of ids, which must not overlap.
 */
import { PARTNER_VENDOR_NAME_HASH } from '../../src/data/rules/partnerNames.ts';
import type { Names } from '../basics.ts';
import { addDays, dayIn } from '../clock.ts';
import type { CalendarDay, PaidItem, Place, Plan, RefundPolicy, Room, Stay } from '../db.ts';
import { distanceKm, type Position } from '../engine/distance.ts';
import { TYPE } from '../engine/items.ts';
import { joinNames, names } from '../locales.ts';
import { COUNTRY_ID, findCountry } from './countries.ts';

/**
 * Flat lists tied together by ids: a room names its stay in stayId, a plan its room in roomId, and
 * a calendar id is the room id, a slash and the date.
 */
interface Houses {
  stays: Stay[];
  rooms: Room[];
  plans: Plan[];
  calendar: CalendarDay[];
}

/**
 * The picked fields have no default in addStay, so a sketch must bring them; the rest is optional
 * and replaces a default where given.
 */
type StaySketch = Pick<Stay, 'id' | 'type' | 'names' | 'cityId'> & Partial<Stay>;
type RoomSketch = Pick<Room, 'id' | 'base'> & Partial<Room> & { plans?: PlanSketch[] };
type PlanSketch = Pick<Plan, 'id'> & Partial<Plan>;

/**
 * Plans store these ids as refundPolicyId. A plan that names none gets STEPS.
 */
export const POLICY = { STEPS: 1, NO_REFUND: 2, FREE_UNTIL_CHECK_IN: 3, NIGHTS: 4, FIXED_AMOUNT: 5 } as const;

/** Every policy ends a day after check-in, when nothing can be cancelled any more. */
export function createRefundPolicies(now: number): RefundPolicy[] {
  const today = dayIn('Asia/Taipei', now);
  const end = { days: -1, time: '00:00' };
  // The rules of each policy run from the earliest deadline to the latest, in days before
  // check-in, and close with end: STEPS has 7, 1 and -1, where -1 is the day after. The dates
  // without refund in NIGHTS lie 60 to 62 days after today in Taipei and so move with now.
  return [
    {
      id: POLICY.STEPS,
      rules: [
        { rate: 1, days: 7, time: '00:00' },
        { rate: 0.5, days: 1, time: '00:00' },
        { rate: 0, ...end },
      ],
      noRefundDates: [],
    },
    { id: POLICY.NO_REFUND, rules: [{ rate: 0, ...end }], noRefundDates: [] },
    {
      id: POLICY.FREE_UNTIL_CHECK_IN,
      rules: [
        { rate: 1, days: 0, time: '00:00' },
        { rate: 0, ...end },
      ],
      noRefundDates: [],
    },
    {
      id: POLICY.NIGHTS,
      rules: [
        { rate: 1, days: 3, time: '18:00' },
        { rate: 0, nights: 1, ...end },
      ],
      noRefundDates: [addDays(today, 60), addDays(today, 61), addDays(today, 62)],
    },
    {
      id: POLICY.FIXED_AMOUNT,
      rules: [
        { rate: 1, days: 14, time: '00:00' },
        { rate: 0, amount: 2000, days: 2, time: '00:00' },
        { rate: 0, ...end },
      ],
      noRefundDates: [],
    },
  ];
}

/**
 * Plans point here through paidItemIds, so an id must not change alone: plan 122 takes 1 and 2,
 * plan 10511 takes 2 and 3. The second item has no image and the third has no description either,
 * so a reader must cope with both being empty.
 */
export function createPaidItems(): PaidItem[] {
  return [
    {
      id: 1,
      names: names('Welcome drink', '迎賓飲料', 'ウェルカムドリンク', '웰컴 드링크'),
      descriptionList: { valueAdds: '<p>A glass for each guest at the bar, 17:00–20:00.</p>' },
      images: ['/cdn/img/drink/1/{size}/wide.svg'],
    },
    {
      id: 2,
      names: names(
        'Late check-out until 14:00',
        '延後退房至 14:00',
        'レイトチェックアウト 14:00',
        '14:00까지 레이트 체크아웃',
      ),
      descriptionList: {
        optionalFees: '<ul><li>TWD 300 for each further hour</li></ul>',
        valueAdds: '<p>Ask for it at the front desk.</p>',
      },
      images: [],
    },
    {
      id: 3,
      names: names('Parking space', '停車位', '駐車スペース', '주차 공간'),
      descriptionList: {},
      images: [],
    },
  ];
}

const STREETS: Record<number, Names> = {
  [COUNTRY_ID.TW]: names('Zhongshan Road', '中山路', '中山路', '중산로'),
  [COUNTRY_ID.JP]: names('Honmachi', '本町', '本町', '혼마치'),
  [COUNTRY_ID.KR]: names('Jungang-ro', '中央路', '中央路', '중앙로'),
};
const MARKET_STREET = names('Market Street', '市場街', 'マーケット通り', '마켓 스트리트');

/** What the first photo shows where it is no hotel: a house by the sea, and a hot spring in the mountains. */
const MOTIFS: Record<number, string> = { 1010: 'villa', 1011: 'bath' };

const INTRODUCTION = names(
  'A quiet house with bright rooms and friendly people. Cafés and markets are a short walk away, and the team is glad to tell you where the neighbours eat.',
  '環境清幽、客房明亮，服務人員親切熱情。咖啡館與市場都在步行範圍內，我們也樂意告訴您在地人喜愛的美食。',
  '静かな環境に明るい客室、スタッフも親切です。カフェや市場までは歩いてすぐ。地元で人気のお店もご案内します。',
  '조용한 환경에 밝은 객실, 친절한 직원이 있는 숙소입니다. 카페와 시장이 모두 걸어서 갈 수 있는 거리에 있으며 현지인이 즐겨 찾는 맛집도 알려 드립니다.',
);

/** A place so many degrees from another. A fixed turn for each step scatters them all around it. */
function placeNear(middle: Position, degrees: number, step: number): Position {
  // The turn of 2.4 radians is about 137.5 degrees, so successive steps land on far sides of the
  // middle. Step 0 turns by nothing: the latitude stays and the whole distance goes into the
  // longitude. Five decimals keep about a metre. Nothing is random, so a step gives the same place
  // again.
  return {
    lat: Number((middle.lat + degrees * Math.sin(step * 2.4)).toFixed(5)),
    lng: Number((middle.lng + degrees * Math.cos(step * 2.4)).toFixed(5)),
  };
}

/**
 * Keeps the lookups over places and the growing lists in one closure. The houses object it returns
 * is the very one that addStay fills, so createStays can add calendar days to it as well.
 */
function createBuilder(places: Place[]) {
  const cities = new Map(places.filter(({ type }) => type === 'city').map((place) => [place.cityId, place]));
  const quarters = places.filter(({ type }) => type === 'area');
  const sights = places.filter(({ type }) => type === 'spot' || type === 'subway');
  const houses: Houses = { stays: [], rooms: [], plans: [], calendar: [] };

  function addStay(sketch: StaySketch, rooms: RoomSketch[]): void {
    const { id, type, cityId } = sketch;
    // The city must be among the places: without it the lookup gives undefined, and reading
    // countryId below throws.
    const city = cities.get(cityId)!;
    // A city without quarters is fine: id % 0 is NaN, which finds nothing in the empty list, and
    // the house is then set around the city's middle.
    const around = quarters.filter((quarter) => quarter.cityId === cityId);
    // A house with a place of its own may stand in none of the quarters.
    const anyArea = sketch.lat === undefined ? around[id % around.length] : undefined;
    // A quarter named by the sketch goes first, then the one chosen by id. With a position but no
    // areaId, area stays undefined, and address and stay both leave the quarter out.
    const area = around.find(({ areaId }) => areaId === sketch.areaId) ?? anyArea;
    const country = findCountry(city.countryId)!;
    // Scattered over about two kilometres.
    const { lat, lng } = { ...placeNear(area ?? city, 0.003 + (id % 11) * 0.0011, id), ...sketch };
    // The search for bundles begins with tonight, also late in the evening.
    const lastBookTime = type === TYPE.RAIL_BUNDLE ? '23:59' : '22:00';
    // {size} has no dollar sign and so stays in the path as it is. The picture is the first of the
    // stay's images and the last of those of its rooms.
    const picture = `/cdn/img/${MOTIFS[id] ?? 'hotel'}/${id}/{size}/house.svg`;

    // The sketch is spread last and replaces whole fields, not parts: stay 1001 gives its own
    // facilities and so loses the defaults for 61 and 62. A company name needs an invoiceType in
    // the sketch; the default of 1 further down leaves it empty. The score runs from 50 to 99, as
    // for 1002: 37074 % 50 = 24, thus 74. Spots are those within 5 km of the house, nearest first.
    houses.stays.push({
      partner: '',
      // Only a receipt names the company.
      host: {
        id: id + 100_000,
        ...(sketch.invoiceType
          ? { ubn: '12345675', businessName: `${sketch.names['zh-tw']}有限公司` }
          : { ubn: '', businessName: '' }),
      },
      countryId: city.countryId,
      ...(area && { areaId: area.areaId! }),
      ...(RAIL_STATIONS[cityId] && { thsr: { stations: [RAIL_STATIONS[cityId]] } }),
      lat,
      lng,
      addresses: addressOf(id, city, area),
      timezone: OWN_CLOCKS[cityId] ?? country.timezone!,
      currency: country.currency ?? 'USD',
      images: [
        { url: picture, desc: sketch.names },
        { url: `/cdn/img/room/${id}/{size}/room.svg`, desc: ROOM },
        { url: `/cdn/img/food/${id}/{size}/breakfast.svg`, desc: BREAKFAST },
      ],
      tags: [],
      campaignTags: [],
      filters: {},
      facilities: {
        1: 'yes',
        2: 'yes',
        3: id % 2 ? 'yes' : 'no',
        6: id % 3 ? 'paid' : 'free',
        ...(sketch.tags?.includes('hot-spring') && ({ 32: 'yes' } as Stay['facilities'])),
        61: 'yes',
        62: 'yes',
      },
      spots: sights
        .map((sight) => ({ placeId: sight.id, km: Number(distanceKm(sight, { lat, lng }).toFixed(4)) }))
        .filter(({ km }) => km <= 5)
        .sort((a, b) => a.km - b.km),
      score: 50 + ((id * 37) % 50),
      instantBooking: true,
      isOffline: false,
      maxScheduleMonths: 12,
      bookToday: { hasBookToday: true, lastBookTime },
      checkInInfo: {
        type: 1,
        checkInTime: { startTime: '15:00:00', endTime: `${lastBookTime}:00` },
        checkOutTime: '11:00:00',
        earlyCheckIn: id % 2 === 0,
        livingWithHost: false,
      },
      houseRule: {
        ageProhibited: 0,
        policy: '',
        deskService: { start: '08:00:00', end: `${lastBookTime}:00` },
        violationFee: { keyLost: null, wifiLost: null, lateCheckOut: null },
      },
      contacts: [
        { type: 'phone', value: `${PHONE_CODES[cityId] ?? country.phone.slice(1)} 2700 ${String(id).slice(-4)}` },
      ],
      invoiceType: 1,
      cardProcessor: 'tappay',
      subsidy: 0,
      descriptions: INTRODUCTION,
      starRating: 0,
      legalId: '',
      showsPosition: true,
      ...sketch,
    });
    for (const room of rooms) addRoom(id, picture, room);
  }

  // Takes plans out of the sketch, so that the room is stored without them, and writes them to
  // their own list with the room's id.
  function addRoom(stayId: number, housePicture: string, { plans, ...sketch }: RoomSketch): void {
    const id = sketch.id;
    houses.rooms.push({
      stayId,
      names: DOUBLE_ROOM,
      type: 2,
      people: 2,
      maxPeople: 2,
      extra: { maxCount: 0, bands: [] },
      weekend: sketch.base,
      cleanFee: 0,
      units: 5,
      facilities: [55, 71, 72, 73, 101, 132],
      images: [
        `/cdn/img/room/${id}/{size}/bed.svg`,
        `/cdn/img/bathroom/${id}/{size}/bath.svg`,
        `/cdn/img/city/${id}/{size}/view.svg`,
        housePicture,
      ],
      ...sketch,
    });
    // A room without plans gets one, numbered from the room: 31 gives plan 311. An empty list
    // would give none, since ?? looks for a missing list and not an empty one.
    for (const plan of plans ?? [{ id: id * 10 + 1 }]) {
      houses.plans.push({
        roomId: id,
        names: ROOM_ONLY,
        foods: [],
        factor: 1,
        discount: 0,
        memberRate: 0.1,
        minStay: 1,
        maxStay: 30,
        advanceDays: 0,
        paidItemIds: [],
        refundPolicyId: POLICY.STEPS,
        isRecommend: false,
        ...plan,
      });
    }
  }

  return { houses, addStay };
}

/**
 * House 1001 has number 1001 % 90 + 1 = 12. English begins with it and goes from street to quarter
 * to city; Korean starts at the city and ends with the number; Chinese and Japanese do the same
 * without spaces and add a sign.
 */
function addressOf(id: number, city: Place, area: Place | undefined): Names {
  const street = STREETS[city.countryId] ?? MARKET_STREET;
  const number = (id % 90) + 1;
  return joinNames((part, locale) => {
    const around = [city, ...(area ? [area] : [])].map((place) => part(place.names));
    if (locale === 'en-us') return [`${number} ${part(street)}`, ...around.reverse()].join(', ');
    if (locale === 'ko-kr') return [...around, part(street), number].join(' ');
    // The country goes before the language: a house in Japan has 番地 in Chinese too.
    const sign = city.countryId === COUNTRY_ID.JP ? '番地' : locale === 'zh-tw' ? '號' : '号';
    return `${around.join('')}${part(street)}${number}${sign}`;
  });
}

/**
 * The builder above reads these names when it is called, not while the module loads, so they may
 * stand below it.
 */
const ROOM = names('Room', '客房', '客室', '객실');
const BREAKFAST = names('Breakfast', '早餐', '朝食', '조식');
const DOUBLE_ROOM = names('Double Room', '標準雙人房', 'ダブルルーム', '더블룸');
const FAMILY_ROOM = names('Family Room', '家庭四人房', 'ファミリールーム', '패밀리룸');
const ROOM_ONLY = names('Room only', '純住宿', '素泊まり', '객실만');
const WITH_BREAKFAST = names('With breakfast', '附早餐', '朝食付き', '조식 포함');
const HALF_BOARD = names('Breakfast and dinner', '一泊二食', '1 泊 2 食付き', '조식 및 석식 포함');
/**
 * This is a label alone. A plan needs refundPolicyId NO_REFUND beside it, or it would get the
 * default STEPS.
 */
const NON_REFUNDABLE = names('Non-refundable', '不可退款', '返金不可', '환불 불가');
const LONG_STAY = names('Three nights or more', '連住三晚優惠', '3 連泊割引', '3박 이상 할인');

/** The first words and the kinds of the houses that differ only in name, place and price. */
const WORDS: Names[] = [
  names('Morning Light', '晨光', '朝の光', '아침 햇살'),
  names('Blue Lantern', '藍燈籠', '青い提灯', '푸른 등불'),
  names('Old Tree', '老樹', '大樹', '고목'),
  names('River Bend', '河灣', '川辺', '강가'),
  names('Paper Crane', '紙鶴', '折鶴', '종이학'),
  names('Quiet Lane', '靜巷', '静かな路地', '고요한 골목'),
  names('Tea Garden', '茶園', '茶園', '차밭'),
  names('Red Brick', '紅磚', '赤レンガ', '붉은 벽돌'),
  names('Cloud Gate', '雲門', '雲の門', '구름문'),
  names('Green Bamboo', '青竹', '青竹', '푸른 대나무'),
  names('Silver Moon', '銀月', '銀の月', '은빛 달'),
];
/**
 * Type and name stand together so that wordType and wordName agree, provided both get the same
 * index.
 */
const KINDS: { type: number; names: Names }[] = [
  { type: 2, names: names('Hotel', '飯店', 'ホテル', '호텔') },
  { type: 3, names: names('Inn', '商旅', 'イン', '인') },
  { type: 1, names: names('Guesthouse', '民宿', 'ゲストハウス', '게스트하우스') },
  { type: 6, names: names('Residence', '公寓式酒店', 'レジデンス', '레지던스') },
];

/**
 * Goes through the eleven words first and then changes the kind, so 44 indexes pass before a name
 * repeats: 0 is Morning Light Hotel, 11 Morning Light Inn, 44 Morning Light Hotel again. A missing
 * before is filtered out, or the name would start with a space.
 */
function wordName(index: number, before?: Names): Names {
  const word = WORDS[index % WORDS.length]!;
  const kind = KINDS[Math.floor(index / WORDS.length) % KINDS.length]!;
  return joinNames((part, locale) =>
    [before && part(before), part(word), part(kind.names)].filter(Boolean).join(locale === 'zh-tw' ? '' : ' '),
  );
}

function wordType(index: number): number {
  return KINDS[Math.floor(index / WORDS.length) % KINDS.length]!.type;
}

/**
 * The three tables below compute their keys from these while the module loads, so CITY has to
 * stand above them. The numbers must be the city ids of the places given to createStays.
 */
const CITY = {
  TAINAN: 4,
  TAICHUNG: 5,
  TAIPEI: 6,
  HUALIEN: 13,
  KAOHSIUNG: 14,
  TOKYO: 24,
  OSAKA: 25,
  SEOUL: 50,
  GYEONGGI: 58,
  BALI: 196,
  HAWAII: 202,
  VANCOUVER: 204,
  LOS_ANGELES: 218,
  SAN_FRANCISCO: 219,
  BRISBANE: 226,
};

/** Of cities whose clocks differ from most of their country's. */
const OWN_CLOCKS: Record<number, string> = {
  [CITY.BALI]: 'Asia/Makassar',
  [CITY.HAWAII]: 'Pacific/Honolulu',
  [CITY.VANCOUVER]: 'America/Vancouver',
  [CITY.LOS_ANGELES]: 'America/Los_Angeles',
  [CITY.SAN_FRANCISCO]: 'America/Los_Angeles',
  [CITY.BRISBANE]: 'Australia/Brisbane',
};

/** The country's calling code and the city's. */
const PHONE_CODES: Record<number, string> = {
  [CITY.TAINAN]: '886 6',
  [CITY.TAICHUNG]: '886 4',
  [CITY.TAIPEI]: '886 2',
  [CITY.HUALIEN]: '886 3',
  [CITY.KAOHSIUNG]: '886 7',
  [CITY.TOKYO]: '81 3',
  [CITY.OSAKA]: '81 6',
  [CITY.SEOUL]: '82 2',
  [CITY.GYEONGGI]: '82 31',
};

/** The cities that the high-speed railway is sold for, each with its station. */
const RAIL_STATIONS: Record<number, number> = {
  [CITY.TAIPEI]: 2,
  [CITY.TAICHUNG]: 7,
  [CITY.TAINAN]: 11,
  [CITY.KAOHSIUNG]: 12,
};

/**
 * The stays between 1001 and 1017 are written out one by one, each with settings of its own; the
 * helpers after them add houses in bulk. Closed dates are counted from today in Taipei and so move
 * with now.
 */
export function createStays(places: Place[], now: number): Houses {
  const { houses, addStay } = createBuilder(places);
  const today = dayIn('Asia/Taipei', now);

  // Brings its own position, spots and hours, so the derived ones are not used. Rooms 11 and 13
  // have no units. Where a room takes extra guests, extra.maxCount is maxPeople less people, in
  // room 12 thus 3 - 2 = 1, and the bands run from 0 to 20 without a gap.
  addStay(
    {
      id: 1001,
      type: 2,
      names: names('Lantern Street Hotel', '燈籠街飯店', 'ランタン通りホテル', '랜턴 스트리트 호텔'),
      cityId: CITY.TAIPEI,
      areaId: 5001,
      lat: 25.0455,
      lng: 121.5262,
      tags: ['family-friendly', 'near-station'],
      campaignTags: ['summer-sale'],
      filters: { parenting_facilities: ['cot'], special_events: ['long-stay'] },
      facilities: { 1: 'yes', 2: 'yes', 3: 'yes', 6: 'paid', 11: 'paid', 31: 'no', 33: 'free' },
      spots: [
        { placeId: 'spot-103', km: 0.3456 },
        { placeId: 'subway-108', km: 0.62 },
        { placeId: 'subway-107', km: 1.1 },
        { placeId: 'spot-102', km: 1.5 },
      ],
      score: 99,
      // Its voucher is for tonight, also late in the evening.
      bookToday: { hasBookToday: true, lastBookTime: '23:59' },
      checkInInfo: {
        type: 1,
        checkInTime: { startTime: '15:00:00', endTime: '18:00:00' },
        checkOutTime: '11:00:00',
        earlyCheckIn: true,
        livingWithHost: false,
      },
      invoiceType: 6,
      starRating: 4,
      legalId: '臺北市旅館 123 號',
      showsPosition: false,
      youtubeVideoId: 'M7lc1UVf-VE',
    },
    [
      {
        id: 11,
        base: 2500,
        people: 1,
        maxPeople: 1,
        units: 0,
        facilities: [55, 71, 72, 73, 102, 132],
        names: names('Single Room', '單人房', 'シングルルーム', '싱글룸'),
        plans: [{ id: 111 }],
      },
      {
        id: 12,
        base: 3000,
        cleanFee: 300,
        maxPeople: 3,
        extra: {
          maxCount: 1,
          bands: [
            { from: 0, to: 5, fee: 0 },
            { from: 6, to: 19, fee: 300 },
            { from: 20, to: 20, fee: 500 },
          ],
        },
        names: names('Double Room & Balcony', '雙人房 & 陽台', 'ダブルルーム & バルコニー', '더블룸 & 발코니'),
        plans: [
          { id: 121, discount: 0.1 },
          {
            id: 122,
            names: HALF_BOARD,
            factor: 1.4,
            discount: 0.1,
            foods: ['breakfast', 'dinner'],
            paidItemIds: [1, 2],
            isRecommend: true,
          },
          { id: 123, names: NON_REFUNDABLE, discount: 0.15, refundPolicyId: POLICY.NO_REFUND },
          { id: 124, names: LONG_STAY, discount: 0.2, minStay: 3 },
        ],
      },
      { id: 13, base: 3200, units: 0, reply: { quota: null }, plans: [{ id: 131 }] },
      {
        id: 14,
        base: 3600,
        people: 4,
        maxPeople: 4,
        type: 9,
        // Some properties send their names escaped already.
        names: names(
          'Family Room &amp; Kitchen',
          '家庭房 &amp; 廚房',
          'ファミリールーム &amp; キッチン',
          '패밀리룸 &amp; 주방',
        ),
        facilities: [55, 71, 72, 73, 132],
        reply: { hasMultiBedTypes: true },
        plans: [{ id: 141, names: WITH_BREAKFAST, foods: ['breakfast'] }],
      },
    ],
  );

  // createReviews looks for this id to add a review with an order number. The room gives no plans,
  // so it gets plan 211.
  addStay(
    {
      id: 1002,
      type: 5,
      names: names('Canal Hostel', '運河青年旅館', '運河ホステル', '운하 호스텔'),
      cityId: CITY.TAINAN,
    },
    [
      {
        id: 21,
        base: 600,
        type: 14,
        people: 1,
        maxPeople: 1,
        units: 2,
        names: names('Bed in mixed dormitory', '混合宿舍床位', '男女混合ドミトリー', '혼성 도미토리 침대'),
        facilities: [71, 103, 133],
      },
    ],
  );
  // The id is tied to createReviews, whose ratings for it average 4.46. No other house uses the
  // NIGHTS policy, so its dates without refund come up here alone.
  addStay(
    {
      id: 1003,
      type: 2,
      names: names('Anping Harbour Resort', '安平港灣度假飯店', '安平ハーバーリゾート', '안핑 하버 리조트'),
      cityId: CITY.TAINAN,
      partner: 'Halcyra',
      starRating: 5,
      facilities: { 1: 'yes', 11: 'paid', 31: 'yes', 33: 'yes', 61: 'yes', 62: 'no' },
    },
    [
      {
        id: 1031,
        base: 4200,
        plans: [
          { id: 10311, refundPolicyId: POLICY.NIGHTS, memberRate: 0.05 },
          {
            id: 10312,
            names: WITH_BREAKFAST,
            factor: 1.15,
            discount: 0.05,
            foods: ['breakfast'],
            refundPolicyId: POLICY.NIGHTS,
            reply: { partnerVendorNameHash: PARTNER_VENDOR_NAME_HASH.Expedia },
          },
        ],
      },
    ],
  );
  addStay(
    {
      id: 1004,
      type: 1,
      names: names('One Room House', '一間民宿', '一室の宿', '한 칸 민박'),
      cityId: CITY.TAINAN,
    },
    [{ id: 31, base: 2200, units: 1 }],
  );
  addStay(
    {
      id: 1005,
      type: 2,
      names: names('Confucius Temple Hotel', '孔廟文旅', '孔子廟ホテル', '공자묘 호텔'),
      cityId: CITY.TAINAN,
      partner: 'RTX',
    },
    [
      {
        id: 1051,
        base: 2800,
        cleanFee: 200,
        plans: [{ id: 10511, paidItemIds: [2, 3], refundPolicyId: POLICY.FIXED_AMOUNT }],
      },
    ],
  );
  // Without rooms here and with a count of 0 in createReviews, this house is the case where both
  // lists are empty.
  addStay(
    {
      id: 1007,
      type: 1,
      names: names('Empty House', '整修中民宿', '改装中の宿', '공사 중인 민박'),
      cityId: CITY.TAINAN,
    },
    [],
  );
  // host is given whole, because an invoiceType alone would make up the id 101008 and a name
  // ending in 有限公司.
  addStay(
    {
      id: 1008,
      type: 2,
      names: names('Asakusa Garden Hotel', '淺草花園飯店', '浅草ガーデンホテル', '아사쿠사 가든 호텔'),
      cityId: CITY.TOKYO,
      partner: 'TL-Lincoln',
      host: { id: 900, ubn: '', businessName: '浅草ガーデン株式会社' },
      invoiceType: 2,
    },
    [
      {
        id: 1081,
        base: 3400,
        people: 2,
        maxPeople: 4,
        extra: {
          maxCount: 2,
          bands: [
            { from: 0, to: 2, fee: 0 },
            { from: 3, to: 5, fee: 0 },
            { from: 6, to: 19, fee: 400 },
            { from: 20, to: 20, fee: 800 },
          ],
        },
        plans: [{ id: 10811, memberRate: 0 }],
      },
    ],
  );
  addStay(
    {
      id: 1009,
      type: 1,
      names: names('Closed Door Guesthouse', '歇業民宿', '休業中ゲストハウス', '휴업 중 게스트하우스'),
      cityId: CITY.TAINAN,
      isOffline: true,
    },
    [{ id: 1091, base: 1800 }],
  );
  addStay(
    {
      id: 1010,
      type: 1,
      names: names('Qixingtan Sea House', '七星潭海景民宿', '七星潭シーハウス', '치싱탄 바다 민박'),
      cityId: CITY.HUALIEN,
      instantBooking: false,
      invoiceType: 2,
      filters: { pets_friendly: ['pets'] },
    },
    [{ id: 1101, base: 2600 }],
  );
  // Day 28 exists in every month, and four days later is past the end of the longest too: January
  // 28 gives February 1. Three days would stay in January.
  const nextMonth = addDays(`${today.slice(0, 7)}-28`, 4).slice(0, 7);
  for (const day of ['10', '11', '12', '20']) houses.calendar.push({ id: `1101/${nextMonth}-${day}`, units: 0 });

  addStay(
    {
      id: 1011,
      type: 4,
      names: names('Mountain Mirror Villa', '山鏡別墅', '山鏡ヴィラ', '산거울 빌라'),
      cityId: CITY.HUALIEN,
      invoiceType: 3,
      hostDiscount: { type: 1, rate: 0.1 },
      facilities: { 1: 'yes', 6: 'free', 31: 'yes', 32: 'yes' },
    },
    [
      {
        id: 1111,
        base: 18000,
        type: 1,
        people: 4,
        maxPeople: 8,
        units: 1,
        cleanFee: 1500,
        extra: {
          maxCount: 4,
          bands: [
            { from: 0, to: 19, fee: 300 },
            { from: 20, to: 20, fee: 500 },
          ],
        },
        names: names('Whole villa', '整棟別墅', '一棟貸切', '빌라 전체'),
      },
    ],
  );
  // checkInInfo and houseRule are replaced whole, so parts that equal a default, such as
  // livingWithHost, have to be written out too.
  addStay(
    {
      id: 1012,
      type: 6,
      names: names('Shinjuku Key Apartments', '新宿鑰匙公寓', '新宿キーアパートメント', '신주쿠 키 아파트'),
      cityId: CITY.TOKYO,
      areaId: 5009,
      checkInInfo: {
        type: 0,
        checkInTime: { startTime: '16:00:00', endTime: '00:00:00' },
        checkOutTime: '10:00:00',
        earlyCheckIn: false,
        livingWithHost: false,
      },
      houseRule: {
        ageProhibited: 6,
        policy: 'Please be quiet after 22:00. 夜 10 時以降はお静かに。晚上十點後請保持安靜。',
        deskService: { start: '', end: '' },
        violationFee: { keyLost: 5000, wifiLost: 8000, lateCheckOut: 2000 },
        specialNotices: { extraHouseManual: true },
      },
      localFee: { amount: 200, currency: 'JPY' },
    },
    [{ id: 1121, base: 3000, plans: [{ id: 11211, minStay: 2, maxStay: 7, memberRate: 0 }] }],
  );
  addStay(
    {
      id: 1013,
      type: 2,
      names: names('Myeongdong Terrace', '明洞露台飯店', '明洞テラス', '명동 테라스'),
      cityId: CITY.SEOUL,
    },
    [
      {
        id: 1131,
        base: 2900,
        plans: [
          { id: 11311 },
          { id: 11312, names: NON_REFUNDABLE, discount: 0.2, advanceDays: 30, refundPolicyId: POLICY.NO_REFUND },
        ],
      },
    ],
  );
  // The areaId is stored as written even if no quarter of the city has it, because the sketch is
  // spread last. Position and address then come from a quarter chosen by id, or from the city.
  addStay(
    {
      id: 1014,
      type: 2,
      names: names('Hwaseong Wall Hotel', '華城牆飯店', '華城ホテル', '화성 성곽 호텔'),
      cityId: CITY.GYEONGGI,
      areaId: 777,
    },
    [{ id: 1141, base: 2100 }],
  );
  addStay(
    {
      id: 1015,
      type: 2,
      names: names('Pier Two Hotel', '駁二碼頭飯店', 'ピアツーホテル', '피어투 호텔'),
      cityId: CITY.KAOHSIUNG,
      cardProcessor: 'braintree',
      subsidy: 1300,
      tags: ['hidden-tag'],
    },
    [{ id: 1151, base: 3100 }],
  );
  addStay(
    {
      id: 1016,
      type: 2,
      names: names('Love River Hotel', '愛河飯店', '愛河ホテル', '아이허 호텔'),
      cityId: CITY.KAOHSIUNG,
      ownCoupon: 'OWN500',
      subsidy: 800,
    },
    [{ id: 1161, base: 2700 }],
  );
  addStay(
    {
      id: 1017,
      type: 3,
      names: names('Always Full Inn', '客滿商旅', '満室イン', '만실 인'),
      cityId: CITY.KAOHSIUNG,
    },
    [{ id: 1171, base: 1500 }],
  );
  // Covers today and the 59 days after it; from day 60 on the room has no entry. The room id is
  // repeated by hand and has to match the house above.
  for (let day = 0; day < 60; day += 1) houses.calendar.push({ id: `1171/${addDays(today, day)}`, units: 0 });

  // These calls set the order of the stays. addElsewhere has to be last, because it counts the
  // stays made so far to see which places have few.
  addRailBundles(addStay);
  addTaipei(addStay);
  addTaichung(addStay);
  addOsaka(addStay);
  addElsewhere(addStay, places, houses.stays);
  return houses;
}

type AddStay = ReturnType<typeof createBuilder>['addStay'];

/**
 * For rooms whose maxPeople is two above people. The same object goes into many rooms, so changing
 * it through one room would show in the rest.
 */
const TWO_MORE = {
  maxCount: 2,
  bands: [
    { from: 0, to: 19, fee: 300 },
    { from: 20, to: 20, fee: 500 },
  ],
};

/** For four, and two more in extra beds: three of seven rail holidays have one of these. */
const ROOMS_FOR_FOUR = [
  { base: 8000, type: 9, names: FAMILY_ROOM },
  { base: 11_000, type: 21, units: 1, names: names('Entire Floor', '包層住宿', 'フロア貸切', '층 전체') },
  { base: 14_000, type: 1, units: 1, names: names('Entire House', '包棟住宿', '一棟貸切', '독채') },
].map((room) => ({ ...room, people: 4, maxPeople: 6 }));

/** Rooms sold together with rail tickets. Each city has all kinds by which the app filters them. */
function addRailBundles(addStay: AddStay): void {
  const bundle = names('Rail & Stay', '高鐵假期', '高速鉄道パック', '고속철 패키지');
  const cities = [CITY.TAICHUNG, CITY.TAIPEI, CITY.KAOHSIUNG];
  for (let index = 0; index < 49; index += 1) {
    // Indexes 0 to 41 go round three cities, and 42 to 48 stay in Tainan. The kinds of room go
    // round by seven, which shares no factor with three, so each of the three cities meets every
    // kind within 21 indexes, and Tainan's seven hold one full round.
    const cityId = index >= 42 ? CITY.TAINAN : cities[index % cities.length]!;
    const id = 1700 + index;
    // For index 0 to 3 the remainder is 3 to 6, past the end of the list, and spreading undefined
    // adds nothing. Index 4 gives 0, and the family room's 8000 replaces the base of 5800, as it
    // is spread last.
    addStay({ id, type: 17, names: wordName(index, bundle), cityId, instantBooking: false }, [
      {
        id: id * 10 + 1,
        base: 5000 + (index % 9) * 200,
        maxPeople: 4,
        extra: TWO_MORE,
        plans: [{ id: id * 100 + 11, names: WITH_BREAKFAST, foods: ['breakfast'], memberRate: 0 }],
        ...ROOMS_FOR_FOUR[(index + 3) % 7],
      },
    ]);
  }
}

/**
 * Makes ids 2001 to 2044, exactly as many as there are word names, so no two of these houses share
 * one.
 */
function addTaipei(addStay: AddStay): void {
  // Three houses in one building, to be shown as one pin.
  const shared: Record<number, number> = { 2010: 2000, 2011: 1500, 2012: 1800 };
  // By Ximending, Taipei 101 and Shilin's night market, outside the quarters of the others.
  const outside: Record<number, Position> = {
    2042: { lat: 25.0397, lng: 121.504 },
    2043: { lat: 25.0361, lng: 121.5622 },
    2044: { lat: 25.0848, lng: 121.5256 },
  };
  for (let index = 1; index <= 44; index += 1) {
    const id = 2000 + index;
    const price = shared[id] ?? 1200 + 100 * index;
    const plan = shared[id] ? { memberRate: 0 } : {};
    // A spiral, in which no two houses come close.
    const inSpiral = placeNear({ lat: 25.044, lng: 121.528 }, 0.0013 * Math.sqrt(index), index);
    // A fixed place outside goes first, then the shared building, then the spiral. By the limits
    // below, the shared building lies neither north nor east, so its three houses have areaId
    // 5001.
    const { lat, lng } = outside[id] ?? (shared[id] ? { lat: 25.0481, lng: 121.5302 } : inSpiral);
    // The new-bnb tag depends on the count in createReviews: index 2 is stay 2002, and 14014 % 9 =
    // 1. Every ninth house keeps that remainder, so a change to the formula there would part tag
    // and count.
    addStay(
      {
        id,
        type: wordType(index - 1),
        names: wordName(index - 1),
        cityId: CITY.TAIPEI,
        lat,
        lng,
        // Zhongshan lies in the north, Da'an in the east.
        ...(!outside[id] && { areaId: lat > 25.0485 ? 5003 : lng > 121.533 ? 5002 : 5001 }),
        tags: [
          // These have a single review.
          ...(index % 9 === 2 ? ['new-bnb'] : []),
          ...(index <= 12 ? ['hot-spring'] : []),
          ...(index % 5 === 0 ? ['near-station'] : []),
        ],
        instantBooking: index % 6 !== 0,
        filters: {
          room_amenities: index % 3 ? [] : ['washing-machine'],
          pets_friendly: index % 7 === 0 ? ['pets'] : [],
        },
      },
      plainRooms(id, price, { ...plan, ...refundOf(index) }),
    );
  }
}

/** Every third house can be cancelled free until the day of arrival. */
const refundOf = (index: number) => (index % 3 ? {} : { refundPolicyId: POLICY.FREE_UNTIL_CHECK_IN });

const FOR_FAMILIES = { tags: ['family-friendly'], filters: { parenting_facilities: ['cot'] } };

/** A room for two and one for a family with breakfast. */
function plainRooms(stayId: number, base: number, plan: Partial<Plan> = {}): RoomSketch[] {
  // plan is spread last into both rooms, so names or foods in it would overwrite the breakfast;
  // the callers pass memberRate and refundPolicyId alone. Stay 2001 gets rooms 20011 and 20012
  // with plans 200111 and 200121.
  return [
    { id: stayId * 10 + 1, base, plans: [{ id: stayId * 100 + 11, ...plan }] },
    {
      id: stayId * 10 + 2,
      base: base + 500,
      type: 9,
      people: 4,
      maxPeople: 6,
      extra: TWO_MORE,
      names: FAMILY_ROOM,
      plans: [{ id: stayId * 100 + 21, names: WITH_BREAKFAST, foods: ['breakfast'], ...plan }],
    },
  ];
}

/**
 * Makes ids 2101 to 2125, the one group whose weekend price differs: 1.2 times the base, rounded,
 * so 1490 becomes 1788. It is set on the sketches, before addRoom would fill in the base.
 */
function addTaichung(addStay: AddStay): void {
  const before = names('Taichung', '台中', '台中', '타이중');
  for (let index = 1; index <= 25; index += 1) {
    const base = 1400 + 90 * index;
    addStay(
      {
        id: 2100 + index,
        type: wordType(index - 1),
        names: wordName(index - 1, before),
        cityId: CITY.TAICHUNG,
        ...(index % 3 === 0 && FOR_FAMILIES),
      },
      plainRooms(2100 + index, base, refundOf(index)).map((room) => ({
        ...room,
        weekend: Math.round(room.base * 1.2),
      })),
    );
  }
}

/**
 * Makes ids 3001 to 4000. Those of addElsewhere follow at once from 4001, so more houses here
 * would run into them.
 */
function addOsaka(addStay: AddStay): void {
  const quarters = [
    { areaId: 5010, names: names('Namba', '難波', '難波', '난바') },
    { areaId: 5011, names: names('Umeda', '梅田', '梅田', '우메다') },
    { areaId: 5012, names: names('Tennoji', '天王寺', '天王寺', '덴노지') },
    { areaId: 5013, names: names('Shinsaibashi', '心齋橋', '心斎橋', '신사이바시') },
  ];
  for (let index = 0; index < 1000; index += 1) {
    const quarter = quarters[index % quarters.length]!;
    const sample = Math.floor(index / quarters.length);
    // Each quarter has so many houses before their names begin again.
    const number = Math.floor(sample / (WORDS.length * KINDS.length)) + 1;
    // Four houses in a row share a sample, one in each quarter. Index 176 has sample 44, where the
    // words begin again, and so number 2: Namba Morning Light Hotel 2.
    const house = wordName(sample, quarter.names);
    // The family tag would replace a mark but meets none: it falls on remainders 16 to 19 by 20,
    // and the marks on 0, 5, 10 and 15. As 421 is prime, 421 houses pass before a price comes
    // again; prices run from 1300 to 5500.
    addStay(
      {
        id: 3001 + index,
        type: wordType(sample),
        names: number === 1 ? house : joinNames((part) => `${part(house)} ${number}`),
        cityId: CITY.OSAKA,
        areaId: quarter.areaId,
        tags: index % 10 === 0 ? ['choice-bnb'] : index % 10 === 5 ? ['new-open'] : [],
        ...(sample % 5 === 4 && FOR_FAMILIES),
        instantBooking: index % 8 !== 0,
      },
      // Prices repeat in other steps than names, quarters and marks do.
      plainRooms(3001 + index, 1300 + ((index * 53) % 421) * 10, refundOf(index)),
    );
  }
}

/** Three more houses for each place of the region browser that has few. */
function addElsewhere(addStay: AddStay, places: Place[], stays: Stay[]): void {
  // filter makes a list of its own before this function adds houses, so the new ones do not change
  // the counts. Rail bundles do not help a place to reach ten.
  const listed = stays.filter(({ type }) => type !== TYPE.RAIL_BUNDLE);
  // A place with an areaId counts the houses of that quarter; one without counts the whole city.
  const hasFew = ({ cityId, areaId }: Place) =>
    listed.filter((stay) => stay.cityId === cityId && (!areaId || stay.areaId === areaId)).length < 10;
  const free = places.filter((place) => place.regionId !== undefined && hasFew(place));
  // A place gives three sites: the first with a position about 300 metres from its middle, the
  // others without, so addStay places them by id. The third place yields sites 6 to 8, with ids
  // 4007 to 4009.
  const sites = free.flatMap((place, index) => {
    const { cityId, areaId } = place;
    const site = { cityId, ...(areaId !== undefined && { areaId }) };
    // The first house stands where a map of the place opens.
    return [{ ...site, ...placeNear(place, 0.003, index) }, site, site];
  });
  for (const [index, site] of sites.entries()) {
    const id = 4001 + index;
    // Neighbours differ in word and kind.
    const sample = index * (WORDS.length + 1);
    // The sample moves word and kind together: index 0 is Morning Light Hotel, index 1 Blue
    // Lantern Inn. Of a place's three houses the first can be cancelled free and the second is for
    // families.
    addStay(
      { id, type: wordType(sample), names: wordName(sample), ...site, ...(index % 3 === 1 && FOR_FAMILIES) },
      plainRooms(id, 1600 + (index % 13) * 150, refundOf(index)),
    );
  }
}
