/*
 * Turns a small table of ship journeys into full pages in Chinese. One function lays out a
 * journey's tabs and body from its entry, and another gives the event key and questions that go
 * with the same table key. Each page also advertises the remaining journeys in the table, so a new
 * entry shows up on the existing pages too.
 */
import { faq, picture, site } from './parts.ts';

/**
 * Holds texts ready to be shown. Prices are strings with their thousands separators, and nothing
 * calculates with them.
 */
interface Journey {
  title: string;
  description: string;
  /** The one ship that its search looks for. */
  cruiseId: number;
  /** The cruise that it sells. */
  itemId: number;
  /**
   * Shown as the title of the price card; it is written by hand and isn't derived from the cruise.
   */
  nights: string;
  /**
   * Used twice: joined with '、' in the price card, and one by one as rows of excursions, each with
   * two cards.
   */
  ports: string[];
  /** Each with its price for one guest. */
  cabins: [name: string, price: string][];
}

/**
 * The keys are part of the links `journey/<key>/`, which cruise cards also write out by hand, so
 * renaming one breaks those. Put the cheapest cabin first, because the first price is shown with
 * '起' as the starting price on the other journeys' pages.
 */
export const JOURNEYS: Record<string, Journey> = {
  msc: {
    title: '東方珍珠號日韓航程',
    description: '歐式優雅，一次走訪日韓港都',
    cruiseId: 51,
    itemId: 9002,
    nights: '七天六夜',
    ports: ['福岡', '釜山', '長崎'],
    cabins: [
      ['內艙', '26,000'],
      ['陽台，含無酒精暢飲', '37,000'],
    ],
  },
  'resort-world-one': {
    title: '極光晨曦號沖繩航程',
    description: '免搭飛機，輕鬆暢遊沖繩離島',
    cruiseId: 31,
    itemId: 9001,
    nights: '五天四夜',
    ports: ['那霸', '石垣島'],
    cabins: [
      ['內艙', '20,000'],
      ['海景', '23,275'],
      ['陽台', '29,000'],
    ],
  },
};

/**
 * Expects the very object from JOURNEYS, not a copy: the list of other cruises leaves out the
 * current one by comparing references, and a copy would find itself there.
 */
export function journeyPage(journey: Journey) {
  const { title, description, cruiseId, itemId, nights, ports, cabins } = journey;
  // The ids in `body` answer those in `tabs`, apart from 'others', which has no tab, and 'faq',
  // whose content comes from journeySettings. A cabin price of '26,000' appears as '$26,000' in
  // the price card and as '26,000 起' on another journey's page. A journey without cabins would
  // make the other pages fail at `cabins[0]`.
  return {
    title,
    description,
    bnbType: 9,
    cruiseId,
    currency: 'TWD',
    ext: '6',
    actionButton: { text: '看更多郵輪', linkUrl: site('cruise') },
    banners: [
      {
        text: '每週出發',
        textBackgroundColor: '#AA3355',
        mobileImageUrl: picture('cruise', `${cruiseId}-banner-1`),
        imageUrl: picture('cruise', `${cruiseId}-banner-1`),
        linkUrl: site(`cruise/item/${itemId}`),
      },
      { imageUrl: picture('cruise', `${cruiseId}-banner-2`) },
    ],
    tabs: [
      { id: 'introduction', name: '郵輪介紹' },
      { id: 'schedule', name: '航程與價格' },
      { id: 'facilities', name: '船上設施' },
      { id: 'instructions', name: '注意事項' },
      { id: 'excursions', name: '岸上觀光' },
      { id: 'faq', name: '常見問題' },
    ],
    body: [
      {
        id: 'introduction',
        type: '1',
        title: `認識${title}`,
        description: '登船後，<mark>三餐與表演全部包含</mark>。\n每天清晨醒來，都有不同的海景。',
        imageUrls: [picture('cruise', `${cruiseId}-deck`), picture('room', `${cruiseId}-cabin`)],
      },
      {
        id: 'schedule',
        type: '2',
        title: '航程與價格',
        description: '以下為每人價格，已含稅金。',
        tabs: [{ id: 'weekly', name: '每週出發' }],
        cards: [
          {
            parentTabs: ['weekly'],
            title: nights,
            description: `停靠${ports.join('、')}`,
            contents: cabins.map(([name, price]) => ({ name, price: `$${price}` })),
            additionalText: '三餐與表演全部包含',
            footer: { text: '', options: [{ text: '立即預訂', linkUrl: site(`cruise/item/${itemId}`) }] },
          },
        ],
      },
      {
        id: 'facilities',
        type: '3',
        rows: [
          {
            title: '餐飲',
            description: '八間餐廳，從自助餐到鐵板燒',
            images: ['主餐廳', '自助餐', '海景酒吧'].map((name) => ({
              imageUrl: picture('food', name),
              title: name,
              description: '全天供應',
            })),
          },
          {
            title: '娛樂',
            description: '劇院、泳池與兒童俱樂部',
            images: ['劇院', '露天泳池'].map((name) => ({
              imageUrl: picture('cruise', name),
              title: name,
              description: '每日開放',
            })),
          },
        ],
      },
      {
        id: 'instructions',
        type: '4',
        title: '注意事項',
        description:
          '護照自回程日起須有六個月以上效期。\n懷孕滿 24 週以上的旅客無法登船，未滿六個月的嬰兒亦同。\n登船手續於開船前 90 分鐘截止，請提早抵達港口。\n船上以美元計價，可使用信用卡付款。',
      },
      {
        id: 'excursions',
        type: '5',
        title: '岸上觀光',
        rows: ports.map((port) => ({
          title: port,
          description: `郵輪停靠${port}約八小時`,
          cards: ['市區散步', '在地美食'].map((name) => ({
            title: `${port}${name}`,
            description: '中文導覽，約四小時，歡迎洽詢',
            imageUrl: picture('city', `${port}-${name}`),
            linkUrl: site('contact-us/'),
          })),
          additional: { text: '洽詢更多行程', linkUrl: site('contact-us/') },
        })),
      },
      {
        id: 'others',
        type: '6',
        title: '其他郵輪',
        cards: Object.entries(JOURNEYS)
          .filter(([, other]) => other !== journey)
          .map(([key, other]) => ({
            title: other.title,
            description: other.description,
            additionalText: '每人',
            price: `${other.cabins[0]![1]} 起`,
            imageUrl: picture('cruise', `other-${key}`),
            linkUrl: site(`journey/${key}/`),
          })),
      },
    ],
  };
}

/** How the page is counted, and what guests ask. */
export function journeySettings(key: string) {
  // Only the event key depends on the journey; the questions are the same for all. The answers are
  // markdown: the cabin sizes form a table, whose line breaks must stay for it to be read as one,
  // and the visa answer contains a link.
  return {
    gaEventKey: key,
    faq: faq('常見問題', [
      [
        'cabin',
        '艙房',
        [
          ['可以指定樓層嗎？', '可於「特殊需求」欄填寫，依船方安排為主。'],
          [
            '各艙型有什麼不同？',
            '| 艙型 | 大小 | 窗戶 |\n| --- | --- | --- |\n| 內艙 | 14 m² | 無 |\n| 海景 | 17 m² | 有 |\n| 陽台 | 20 m² | 落地窗 |',
          ],
        ],
      ],
      ['visa', '簽證', [['需要簽證嗎？', `持中華民國護照免簽，詳見[說明](${site('contact-us/')})。`]]],
    ]),
  };
}
