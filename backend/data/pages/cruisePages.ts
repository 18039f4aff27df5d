/*
 * Builds the cruise pages in one language: a landing page, and a record with one page per cruise
 * line. Two tables, of lines and of sailings, feed both, and small builders add the sections,
 * questions and calls to action. Texts stand next to their use in four languages, and the locale
 * picks one of them. Nothing is kept between calls, so each call returns fresh page objects.
 */
import type { Locale } from '../../basics.ts';
import { names } from '../../locales.ts';
import { faq, picture, site } from './parts.ts';

/**
 * The key of a line is also its tab id, the end of its link, part of its picture names, and the
 * `line` of its sailings. The order counts as well: cruiseLines treats the second entry
 * differently, so a line put in front of it would take over that place.
 */
const LINES = {
  aurora: names('Aurora Cruises', '極光郵輪', 'オーロラクルーズ', '오로라 크루즈'),
  nova: names('Nova Voyages', '新星郵輪', 'ノヴァ・ボヤージュ', '노바 보이지'),
  pearl: names('Pearl Line', '珍珠郵輪', 'パールライン', '펄 라인'),
};

/** Each with its cruise, and the line that sails it. */
const SAILINGS = {
  okinawa: {
    id: 9001,
    line: 'aurora',
    names: names('Okinawa, 5 days', '沖繩五日', '沖縄 5 日間', '오키나와 5일'),
    ports: names('Naha and Ishigaki', '停靠那霸、石垣島', '那覇と石垣島に寄港', '나하, 이시가키섬 기항'),
  },
  japanKorea: {
    id: 9002,
    line: 'pearl',
    names: names('Japan and Korea, 7 days', '日韓七日', '日韓 7 日間', '한일 7일'),
    ports: names(
      'Fukuoka, Busan and Nagasaki',
      '停靠福岡、釜山、長崎',
      '福岡・釜山・長崎に寄港',
      '후쿠오카, 부산, 나가사키 기항',
    ),
  },
  tokyo: {
    id: 9101,
    line: 'aurora',
    names: names('From Tokyo, 3 days', '東京出發三日', '東京発 3 日間', '도쿄 출발 3일'),
    ports: names('Yokohama', '停靠橫濱', '横浜に寄港', '요코하마 기항'),
  },
  tokyoLong: {
    id: 9103,
    line: 'nova',
    names: names('From Tokyo, 5 days', '東京出發五日', '東京発 5 日間', '도쿄 출발 5일'),
    ports: names('Yokohama and Kobe', '停靠橫濱、神戶', '横浜と神戸に寄港', '요코하마, 고베 기항'),
  },
};
/**
 * Lets the compiler refuse a card for a sailing that isn't in the table.
 */
type Sailing = keyof typeof SAILINGS;

/**
 * Shared by the headings of all lines, so it can't mention anything that only one of them offers.
 */
const DESCRIPTION = names(
  'Meals and shows included, and another view of the sea every morning.',
  '三餐與表演全包，每天醒來都有不同的海景。',
  '食事もショーも込み。毎朝、違う海の景色を。',
  '식사와 공연 포함, 아침마다 다른 바다 풍경.',
);

/**
 * Takes the locale first, so that a page binds it once and then names only sailings. `more` is
 * spread last and can replace a field as well as add one: the card for japanKorea would link to
 * cruise/item/9002, but in the landing page's first section its own url sends it to journey/msc/.
 */
const createCard =
  (locale: Locale) =>
  (sailing: Sailing, more = {}) => ({
    title: SAILINGS[sailing].names[locale],
    description: SAILINGS[sailing].ports[locale],
    url: site(`cruise/item/${SAILINGS[sailing].id}`),
    imageUrl: picture('cruise', sailing),
    ...more,
  });

/**
 * The chosen cruises of the landing page. A sailing may appear in more than one section with a
 * different link: okinawa leads to its item page in the first and to its journey page in the
 * second. The journey links are typed by hand and must match the keys of JOURNEYS.
 */
function sections(locale: Locale) {
  // The texts go in the order English, Chinese, Japanese, Korean. All four are plain strings, so
  // the compiler won't notice two that are swapped.
  const t = (en: string, zh: string, ja: string, ko: string) => names(en, zh, ja, ko)[locale];
  const card = createCard(locale);
  // A section with a single tab leaves the tab's name empty, since there is nothing to choose
  // between.
  return [
    {
      secId: 'season',
      name: t('This season', '本季推薦', '今季のおすすめ', '이번 시즌 추천'),
      description: t('Chosen by our cruise team', '由郵輪團隊精選', 'クルーズ担当が厳選', '크루즈 팀이 고른 일정'),
      tabs: [
        {
          tabId: 'from-taiwan',
          name: t('From Taiwan', '台灣出發', '台湾発', '대만 출발'),
          cards: [
            card('okinawa', {
              label: t('No flight', '免搭機', '飛行機いらず', '항공편 불필요'),
              highlightText: t(
                'Deposit TWD 5,000 per guest',
                '每人訂金 5,000 元',
                '予約金 お一人様 TWD 5,000',
                '예약금 1인당 TWD 5,000',
              ),
            }),
            card('japanKorea', {
              url: site('journey/msc/'),
              additionalText1: t('Leaves every week', '每週出發', '毎週出発', '매주 출발'),
            }),
          ],
        },
        {
          tabId: 'from-japan',
          name: t('From Japan', '日本出發', '日本発', '일본 출발'),
          cards: [card('tokyo'), card('tokyoLong')],
        },
      ],
    },
    {
      secId: 'first-time',
      name: t('Your first cruise', '第一次搭郵輪', 'はじめてのクルーズ', '첫 크루즈'),
      description: '',
      tabs: [
        {
          tabId: 'short',
          name: '',
          cards: [card('okinawa', { url: site('journey/resort-world-one/') }), card('tokyo')],
        },
      ],
    },
  ];
}

/**
 * The same questions serve the landing page and the page of each line, so an answer has to hold
 * for all lines.
 */
function questions(locale: Locale) {
  const t = (en: string, zh: string, ja: string, ko: string) => names(en, zh, ja, ko)[locale];
  // Each group is an id, a name and its pairs of question and answer. faq turns this into two
  // types, booking and board, and a flat list of two entries that carry their type. The answers
  // are markdown, hence the asterisks, and the days are part of the text, so a new limit has to be
  // changed in four languages.
  return faq(t('Good to know', '常見問題', 'よくある質問', '자주 묻는 질문'), [
    [
      'booking',
      t('Booking', '訂位', '予約', '예약'),
      [
        [
          t(
            'Can I pay a deposit first?',
            '可以先付訂金嗎？',
            '先に予約金だけ払えますか？',
            '예약금만 먼저 낼 수 있나요?',
          ),
          t(
            'Yes, up to 31 days before you leave. The rest is due **30 days** before.',
            '可以，出發 31 天前都能先付訂金，尾款於出發 **30 天**前付清。',
            'はい、出発の 31 日前まで可能です。残金は **30 日前**までにお支払いください。',
            '네, 출발 31일 전까지 가능합니다. 잔금은 **30일** 전까지 내세요.',
          ),
        ],
      ],
    ],
    [
      'board',
      t('On board', '船上', '船内', '선내'),
      [
        [
          t('Are meals included?', '餐食有包含嗎？', '食事は含まれますか？', '식사가 포함되나요?'),
          t(
            'All main restaurants are.',
            '主餐廳皆已包含。',
            'メインレストランはすべて含まれます。',
            '메인 레스토랑은 모두 포함됩니다.',
          ),
        ],
      ],
    ],
  ]);
}

/**
 * Three calls to action, which the pages spread at their top level. Its keys therefore become
 * fields of the page beside `faq` and `heading`, and a new one must not share a name with those,
 * as it would replace them.
 */
function actions(locale: Locale) {
  const t = (en: string, zh: string, ja: string, ko: string) => names(en, zh, ja, ko)[locale];
  // A line break in a description parts two separate points, so translations need to keep the same
  // number of them.
  return {
    b2a: {
      title: t('For travel agents', '同業合作', '旅行会社の方へ', '여행사 제휴'),
      description: t(
        'Prices for agents\nYour own contact',
        '同業專屬價格\n專人服務窗口',
        '業者向け価格\n専任の担当者',
        '여행사 전용 요금\n전담 담당자',
      ),
      imageUrl: picture('city', 'agents'),
      btn: t('Get in touch', '聯絡我們', 'お問い合わせ', '문의하기'),
      url: site('contact-us/'),
    },
    mice: {
      title: t('Meetings at sea', '企業包船', '船上で会議を', '선상 회의'),
      description: t(
        'For groups from 20 guests.',
        '20 人以上團體適用。',
        '20 名様から承ります。',
        '20명 이상 단체 대상.',
      ),
      imageUrl: picture('cruise', 'meeting'),
      btn: t('Ask for an offer', '索取報價', '見積もりを依頼', '견적 요청'),
      url: site('contact-us/?topic=mice'),
    },
    lineGroup: {
      title: t('Join our cruise group', '加入郵輪社群', 'クルーズ仲間に参加', '크루즈 모임 가입'),
      description: t(
        'Last-minute cabins first\nTips from other guests',
        '搶先得知清艙優惠\n旅友經驗分享',
        '直前割引をいち早く\n旅行者の体験談',
        '마감 임박 객실 먼저 보기\n여행자 후기',
      ),
      imageUrl: picture('member', 'group'),
      btn: t('Join', '加入', '参加する', '가입'),
      url: 'https://line.test/cruise-group',
    },
  };
}

/** The way into cruises, with everything on offer. */
export function cruiseLanding(locale: Locale) {
  const t = (en: string, zh: string, ja: string, ko: string) => names(en, zh, ja, ko)[locale];
  // The brands follow the order of LINES. The value cards are pairs of title and text whose
  // picture comes from their position, value-1 to value-3, so moving a card also changes its icon.
  // The banner links name an item and a line by hand and don't follow changes in the tables.
  return {
    heading: { title: t('Out to sea', '出發，航向大海', '海へ出よう', '바다로 떠나요') },
    banners: [
      { imageUrl: picture('cruise', 'banner-spring'), linkUrl: site('cruise/item/9001') },
      { imageUrl: picture('cruise', 'banner-summer'), linkUrl: site('cruise/line/pearl') },
    ],
    curateSections: sections(locale),
    brandSection: {
      title: t('Cruise lines', '郵輪公司', 'クルーズ会社', '크루즈 회사'),
      description: t(
        'Each has a character of its own.',
        '每一家都有自己的個性。',
        'それぞれに個性があります。',
        '저마다 개성이 있습니다.',
      ),
      brands: Object.entries(LINES).map(([key, name]) => ({
        name: name[locale],
        url: site(`cruise/line/${key}`),
        imageUrl: picture('cruise', `line-${key}`),
      })),
    },
    valueSection: {
      title: t('Why with us', '為什麼選擇我們', '選ばれる理由', '저희와 함께하는 이유'),
      cards: [
        [
          t('Clear prices', '價格透明', '明朗な料金', '투명한 요금'),
          t('Taxes and port fees are in.', '已含稅金與港務費。', '税金・港湾費込み。', '세금과 항만비 포함.'),
        ],
        [
          t('A person to ask', '專人諮詢', '専門スタッフ', '전문 상담'),
          t('Every day from 9 to 18.', '每日 9:00–18:00。', '毎日 9:00〜18:00。', '매일 9:00–18:00.'),
        ],
        [
          t('Pay in two parts', '分次付款', '分割払い', '분할 결제'),
          t(
            'First the deposit, then the rest.',
            '先付訂金，再付尾款。',
            'まず予約金、次に残金。',
            '예약금 먼저, 잔금은 나중에.',
          ),
        ],
      ].map(([title, content], index) => ({ title, content, imageUrl: picture('icon', `value-${index + 1}`) })),
    },
    faq: questions(locale),
    ...actions(locale),
  };
}

/** All cruise lines with their pages, in the order of their tabs. */
export function cruiseLines(locale: Locale) {
  const card = createCard(locale);
  // Object.keys is typed as plain strings, so the cast brings back the keys that card accepts.
  const sailings = Object.keys(SAILINGS) as Sailing[];
  // Each line gets the sailings that name it: aurora has okinawa and tokyo, nova has tokyoLong,
  // pearl has japanKorea. A line without sailings would still get its page, with an empty list of
  // cards. For nova, the second, the spread of `false` adds nothing, so its page has no `b2a`,
  // `mice` or `lineGroup`.
  return Object.fromEntries(
    Object.entries(LINES).map(([key, name], index) => [
      key,
      {
        info: { mainTabId: key, name: name[locale] },
        heading: {
          title: name[locale],
          description: DESCRIPTION[locale],
          // The name stands on it in white, which can't be read on a ship.
          imageUrl: picture('nature', `heading-${key}`),
          logoImageUrl: picture('icon', `logo-${key}`),
        },
        curateSections: [
          {
            secId: 'season',
            name: names('Our cruises', '精選航程', 'おすすめの航路', '추천 항로')[locale],
            description: '',
            tabs: [
              {
                tabId: 'all',
                name: '',
                cards: sailings.filter((sailing) => SAILINGS[sailing].line === key).map((sailing) => card(sailing)),
              },
            ],
          },
        ],
        faq: questions(locale),
        // The second line has nothing to add.
        ...(index !== 1 && actions(locale)),
      },
    ]),
  );
}
