/*
 * Builds the sample activities, such as tickets, tours, a transfer, eSIMs and courses, as product
 * sketches. Names and prices are fixed, while sold-out days are counted from the day handed in, so
 * they lie just ahead of it whenever the data is made. Packages come in two shapes: some carry a
 * price of their own, others list combinations that are priced one by one. Helpers fill in the
 * repetitive parts, numbering the photos and deriving price rows by age from two amounts. Text
 * blocks that several products need are shared between them and not copied.
 */
import { addDays } from '../clock.ts';
import type { Stay } from '../db.ts';
import { COUNTRY_ID } from './countries.ts';
import { EVERY_DAY, EXTRA, type PackageSketch, type ProductSketch, photo } from './productSketch.ts';
import { POLICY } from './stays.ts';

/**
 * The same object sits in seven of the products, so a change made in place through one of them
 * would show in all the others. A product that needs other wording should get a block of its own.
 * The order within a product's contents is the order written there, and this block comes before
 * CONTACT wherever both are used.
 */
const NOTICE = {
  title: '注意事項',
  content:
    '<ul><li>請於集合時間前 15 分鐘抵達，逾時不候。</li><li>遇天候不佳時，主辦單位將於前一日晚間 8 點前通知改期或全額退款。</li>' +
    '<li>未滿 12 歲的孩童須由家長陪同參加。</li></ul>',
  isShowInNavBar: true,
};

/**
 * Shared by reference like NOTICE, here by products 5001, 5002 and 5004. For the transfer, 5004,
 * it is the only content block. Its flag for the navigation bar is off, while the one in NOTICE is
 * on.
 */
const CONTACT = {
  title: '聯絡店家',
  content: '<p>出發前，店家會以電話或電子郵件與您確認。</p>',
  isShowInNavBar: false,
};

/**
 * Photo names are made from the product id and the caption's place, counted from 1: gallery(5002,
 * 'nature', ...) with three captions asks for "5002-1", "5002-2" and "5002-3". A caption put in
 * the middle therefore shifts the names of all later photos, while one added at the end leaves the
 * others alone. Without captions the result is an empty list. Product 5023 adds a picture with
 * another motif by hand, because one call takes a single motif for all its captions.
 */
const gallery = (id: number, motif: string, ...captions: string[]) =>
  captions.map((desc, index) => ({ url: photo(motif, `${id}-${index + 1}`), desc }));

/** Nobody under three may join; older children pay less. */
const UP_TO_THREE_MORE = {
  maxCount: 3,
  bands: [
    { from: 3, to: 11, fee: 1800 },
    { from: 12, to: 19, fee: 2400 },
    { from: 20, to: 20, fee: 3000 },
  ],
};

/**
 * Each call returns a new list, but the constants of this module inside it are the same objects
 * every time. CUSTOMER_FIELDS is a const declared below, so this must not be called before the
 * module has finished loading, whereas the function `tickets` can be used from anywhere in it.
 * Package ids continue the product's id, as 50011 does for 5001, and its plans continue that again
 * with 500112. The packages of 5003 get 50031 to 50036 from their place in the list, so a new name
 * belongs at the end and needs a price at the same index.
 */
export function createActivities(today: string): ProductSketch[] {
  // Expects `today` as "YYYY-MM-DD" and gives the same form back. Month ends are carried over: on
  // the 31st of January, day(1) is the 1st of February and day(2) the 2nd.
  const day = (count: number) => addDays(today, count);
  // Where a package has modules, the optionIds of a combination follow their order, one place for
  // each module. In package 50221, [11, 21] is the 9:00 departure with the first lunch, and [11,
  // null] is the same departure without lunch; null stands only in the place of the module whose
  // isShowEmpty is true. Pairs that are not listed, such as [12, 21], have no price or units. A
  // soldOut entry names either a package by its number, as with 50012, or a combination by its
  // text id, as with "surf-noon", so renaming one means changing both places.
  return [
    {
      id: 5001,
      type: 15,
      name: '海洋樂園門票',
      cityId: 13,
      images: gallery(5001, 'ticket', '摩天輪', '海豚劇場', '探險島', '水樂園'),
      contents: [
        {
          title: '園區介紹',
          content:
            '<p>八大主題園區一次玩透，從刺激的海盜船到適合幼兒的旋轉木馬，全家大小都能找到喜歡的設施。</p>' +
            '<p>海豚劇場每日兩場，建議提早 30 分鐘入座。夏季限定的水樂園佔地一萬平方公尺，設有漂漂河、造浪池與親子戲水區。</p>' +
            '<h3>營業時間</h3><p>平日 09:30–17:00，假日 09:00–17:30。</p>' +
            '<h3>交通方式</h3><p>自花蓮車站轉乘接駁車約 30 分鐘，每小時一班。</p>' +
            '<img src="/cdn/img/ticket/5001-map/750xauto/map.svg" alt="園區地圖">',
          isShowInNavBar: true,
        },
        NOTICE,
        CONTACT,
      ],
      packages: [
        {
          id: 50011,
          name: '一日券',
          price: 890,
          weekendPrice: 990,
          memberRate: 0.05,
          units: 200,
          plans: [
            { id: 500112, name: '含午餐', factor: 1.3, paidItemIds: [EXTRA.LUNCH] },
            { id: 500113, name: '不可退款', factor: 0.85, refundPolicyId: POLICY.NO_REFUND },
          ],
        },
        { id: 50012, name: '星光票（16:00 後入園）', price: 520, discount: 0.1, units: 4 },
        { id: 50013, name: '雙人套票', price: 1700, discount: 0.08, memberRate: 0.05 },
      ],
      soldOut: [
        [50012, day(1)],
        [50012, day(2)],
      ],
    },
    {
      id: 5002,
      type: 10,
      name: '太魯閣三日登山',
      days: 3,
      cityId: 13,
      images: gallery(5002, 'nature', '錐麓古道', '神祕谷', '營地'),
      youtubeVideoId: 'M7lc1UVf-VE',
      journey: {
        overview: {
          description: '三天兩夜走進太魯閣峽谷，由持證嚮導帶隊，小團出發。',
          photoUrl: photo('nature', '5002-overview'),
        },
        daily: [
          {
            photoUrl: photo('nature', '5002-day-1'),
            summary: '布洛灣 → 錐麓古道',
            breakfast: '',
            lunch: '山野餐盒',
            dinner: '原民風味餐',
            accommodation: '布洛灣山月村',
            description: '上午於花蓮車站集合，午後走訪錐麓古道，俯瞰立霧溪谷。',
          },
          {
            photoUrl: photo('nature', '5002-day-2'),
            summary: '神祕谷溯溪',
            breakfast: '旅館早餐',
            lunch: '山野餐盒',
            dinner: '營地晚餐',
            accommodation: '合流露營區',
            description: '沿砂卡礑溪上溯，於碧綠水潭旁休息與戲水。',
          },
          {
            photoUrl: '',
            summary: '白楊步道',
            breakfast: '營地早餐',
            lunch: '',
            dinner: '',
            accommodation: '',
            description: '走過白楊步道與水簾洞，下午 3 點返抵花蓮車站。',
          },
        ],
      },
      contents: [NOTICE, CONTACT],
      packages: [
        {
          id: 50021,
          name: '雙人成行',
          people: 2,
          price: 9800,
          extra: UP_TO_THREE_MORE,
          memberRate: 0.05,
          units: 6,
          departures: { weekdays: [4, 5, 6], daysAhead: 120 },
          advanceDays: 3,
          paidItemIds: [EXTRA.GEAR, EXTRA.INSURANCE],
        },
      ],
    },
    {
      id: 5003,
      type: 13,
      name: '淡水夕陽遊船',
      instantBooking: false,
      cityId: 21,
      images: gallery(5003, 'cruise', '夕陽下的漁人碼頭', '上層甲板'),
      contents: [NOTICE],
      packages: ['標準座', '上層甲板座', '靠窗座', '雙人沙發座', '含晚餐', '包廂（六人）'].map(
        (name, index): PackageSketch => ({
          id: 50031 + index,
          name,
          price: [450, 550, 600, 1400, 1280, 4200][index]!,
          units: index === 5 ? 1 : 12,
          departures: { weekdays: EVERY_DAY, daysAhead: 400 },
          paidItemIds: index === 4 ? [EXTRA.LUNCH] : [],
        }),
      ),
    },
    {
      id: 5004,
      type: 14,
      name: '機場接送',
      cityId: 19,
      images: gallery(5004, 'city', '機場接送'),
      contents: [CONTACT],
      packages: [{ id: 50041, name: '四人座轎車', price: 1200, departures: { daysAhead: 0 } }],
    },
    {
      id: 5005,
      type: 12,
      name: '日本 eSIM',
      partner: 'Usimsa',
      countryId: COUNTRY_ID.JP,
      images: gallery(5005, 'esim', '掃描即可使用'),
      contents: [
        {
          title: '使用說明',
          content:
            '<ol><li>付款後於訂單頁取得 QR code。</li><li>出發前在手機設定中加入行動方案。</li><li>抵達當地後開啟數據漫遊。</li></ol>',
          isShowInNavBar: true,
        },
      ],
      packages: [
        {
          id: 50051,
          name: '日本 7 天吃到飽',
          price: 500,
          units: 999,
          advanceDays: 0,
          refundPolicyId: POLICY.NO_REFUND,
        },
        {
          id: 50052,
          name: '日本 15 天 20GB',
          price: 780,
          units: 999,
          advanceDays: 0,
          refundPolicyId: POLICY.NO_REFUND,
        },
      ],
    },
    {
      id: 5006,
      type: 13,
      name: '故宮深度導覽',
      cityId: 6,
      images: gallery(5006, 'tour', '正館', '翠玉白菜'),
      customerFields: CUSTOMER_FIELDS,
      contents: [NOTICE],
      packages: [
        { id: 50061, name: '中文導覽', price: 800, units: 15 },
        { id: 50062, name: '外語導覽', price: 1200, units: 15 },
      ],
    },
    {
      id: 5007,
      type: 15,
      name: '纜車加購票',
      isSubProduct: true,
      cityId: 6,
      images: gallery(5007, 'ticket', '纜車'),
      packages: [{ id: 50071, name: '單程票', price: 120, units: 500, advanceDays: 0 }],
    },
    {
      id: 5021,
      type: 21,
      name: '衝浪課程',
      cityId: 8,
      images: gallery(5021, 'sport', '外澳沙灘', '下水前的暖身'),
      contents: [NOTICE],
      packages: [
        {
          id: 50211,
          name: '初階體驗',
          pricingMethod: 'single',
          modules: [
            {
              id: 1,
              name: '時段',
              isShowEmpty: false,
              options: [
                { id: 11, name: '上午 9:00' },
                { id: 12, name: '下午 2:00' },
              ],
            },
          ],
          combinations: [
            { id: 'surf-morning', optionIds: [11], units: 8, single: { name: '一位學員', unitCount: 1, price: 1500 } },
            { id: 'surf-noon', optionIds: [12], units: 8, single: { name: '一位學員', unitCount: 1, price: 1300 } },
          ],
        },
      ],
      soldOut: [['surf-noon', day(1)]],
    },
    {
      id: 5022,
      type: 22,
      name: '九份包車一日遊',
      cityId: 21,
      images: gallery(5022, 'tour', '九份老街', '十分瀑布', '放天燈'),
      tags: [{ id: 61, name: '贈送天燈', type: 2, description: '每筆訂單贈送天燈一盞。' }],
      journey: {
        overview: { description: '走訪九份山城與十分瀑布，專車接送最省力。', photoUrl: photo('tour', '5022-overview') },
        daily: [
          {
            photoUrl: photo('tour', '5022-day-1'),
            summary: '台北 → 十分 → 九份',
            breakfast: '',
            lunch: '自理或加購',
            dinner: '',
            accommodation: '',
            description: '上午放天燈、賞瀑布，下午漫步九份老街。',
          },
        ],
      },
      contents: [NOTICE],
      packages: [
        {
          id: 50221,
          name: '九份十分一日遊',
          pricingMethod: 'ticket',
          modules: [
            {
              id: 1,
              name: '出發時間',
              isShowEmpty: false,
              options: [
                { id: 11, name: '上午 9:00' },
                { id: 12, name: '上午 11:00' },
              ],
            },
            {
              id: 2,
              name: '午餐',
              isShowEmpty: true,
              options: [
                { id: 21, name: '山城芋圓套餐' },
                { id: 22, name: '海景餐廳套餐' },
              ],
            },
          ],
          combinations: [
            { id: 'jiufen-9-taro', optionIds: [11, 21], units: 12, tickets: tickets(1450, 1100) },
            { id: 'jiufen-9', optionIds: [11, null], units: 12, tickets: tickets(1200, 900) },
            { id: 'jiufen-11-sea', optionIds: [12, 22], units: 12, tickets: tickets(1800, 1400) },
          ],
        },
        {
          id: 50222,
          name: '九份夜遊',
          pricingMethod: 'ticket',
          modules: [{ id: 1, name: '集合地點', isShowEmpty: false, options: [{ id: 31, name: '台北車站東三門' }] }],
          combinations: [{ id: 'jiufen-night', optionIds: [31], units: 6, tickets: tickets(990, 790) }],
        },
      ],
    },
    {
      id: 5023,
      type: 23,
      name: '礁溪溫泉套裝',
      days: 2,
      cityId: 8,
      images: [...gallery(5023, 'bath', '露天風呂'), { url: photo('room', 5023), desc: '客房' }],
      contents: [NOTICE],
      packages: [
        {
          id: 50231,
          name: '雙人一泊二食',
          pricingMethod: 'single',
          modules: [
            {
              id: 1,
              name: '房型',
              isShowEmpty: false,
              options: [
                { id: 11, name: '和室' },
                { id: 12, name: '洋室' },
              ],
            },
          ],
          combinations: [
            { id: 'spa-japanese', optionIds: [11], units: 3, single: { name: '雙人一晚', unitCount: 2, price: 6800 } },
            { id: 'spa-western', optionIds: [12], units: 3, single: { name: '雙人一晚', unitCount: 2, price: 6200 } },
          ],
        },
        {
          id: 50232,
          name: '兩日泡湯',
          pricingMethod: 'single',
          combinations: [
            { id: 'spa-bath', optionIds: [], units: 10, single: { name: '雙人兩日券', unitCount: 2, price: 1200 } },
          ],
        },
      ],
    },
  ];
}

/** Infants sit on a lap, and there are no places for them here. */
function tickets(adult: number, child: number) {
  // The rows go up by age, and two amounts are enough for all four. For tickets(1450, 1100) the
  // prices are 0, 550, 1100 and 1450. Half of an odd child price is rounded to a whole amount, so
  // 795 would give 398. Only the first row sets units of its own, and its zero is a real value
  // that must not be mistaken for a missing one. The ids 1 to 4 repeat in each combination, so a
  // row is identified only together with its combination.
  return [
    { id: 1, age: 1, price: 0, units: 0 },
    { id: 2, age: 5, price: Math.round(child / 2) },
    { id: 3, age: 11, price: child },
    { id: 4, age: 99, price: adult },
  ];
}

/** Everything that a supplier may ask. */
const CUSTOMER_FIELDS: NonNullable<Stay['customerFields']> = {
  guestFields: [
    { id: 1, title: '參加者資料', options: [1, 2, 3, 4, 5, 6] },
    {
      id: 2,
      title: '其他問題',
      options: [{ title: '是否吃素？', type: 'choice', options: ['是', '否'], isMultiple: false }],
    },
  ],
  orderFields: [
    { id: 1, title: '聯絡人' },
    { id: 2, title: '導覽語言', desc: '<p>依現場人力安排。</p>', options: [1, 2, 3] },
    {
      id: 3,
      type: 1,
      title: '上車地點',
      desc: '<p>請提早 10 分鐘到達。</p>',
      options: [
        { time: '08:30', location: '台北車站東三門' },
        { time: '09:00', location: '士林捷運站 1 號出口' },
      ],
    },
    { id: 4, type: 2, title: '下車地點', desc: '', options: [{ time: '', location: '士林夜市' }] },
    {
      id: 5,
      title: '行程偏好',
      options: [
        { title: '想先看哪個展區？', type: 'choice', options: ['玉器', '書畫', '瓷器'], isMultiple: true },
        { title: '還想告訴導覽員什麼？', type: 'quiz', desc: '<p>例如行動不便或帶嬰兒車。</p>' },
      ],
    },
    { id: 6, title: '同意事項', options: ['<p>我了解展館內禁止使用閃光燈。</p>', '<p>我同意將資料提供給導覽員。</p>'] },
  ],
};
