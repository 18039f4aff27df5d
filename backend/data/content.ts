import type { Room, Sent, Stay } from '../db.ts';
import { TYPE } from '../engine/items.ts';
import { names } from '../locales.ts';
import { COUNTRY_ID } from './countries.ts';
import { picture } from './pages/parts.ts';

/** Banners (2) and text offers (1) between the rows of the stay list. */
export function createPromotions(): Sent[] {
  return [
    {
      id: 1,
      appearance: 1,
      advertisementCode: 'TPE-BREAKFAST',
      cityIds: [6],
      isActive: true,
      content: {
        title: names('Breakfast upgrade', '早餐升級', '朝食アップグレード', '조식 업그레이드'),
        shortText: names(
          'A better breakfast for free, Monday to Thursday',
          '平日入住台北，早餐免費升級',
          '平日のご宿泊は朝食を無料でアップグレード',
          '평일 숙박 시 조식 무료 업그레이드',
        ),
        markdown: names(
          '## Breakfast upgrade\n\nStay from Monday to Thursday in a selected hotel, and your **breakfast is upgraded for free**.\n\n- Two for each room\n- While they last',
          '## 早餐升級\n\n週一至週四入住指定飯店，**早餐免費升級**。\n\n- 每房兩份\n- 數量有限',
          '## 朝食アップグレード\n\n月曜から木曜に対象ホテルへご宿泊の方は、**朝食を無料でアップグレード**いたします。\n\n- 1 室につき 2 名様分\n- 数量限定',
          '## 조식 업그레이드\n\n월요일부터 목요일까지 지정 호텔에 숙박하시면 **조식을 무료로 업그레이드**해 드립니다.\n\n- 객실당 2인분\n- 수량 한정',
        ),
      },
    },
    {
      id: 2,
      appearance: 1,
      advertisementCode: 'TPE-METRO',
      cityIds: [6],
      isActive: true,
      content: {
        title: names('Metro day pass', '捷運一日券', 'MRT 一日乗車券', '지하철 1일권'),
        shortText: names(
          'Two nights come with a metro day pass',
          '連住兩晚送捷運一日券',
          '2 連泊で MRT 一日乗車券をプレゼント',
          '2박 연속 숙박 시 지하철 1일권 증정',
        ),
        markdown: names(
          '## Metro day pass\n\nStay for two nights, and each guest gets a day pass for the metro.',
          '## 捷運一日券\n\n連住兩晚，每人送一張捷運一日券。',
          '## MRT 一日乗車券\n\n2 連泊される方に、お一人様 1 枚ずつ MRT 一日乗車券を差し上げます。',
          '## 지하철 1일권\n\n2박 연속 숙박하시면 1인당 1장씩 지하철 1일권을 드립니다.',
        ),
      },
    },
    {
      id: 3,
      appearance: 2,
      advertisementCode: 'TPE-SUMMER',
      cityIds: [6],
      isActive: true,
      // This hotel has a limited offer.
      content: { mobileImage: picture('banner', 'summer'), url: 'orvane://view/1001' },
    },
  ];
}

/** The shortcuts on the home screen, which only the Chinese app shows. */
export function createIcons(): Sent[] {
  const icon = (id: number, iconFileName: string, title: string, subTitle: string, url: string, extra = {}): Sent => ({
    id,
    url,
    event: `Index_Click_Icon_${id}`,
    iconFileName,
    title,
    subTitle,
    ...extra,
  });
  return [
    icon(1, 'hotel.svg', '台北住宿', '週末好去處', 'orvane://list/tw/taipei-city/city/taipei-city'),
    icon(2, 'rail.svg', '高鐵假期', '車票加住宿', 'orvane://thsr/list/all'),
    icon(3, 'cruise.svg', '郵輪', '海上假期', 'orvane://cruise'),
    icon(4, 'ski.svg', '滑雪', '教練與雪具', 'orvane://package/ski'),
    icon(5, 'esim.svg', '網卡', '落地就上網', 'orvane://package/esim'),
    icon(6, 'ticket.svg', '票券', '不用排隊', 'orvane://activity/5001'),
    icon(7, 'lab.svg', '語言設定', '測試版專用', 'orvane://more', { isTestOnly: true }),
  ];
}

/** By affiliate: "orvane" is what everybody sees. */
export function createSpecialSections(): Sent[] {
  const card = (title: string, motif: string, link: string) => ({ title, imageUrl: picture(motif, title), link });
  return [
    {
      id: 'orvane',
      sections: [
        {
          title: '週末輕旅行',
          trackingEventName: 'Index_Click_Weekend',
          cards: [
            card('台灣自由行', 'nature', 'orvane://special/tw_fit'),
            card('燈籠街飯店', 'hotel', 'orvane://view/1001'),
            card('山鏡別墅', 'villa', 'orvane://view/1011'),
            card('台中精選住宿', 'city', 'orvane://list/tw/taichung-city/city/taichung-city'),
          ],
        },
        {
          title: '出國玩什麼',
          trackingEventName: 'Index_Click_Abroad',
          cards: [
            card('大阪住宿', 'city', 'orvane://list/jp/osaka-prefecture/city/osaka-prefecture'),
            card('郵輪假期', 'cruise', 'orvane://cruise'),
            card('滑雪去', 'ski', 'orvane://package/ski'),
          ],
        },
      ],
    },
    {
      id: 'acme',
      sections: [
        {
          title: 'ACME 員工專屬',
          trackingEventName: 'Index_Click_Acme',
          cards: [card('員工旅遊精選', 'tour', 'orvane://group/7001'), card('溫泉之旅', 'bath', 'orvane://view/2001')],
        },
      ],
    },
  ];
}

export function createCmsSections(): Sent[] {
  const card = (id: number, title: string, description: string, motif: string, link: string, tabs: number[] = []) => ({
    id,
    title,
    description,
    imageUrl: picture(motif, title),
    link,
    tabs: tabs.map((tab) => ({ id: tab })),
  });
  return [
    {
      id: 1,
      sectionKey: 'season',
      title: '主題推薦',
      // Its tabs have no page in common.
      seeMoreLink: '',
      cardType: 'default',
      sort: 2,
      updatedAt: '2026-01-10T08:00:00.000Z',
      cards: [
        card(11, '溫泉旅宿', '館內就能泡湯，洗去一週疲憊', 'bath', 'orvane://view/2001', [1]),
        card(12, '親子飯店', '嬰兒床與玩具都備好了', 'hotel', 'orvane://view/1001', [1]),
        card(13, '滑雪假期', '教練、雪具、纜車券一次搞定', 'ski', 'orvane://package/ski', [2]),
      ],
    },
    {
      id: 2,
      sectionKey: 'sea',
      title: '出海去',
      seeMoreLink: '',
      cardType: 'default',
      sort: 1,
      updatedAt: '2026-01-12T08:00:00.000Z',
      cards: [
        card(21, '日韓郵輪', '每天醒來，都有不同的海景', 'cruise', 'orvane://cruise/item/9002'),
        card(22, '七星潭看海', '推開窗就是太平洋', 'villa', 'orvane://view/1010'),
      ],
    },
    {
      id: 3,
      sectionKey: 'rail',
      title: '搭高鐵玩台灣',
      seeMoreLink: 'orvane://thsr',
      cardType: 'default',
      sort: null,
      updatedAt: '2026-01-08T08:00:00.000Z',
      cards: [card(31, '台中兩天一夜', '來回高鐵加一晚住宿', 'rail', 'orvane://thsr/item/1700')],
    },
  ];
}

export function createCmsTabs(): Sent[] {
  return [
    { id: 1, title: '國內', sectionKey: 'season', sort: 1, updatedAt: '2026-01-10T08:00:00.000Z' },
    { id: 2, title: '國外', sectionKey: 'season', sort: 2, updatedAt: '2026-01-10T08:00:00.000Z' },
  ];
}

/** Pages of one kind of stay, and the tag with which a guest finds more of them. */
const STAY_PAGES: [id: string, title: string, isMeant: (stay: Stay) => boolean, tag?: string][] = [
  ['tw_fit_yilan', '宜蘭自由行', ({ cityId }) => cityId === 8],
  ['tw_fit_hualien', '花蓮自由行', ({ cityId }) => cityId === 13],
  ['tw_fit_tainan', '台南自由行', ({ cityId }) => cityId === 4],
  ['tw_fit_taichung', '台中自由行', ({ cityId }) => cityId === 5],
  ['tw_feature_kids_play', '親子住宿', ({ tags }) => tags.includes('family-friendly'), 'family-friendly'],
  ['tw_feature_entire_house', '包棟別墅', ({ type }) => type === 4],
  ['tw_feature_pet_friendly', '寵物友善住宿', ({ filters }) => filters.pets_friendly?.includes('pets') ?? false],
  ['tw_feature_ocean_view', '海景民宿', ({ names }) => names['zh-tw'].includes('海景')],
  ['tw_campaign_gov_coupon', '旅遊補助專區', ({ subsidy }) => subsidy > 0],
];

export function createSpecialPages(stays: Stay[], rooms: Room[]): Sent[] {
  const inTaiwan = stays.filter(({ countryId, type }) => countryId === COUNTRY_ID.TW && type !== TYPE.RAIL_BUNDLE);
  const withRooms = new Set(rooms.map(({ stayId }) => stayId));
  const open = inTaiwan.filter(({ id, isOffline }) => !isOffline && withRooms.has(id));
  return [
    taiwanPage(),
    ...STAY_PAGES.map(([id, mainTitle, isMeant, tag]) => ({
      id,
      mainTitle,
      mainDescription: '為您精選的住宿',
      bannerImageUrl: picture('nature', id),
      ...(tag && { actionButtonUrlCountry: 'tw', actionButtonUrlPropertyTags: tag }),
      tabs: [],
      sections: [
        {
          title: '精選住宿',
          tags: [],
          cards: open
            .filter(isMeant)
            .slice(0, 8)
            .map((stay) => ({
              title: stay.names['zh-tw'],
              imageUrl: stay.images[0]!.url.replace('{size}', '750xauto'),
              link: `orvane://view/${stay.id}`,
            })),
        },
      ],
    })),
  ];
}

function taiwanPage(): Sent {
  const id = 'tw_fit';
  return {
    id,
    mainTitle: '台灣自由行',
    mainDescription: '住宿與玩樂一次看',
    bannerImageUrl: picture('nature', id),
    tabs: [
      {
        mainFilter: { filterId: 'stay', showText: '住宿' },
        selectors: [
          {
            title: '地區',
            options: [
              { filterId: 'north', showText: '北部' },
              { filterId: 'east', showText: '東部' },
            ],
          },
          {
            title: '同行旅伴',
            options: [
              { filterId: 'kids', showText: '小朋友' },
              { filterId: 'pets', showText: '毛小孩' },
            ],
          },
          { title: '景觀', options: [{ filterId: 'sea', showText: '海景' }] },
        ],
      },
      { mainFilter: { filterId: 'play', showText: '玩樂' } },
    ],
    sections: [
      {
        title: '人氣住宿',
        description: '泡湯或逛街都方便',
        tags: [{ filterId: 'stay' }, { filterId: 'north' }, { filterId: 'kids' }],
        cardFilterTitle: '類型',
        cardFilter: [
          { filterId: 'all', showText: '全部' },
          { filterId: 'hot-spring', showText: '溫泉' },
        ],
        cards: [
          {
            tags: [{ filterId: 'all' }, { filterId: 'hot-spring' }],
            imageUrl: picture('bath', `${id}-1`),
            bnbName: '晨光飯店',
            description: '館內享受泡湯',
            priceDescription: '每晚',
            finalprice: 'TWD 1,300',
            link: 'orvane://view/2001',
          },
          {
            tags: [{ filterId: 'all' }],
            imageUrl: picture('hotel', `${id}-2`),
            bnbName: '燈籠街飯店',
            description: '早餐豐盛、交通便利',
            price: 'TWD 3,000',
            priceDescription: '每晚',
            finalprice: 'TWD 2,550',
            link: 'orvane://view/1001',
          },
        ],
        seeMoreLinks: [
          { title: '看更多住宿', link: 'orvane://list/tw/taipei-city/city/taipei-city', tags: [{ filterId: 'all' }] },
        ],
      },
      {
        title: '海邊放空',
        description: '',
        tags: [{ filterId: 'stay' }, { filterId: 'east' }, { filterId: 'pets' }, { filterId: 'sea' }],
        cardFilter: [{ filterId: 'all', showText: '全部' }],
        cards: [
          {
            tags: [{ filterId: 'all' }],
            imageUrl: picture('villa', `${id}-3`),
            bnbName: '七星潭海景民宿',
            description: '推開窗就是太平洋',
            priceDescription: '每晚',
            finalprice: 'TWD 2,600',
            link: 'orvane://view/1010',
          },
        ],
      },
      {
        title: '行程與票券',
        description: '先訂先玩',
        tags: [{ filterId: 'play' }],
        cardFilter: [{ filterId: 'all', showText: '全部' }],
        cards: [
          {
            tags: [{ filterId: 'all' }],
            imageUrl: picture('ticket', `${id}-4`),
            title: '樂園門票',
            description: '',
            priceDescription: '',
            finalprice: '',
            link: 'orvane://activity/5001',
          },
        ],
      },
    ],
  };
}
