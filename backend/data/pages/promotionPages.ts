/*
 * Builds the promotional landing pages. A table describes most of them in short form, and one
 * function expands each entry into tabs, banners, cards and questions. The page for rail tickets
 * with a stay has fields of its own, such as themed sections and hot spots, and is therefore
 * written out separately. Both kinds share one set of questions.
 */
import { faq, picture, site } from './parts.ts';

/**
 * The short form of a card. On the page, `tabs` and `motif` become parentTabIds and imageUrl,
 * while the other fields keep their names.
 */
interface Card {
  /**
   * Ids of sub tabs, or of a main tab that has none: on the ski page, 'beginner' is a sub tab and
   * 'nagano' a main one. The compiler doesn't check that an id exists.
   */
  tabs: string[];
  /**
   * Also part of the picture's name, so two cards of a page with the same title and motif would
   * share a picture.
   */
  title: string;
  description: string;
  url: string;
  /**
   * May differ from the page's own: the card for lodging in Nagano uses 'hotel' on the ski page.
   */
  motif: string;
  /**
   * Without one, the card shows the title of its promotion.
   */
  label?: string;
  highlightText?: string;
  additionalText1?: string;
}

interface Promotion {
  /**
   * The event key of the page, spelled differently from the name in the link: 'Package_Tour' for
   * 'package-tour'.
   */
  key: string;
  title: string;
  description: string;
  /**
   * Picks the pictures of the banners; the cards bring their own.
   */
  motif: string;
  mainTabs: [id: string, name: string][];
  /**
   * Whatever follows the id and the name is a parent, so one sub tab can belong to several main
   * tabs. Left out, it becomes an empty list on the page.
   */
  subTabs?: [id: string, name: string, ...parents: string[]][];
  /**
   * Each card also yields a banner with the same link, in the same order.
   */
  cards: Card[];
}

/** The landing pages, by the name in their links. */
const PROMOTIONS: Record<string, Promotion> = {
  // Links to it lead to the cruises' own page; only the app's button for developers opens this one.
  cruise: {
    key: 'Cruise',
    title: '郵輪假期',
    description: '從台灣出發，輕鬆出海',
    motif: 'cruise',
    mainTabs: [['cruise-to-jpkr', '日韓航線']],
    subTabs: [
      ['keelung-to-jp', '基隆出發', 'cruise-to-jpkr'],
      ['kaohsiung-to-jp', '高雄出發', 'cruise-to-jpkr'],
    ],
    cards: [
      {
        tabs: ['keelung-to-jp'],
        title: '沖繩五日',
        description: '停靠那霸、石垣島',
        url: site('cruise/item/9001'),
        motif: 'cruise',
      },
      {
        tabs: ['kaohsiung-to-jp'],
        title: '日韓七日',
        description: '停靠福岡、釜山、長崎',
        url: site('cruise/item/9002'),
        motif: 'cruise',
      },
    ],
  },
  ski: {
    key: 'Ski',
    title: '滑雪假期',
    description: '雪具、教練與交通一次搞定',
    motif: 'ski',
    mainTabs: [
      ['hokkaido', '北海道'],
      ['nagano', '長野'],
    ],
    subTabs: [
      ['beginner', '初學者', 'hokkaido'],
      ['expert', '進階', 'hokkaido'],
    ],
    cards: [
      {
        tabs: ['beginner'],
        title: '中文教練五日團',
        description: '第一次滑雪也安心',
        url: site('group/7016'),
        motif: 'ski',
        label: '含裝備',
        additionalText1: '每團最多 25 人',
      },
      { tabs: ['expert'], title: '粉雪五日', description: '含纜車券與住宿', url: site('group/7016'), motif: 'ski' },
      {
        tabs: ['nagano'],
        title: '長野住宿',
        description: '自己排雪場行程，住得更自由',
        url: site('list/jp/nagano_ken/city/nagano_ken'),
        motif: 'hotel',
      },
    ],
  },
  esim: {
    key: 'Esim',
    title: '旅遊網卡',
    description: '掃描 QR code，落地就能上網',
    motif: 'esim',
    mainTabs: [['asia', '亞洲']],
    cards: [
      {
        tabs: ['asia'],
        title: '日本 eSIM',
        description: '7 天吃到飽，不降速',
        url: site('activity/5005'),
        motif: 'esim',
        highlightText: '每日不到 80 元',
      },
    ],
  },
  'package-tour': {
    key: 'Package_Tour',
    title: '跟團旅遊',
    description: '專業領隊帶路，說走就走',
    motif: 'tour',
    mainTabs: [
      ['japan', '日本'],
      ['korea', '韓國'],
    ],
    cards: [
      {
        tabs: ['japan'],
        title: '大阪京都五日',
        description: '清水寺夜訪與嵐山小火車',
        url: site('group/7001'),
        motif: 'tour',
        label: '精選',
      },
      { tabs: ['korea'], title: '首爾近郊四日', description: '宮殿與南怡島', url: site('group/7101'), motif: 'tour' },
    ],
  },
  'thsr-holiday': {
    key: 'THSR_Holiday',
    title: '高鐵假期',
    description: '車票加住宿，一次訂好',
    motif: 'rail',
    mainTabs: [
      ['central', '中台灣'],
      ['south', '南台灣'],
    ],
    cards: [
      {
        tabs: ['central'],
        title: '台中兩天一夜',
        description: '含來回車票',
        url: site('thsr/item/1700'),
        motif: 'rail',
      },
      {
        tabs: ['south'],
        title: '台南住宿',
        description: '古蹟與小吃都在步行範圍',
        url: site('thsr/list/tainan-city'),
        motif: 'rail',
      },
    ],
  },
  'sport-activities': {
    key: 'Sport_Activities',
    title: '運動體驗',
    description: '上山下海，跟著專業教練動起來',
    motif: 'sport',
    mainTabs: [
      ['sea', '海上'],
      ['mountain', '山林'],
    ],
    cards: [
      {
        tabs: ['sea'],
        title: '衝浪課程',
        description: '外澳沙灘',
        url: site('sport-activity/item/5021'),
        motif: 'sport',
      },
      { tabs: ['mountain'], title: '太魯閣登山', description: '三天兩夜', url: site('activity/5002'), motif: 'nature' },
    ],
  },
};

/**
 * Built once, and the same object goes into each page here, so changing it on one page would
 * change it on the others. The steps for cancelling are a numbered markdown list and need their
 * line breaks.
 */
const QUESTIONS = faq('常見問題', [
  [
    'order',
    '訂購',
    [
      ['付款後多久會收到確認？', '即時確認的商品會**立刻**寄出確認信，其他商品最慢 24 小時內回覆。'],
      ['可以開立統一編號嗎？', '提供發票或收據的住宿可以，請於結帳時填寫。'],
    ],
  ],
  [
    'refund',
    '退款',
    [['如何取消訂單？', '1. 打開「訂單」\n2. 選擇要取消的訂單\n3. 按「取消訂單」；沒有這個按鈕時，請聯絡客服']],
  ],
]);

export function promotionPages(): [name: string, page: object][] {
  // In the cards, `label = title` means the promotion's title, because the card's own title stays
  // in the rest and isn't unpacked. `motif` is renamed for a similar reason: the banners still
  // need the outer one. On the ski page, the first card keeps its label '含裝備', the second falls
  // back to '滑雪假期', and the banners are numbered ski-1 to ski-3.
  return Object.entries(PROMOTIONS).map(([name, { key, title, description, motif, mainTabs, subTabs = [], cards }]) => [
    name,
    {
      gaEventKey: key,
      appHeaderTitle: title,
      bannerCarousel: cards.map(({ url }, index) => ({
        imageUrl: picture(motif, `${name}-${index + 1}`),
        linkUrl: url,
      })),
      heading: { title, description },
      mainTabs: mainTabs.map(([id, tab]) => ({ id, name: tab })),
      subTabs: subTabs.map(([id, tab, ...parentTabIds]) => ({ id, name: tab, parentTabIds })),
      cards: cards.map(({ tabs, motif: scene, label = title, ...card }) => ({
        parentTabIds: tabs,
        label,
        imageUrl: picture(scene, `${name}-${card.title}`),
        ...card,
      })),
      faq: QUESTIONS,
    },
  ]);
}

/** Rail tickets with a stay. */
export function railPage() {
  // One price fills both fields, so these cards show no reduction. The city must be the id of one
  // of the sub tabs below.
  const card = (id: string, title: string, stayId: number, price: number, city: string) => ({
    id,
    title,
    description: '含來回車票與一晚住宿',
    label: '兩天一夜',
    imageUrl: picture('hotel', title),
    url: site(`thsr/item/${stayId}`),
    sellingPrice: price,
    originalPrice: price,
    subTabIds: [city],
  });
  // The themed sections refer to cards by id and set their own order, such as '4' before '1', so a
  // card's id can't change alone. Card '1' gets its extra texts by spreading, since the helper has
  // no parameters for them. The hot spots pair a station's name with the city in its link: 左營
  // leads to thsr/list/kaohsiung-city.
  return {
    gaEventKey: 'THSR',
    header: { title: '高鐵假期', description: '車票 75 折起，加住宿更划算', ext: '5' },
    banners: [
      { imageUrl: picture('rail', 'banner-1'), linkUrl: site('thsr/item/1700') },
      { imageUrl: picture('rail', 'banner-2'), linkUrl: site('thsr/list/all') },
    ],
    mainTabs: [
      // Without an address, a tab leaves for the plainer page of the same name.
      { id: 'all', title: '高鐵假期', url: site('thsr') },
      { id: 'list', title: '所有住宿', url: site('thsr/list/all') },
    ],
    subTabs: [
      { id: 'taichung', name: '台中' },
      { id: 'tainan', name: '台南' },
      { id: 'kaohsiung', name: '高雄' },
    ],
    cards: [
      {
        ...card('1', '台中晨光飯店', 1700, 5560, 'taichung'),
        additionalText1: '含早餐',
        highlightText: '兩人同行價',
      },
      card('2', '台南青竹公寓式酒店', 1742, 6760, 'tainan'),
      card('3', '高雄老樹飯店', 1702, 5960, 'kaohsiung'),
      card('4', '台中河灣飯店', 1703, 6160, 'taichung'),
    ],
    themedSections: [
      {
        id: 'weekend',
        title: '週末出發',
        subtitle: '週五下班就走',
        description: '午夜前都能入住，下班再搭車也來得及。',
        cardIds: ['1', '2', '3', '4'],
        subTabIds: ['taichung', 'tainan', 'kaohsiung'],
        moreLink: site('thsr/list/all'),
      },
      { id: 'family', title: '親子同行', subtitle: '', cardIds: ['4', '1'], subTabIds: ['taichung'] },
    ],
    hotSpots: {
      title: '從車站出發',
      spots: Object.entries({ 台北: 'taipei', 台中: 'taichung', 台南: 'tainan', 左營: 'kaohsiung' }).map(
        ([name, city]) => ({
          id: name,
          name,
          imageUrl: picture('city', name),
          url: site(`thsr/list/${city}-city`),
        }),
      ),
    },
    faq: QUESTIONS,
  };
}
