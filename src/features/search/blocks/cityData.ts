// The stand-in back end reads these places too, so this file imports nothing.

export type PlaceNames = Record<'en-us' | 'zh-tw' | 'zh-cn' | 'ja-jp' | 'ko-kr', string>;

/** A city, or an area inside one. */
export interface CityEntry {
  /** Of the city, also for an area: entries of one city share it. */
  id: number;
  name: PlaceNames;
  coordinate: { latitude: number; longitude: number };
  /** The area of its group that lists it. */
  area: number;
  /** Left out where the whole group lies in one country. */
  countryId?: number;
  type?: 'area';
  areaId?: number;
  /** The city or province around an area. */
  city?: PlaceNames;
  /** Left out where it follows from the English name. */
  identifier?: string;
  /** Only ever recommended, because the list names its areas. */
  isHiddenInCityList?: boolean;
}

export interface CityGroup {
  /** Its main country. */
  id: number;
  name: PlaceNames;
  area: { id: number; name?: PlaceNames; area?: string }[];
  cities: CityEntry[];
  /** Ids of the recommended entries. */
  promote: number[];
}

/** City id, the five names, latitude, longitude, and what else there is to say. */
type Row = [
  id: number,
  en: string,
  zhTw: string,
  zhCn: string,
  ja: string,
  ko: string,
  latitude: number,
  longitude: number,
  more?: Pick<CityEntry, 'countryId' | 'areaId' | 'city' | 'identifier' | 'isHiddenInCityList'>,
];

function names(en: string, zhTw: string, zhCn: string, ja: string, ko: string): PlaceNames {
  return { 'en-us': en, 'zh-tw': zhTw, 'zh-cn': zhCn, 'ja-jp': ja, 'ko-kr': ko };
}

function group(
  head: Pick<CityGroup, 'id' | 'name' | 'promote'>,
  areas: { name?: PlaceNames; area?: string; cities: Row[] }[],
): CityGroup {
  return {
    ...head,
    area: areas.map(({ cities: _, ...area }, index) => ({ id: index + 1, ...area })),
    cities: areas.flatMap(({ cities }, index) =>
      cities.map(([id, en, zhTw, zhCn, ja, ko, latitude, longitude, more]) => ({
        id,
        name: names(en, zhTw, zhCn, ja, ko),
        coordinate: { latitude, longitude },
        area: index + 1,
        ...(more?.areaId && { type: 'area' as const }),
        ...more,
      })),
    ),
  };
}

const GYEONGGI_DO = names('Gyeonggi-do', '京畿道', '京畿道', '京畿道', '경기도');
const GANGWON_DO = names('Gangwon-do', '江原道', '江原道', '江原道', '강원도');
const JEOLLABUK_DO = names('Jeollabuk-do', '全羅北道', '全罗北道', '全羅北道', '전라북도');
const GYEONGSANGBUK_DO = names('Gyeongsangbuk-do', '慶尚北道', '庆尚北道', '慶尚北道', '경상북도');
const JEJU_DO = names('Jeju-do', '濟州道', '济州道', '済州道', '제주도');
const CHONBURI = names('Chonburi', '春武里府', '春武里府', 'チョンブリー県', '촌부리 주');
const PRACHUAP_KHIRI_KHAN = names(
  'Prachuap Khiri Khan',
  '班武里府',
  '班武里府',
  'プラチュワップキーリーカン県',
  '쁘라쭈압키리칸 주',
);
const KIEN_GIANG = names('Kien Giang Province', '堅江省', '坚江省', 'キエンザン省', '끼엔장 성');
const AKLAN = names('Aklan Province', '阿克蘭省', '阿克兰省', 'アクラン州', '아클란 주');
const ONTARIO = names('Ontario', '安大略省', '安大略省', 'オンタリオ州', '온타리오 주');
const CATALONIA = names('Catalunya', '加泰隆尼亞', '加泰罗尼亚', 'カタルーニャ州', '카탈루냐');
const LAZIO = names('Lazio', '拉吉歐', '拉齐奥', 'ラツィオ州', '라치오');
const TUSCANY = names('Toscana', '托斯卡尼', '托斯卡纳', 'トスカーナ州', '토스카나');
const NOORD_HOLLAND = names('Provincie Noord-Holland', '北荷蘭省', '北荷兰省', '北ホラント州', '노르트홀란트 주');

/** The destinations that the app offers without asking the server, by group of countries. */
export const CITY_DATA: Readonly<Record<string, CityGroup>> = {
  EU: group({ id: 33, name: names('Europe', '歐洲', '欧洲', 'ヨーロッパ', '유럽'), promote: [225, 210, 215, 216] }, [
    {
      name: names('Western Europe', '西歐', '西欧', '西ヨーロッパ', '서유럽'),
      cities: [
        [225, 'Paris', '巴黎', '巴黎', 'パリ', '파리', 48.8566, 2.3522, { countryId: 19 }],
        [224, 'Greater London District', '倫敦', '伦敦', 'ロンドン', '런던', 51.5074, -0.1278, { countryId: 20 }],
        [209, 'Berlin', '柏林', '柏林', 'ベルリン', '베를린', 52.52, 13.405, { countryId: 21 }],
        [
          214,
          'Amsterdam',
          '阿姆斯特丹',
          '阿姆斯特丹',
          'アムステルダム',
          '암스테르담',
          52.3676,
          4.9041,
          { areaId: 4408, city: NOORD_HOLLAND, countryId: 23 },
        ],
      ],
    },
    {
      name: names('Southern Europe', '南歐', '南欧', '南ヨーロッパ', '남유럽'),
      cities: [
        [
          210,
          'Barcelona',
          '巴塞隆納',
          '巴塞罗那',
          'バルセロナ',
          '바르셀로나',
          41.3874,
          2.1686,
          { areaId: 4404, city: CATALONIA, countryId: 25 },
        ],
        [211, 'Madrid', '馬德里', '马德里', 'マドリード', '마드리드', 40.4168, -3.7038, { countryId: 25 }],
        [212, 'Rome', '羅馬', '罗马', 'ローマ', '로마', 41.9028, 12.4964, { areaId: 4406, city: LAZIO, countryId: 22 }],
        [
          213,
          'Florence',
          '佛羅倫斯',
          '佛罗伦萨',
          'フィレンツェ',
          '피렌체',
          43.7696,
          11.2558,
          { areaId: 4407, city: TUSCANY, countryId: 22 },
        ],
      ],
    },
    {
      name: names('Central Europe', '中歐', '中欧', '中央ヨーロッパ', '중유럽'),
      cities: [[215, 'Vienna', '維也納', '维也纳', 'ウィーン', '빈', 48.2082, 16.3738, { countryId: 26 }]],
    },
    {
      name: names('Eastern Europe', '東歐', '东欧', '東ヨーロッパ', '동유럽'),
      cities: [[216, 'Praha', '布拉格', '布拉格', 'プラハ', '프라하', 50.0755, 14.4378, { countryId: 48 }]],
    },
  ]),
  HK_MO: group(
    {
      id: 5,
      name: names('Hong Kong and Macau', '港澳', '港澳', '香港とマカオ', '홍콩과 마카오'),
      promote: [171, 170, 169, 191],
    },
    [
      {
        name: names('Hong Kong', '香港', '香港', '香港', '홍콩'),
        cities: [
          [171, 'Hong Kong Island', '香港島', '香港岛', '香港島', '홍콩섬', 22.2588, 114.1911, { countryId: 5 }],
          [170, 'Kowloon', '九龍', '九龙', '九龍', '구룡', 22.3167, 114.1819, { countryId: 5 }],
          [169, 'The New Territories', '新界', '新界', '新界', '신계', 22.3845, 114.1429, { countryId: 5 }],
        ],
      },
      {
        name: names('Macau', '澳門', '澳门', 'マカオ', '마카오'),
        cities: [[191, 'Macau', '澳門', '澳门', 'マカオ', '마카오', 22.1987, 113.5439, { countryId: 9 }]],
      },
    ],
  ),
  JP: group({ id: 2, name: names('Japan', '日本', '日本', '日本', '일본'), promote: [24, 26, 25, 30] }, [
    {
      name: names('Hokkaido', '北海道', '北海道', '北海道', '홋카이도'),
      cities: [[31, 'Hokkaido', '北海道', '北海道', '北海道', '홋카이도', 43.0618, 141.3545]],
    },
    {
      name: names('Tohoku', '東北', '东北', '東北', '도호쿠'),
      cities: [
        [42, 'Miyagi-ken', '宮城縣', '宫城县', '宮城県', '미야기 현', 38.2682, 140.8694],
        [146, 'Fukushima-ken', '福島縣', '福岛县', '福島県', '후쿠시마 현', 37.7608, 140.4747],
        [151, 'Akita-ken', '秋田縣', '秋田县', '秋田県', '아키타 현', 39.72, 140.1025],
        [152, 'Aomori-ken', '青森縣', '青森县', '青森県', '아오모리 현', 40.8222, 140.7474],
        [154, 'Iwate-ken', '岩手縣', '岩手县', '岩手県', '이와테 현', 39.7021, 141.1545],
        [166, 'Yamagata-ken', '山形縣', '山形县', '山形県', '야마가타 현', 38.2554, 140.3396],
      ],
    },
    {
      name: names('Kanto', '關東', '关东', '関東', '간토'),
      cities: [
        [24, 'Tokyo Prefecture', '東京都', '东京都', '東京都', '도쿄 도', 35.703, 139.735],
        [33, 'Chiba-ken', '千葉縣', '千叶县', '千葉県', '지바 현', 35.6074, 140.1065],
        [34, 'Kanagawa-ken', '神奈川縣', '神奈川县', '神奈川県', '가나가와 현', 35.4437, 139.638],
        [39, 'Saitama-ken', '埼玉縣', '埼玉县', '埼玉県', '사이타마 현', 35.8617, 139.6455],
        [40, 'Ibaraki-ken', '茨城縣', '茨城县', '茨城県', '이바라키 현', 36.3418, 140.4468],
        [44, 'Yamanashi-ken', '山梨縣', '山梨县', '山梨県', '야마나시 현', 35.6642, 138.5684],
        [153, 'Gunma-ken', '群馬縣', '群马县', '群馬県', '군마 현', 36.3895, 139.0634],
        [163, 'Tochigi-ken', '栃木縣', '栃木县', '栃木県', '도치기 현', 36.5551, 139.8828],
      ],
    },
    {
      name: names('Chubu', '中部', '中部', '中部', '주부'),
      cities: [
        [35, 'Aichi-ken', '愛知縣', '爱知县', '愛知県', '아이치 현', 35.1815, 136.9066],
        [37, 'Nagano-ken', '長野縣', '长野县', '長野県', '나가노 현', 36.6485, 138.1942],
        [45, 'Gifu-ken', '岐阜縣', '岐阜县', '岐阜県', '기후 현', 35.4233, 136.7606],
        [46, 'Shizuoka-ken', '靜岡縣', '静冈县', '静岡県', '시즈오카 현', 34.9756, 138.3828],
        [47, 'Fukui-ken', '福井縣', '福井县', '福井県', '후쿠이 현', 36.0641, 136.2196],
        [147, 'Ishikawa-ken', '石川縣', '石川县', '石川県', '이시카와 현', 36.5613, 136.6562],
        [160, 'Niigata-ken', '新潟縣', '新潟县', '新潟県', '니가타 현', 37.9161, 139.0364],
        [165, 'Toyama-ken', '富山縣', '富山县', '富山県', '도야마 현', 36.6953, 137.2113],
      ],
    },
    {
      name: names('Kansai', '關西', '关西', '関西', '간사이'),
      cities: [
        [25, 'Osaka Prefecture', '大阪府', '大阪府', '大阪府', '오사카 부', 34.6937, 135.5023],
        [26, 'Kyoto Prefecture', '京都府', '京都府', '京都府', '교토 부', 35.0116, 135.7681],
        [36, 'Nara-ken', '奈良縣', '奈良县', '奈良県', '나라 현', 34.6851, 135.8048],
        [41, 'Hyogo-ken', '兵庫縣', '兵库县', '兵庫県', '효고 현', 34.6901, 135.1955],
        [43, 'Wakayama-ken', '和歌山縣', '和歌山县', '和歌山県', '와카야마 현', 34.226, 135.1675],
        [48, 'Mie-ken', '三重縣', '三重县', '三重県', '미에 현', 34.7303, 136.5086],
        [148, 'Shiga-ken', '滋賀縣', '滋贺县', '滋賀県', '시가 현', 35.0045, 135.8686],
      ],
    },
    {
      name: names('Chugoku', '中國地方', '中国地方', '中国', '주고쿠'),
      cities: [
        [38, 'Hiroshima-ken', '廣島縣', '广岛县', '広島県', '히로시마 현', 34.3853, 132.4553],
        [145, 'Shimane-ken', '島根縣', '岛根县', '島根県', '시마네 현', 35.4723, 133.0505],
        [161, 'Okayama-ken', '岡山縣', '冈山县', '岡山県', '오카야마 현', 34.6551, 133.9195],
        [164, 'Tottori-ken', '鳥取縣', '鸟取县', '鳥取県', '돗토리 현', 35.5011, 134.2351],
        [167, 'Yamaguchi-ken', '山口縣', '山口县', '山口県', '야마구치 현', 34.1859, 131.4706],
      ],
    },
    {
      name: names('Shikoku', '四國', '四国', '四国', '시코쿠'),
      cities: [
        [67, 'Ehime-ken', '愛媛縣', '爱媛县', '愛媛県', '에히메 현', 33.8416, 132.7657],
        [150, 'Tokushima-ken', '德島縣', '德岛县', '徳島県', '도쿠시마 현', 34.0658, 134.5593],
        [155, 'Kagawa-ken', '香川縣', '香川县', '香川県', '가가와 현', 34.3401, 134.0434],
        [157, 'Kochi-ken', '高知縣', '高知县', '高知県', '고치 현', 33.5597, 133.5311],
      ],
    },
    {
      name: names('Kyushu', '九州', '九州', '九州', '규슈'),
      cities: [
        [32, 'Fukuoka', '福岡', '福冈', '福岡', '후쿠오카', 33.5902, 130.4017],
        [49, 'Kumamoto-ken', '熊本縣', '熊本县', '熊本県', '구마모토 현', 32.8032, 130.7079],
        [149, 'Oita-ken', '大分縣', '大分县', '大分県', '오이타 현', 33.2382, 131.6126],
        [156, 'Kagoshima-ken', '鹿兒島縣', '鹿儿岛县', '鹿児島県', '가고시마 현', 31.5966, 130.5571],
        [158, 'Miyazaki-ken', '宮崎縣', '宫崎县', '宮崎県', '미야자키 현', 31.9077, 131.4202],
        [159, 'Nagasaki-ken', '長崎縣', '长崎县', '長崎県', '나가사키 현', 32.7503, 129.8777],
        [162, 'Saga-ken', '佐賀縣', '佐贺县', '佐賀県', '사가 현', 33.2635, 130.3009],
      ],
    },
    {
      name: names('Okinawa', '沖繩', '冲绳', '沖縄', '오키나와'),
      cities: [[30, 'Okinawa', '沖繩', '冲绳', '沖縄', '오키나와', 26.2124, 127.6809]],
    },
  ]),
  KR: group({ id: 6, name: names('Korea', '韓國', '韓国', '韓国', '한국'), promote: [50, 51, 66, 52] }, [
    {
      name: names(
        'Special City/Metropolitan City',
        '特別市、廣域市',
        '特别市、广域市',
        '特別市・広域市',
        '특별시/광역시',
      ),
      cities: [
        [50, 'Seoul', '首爾', '首尔', 'ソウル', '서울', 37.5665, 126.978],
        [51, 'Busan', '釜山', '釜山', '釜山', '부산', 35.1796, 129.0756],
        [53, 'Incheon', '仁川', '仁川', '仁川', '인천', 37.4563, 126.7052],
        [
          66,
          'Jeju',
          '濟州',
          '济州',
          '済州',
          '제주',
          33.486,
          126.489,
          { identifier: 'jeju_do', isHiddenInCityList: true },
        ],
        [52, 'Daegu', '大邱', '大邱', '大邱', '대구', 35.8714, 128.6014],
      ],
    },
    {
      name: names('Gyeonggi-do', '京畿道', '京畿道', '京畿道', '경기도'),
      cities: [
        [58, 'Suwon_Si', '水原', '水原', '水原', '수원', 37.2636, 127.0286, { areaId: 777, city: GYEONGGI_DO }],
        [58, 'Gimpo_Si', '金浦', '金浦', '金浦', '김포', 37.6152, 126.7156, { areaId: 792, city: GYEONGGI_DO }],
        [58, 'Gapyeong_Gun', '加平', '加平', '加平', '가평', 37.8315, 127.5099, { areaId: 807, city: GYEONGGI_DO }],
        [58, 'Yongin_Si', '龍仁', '龙仁', '龍仁', '용인', 37.2411, 127.1776, { areaId: 781, city: GYEONGGI_DO }],
        [58, 'Pocheon_Si', '抱川', '抱川', '抱川', '포천', 37.8949, 127.2003, { areaId: 805, city: GYEONGGI_DO }],
        [58, 'Paju_Si', '坡州', '坡州', '坡州', '파주', 37.7599, 126.7799, { areaId: 803, city: GYEONGGI_DO }],
      ],
    },
    {
      name: names('Gangwon-do', '江原道', '江原道', '江原道', '강원도'),
      cities: [
        [59, 'Chuncheon_Si', '春川', '春川', '春川', '춘천', 37.8813, 127.73, { areaId: 808, city: GANGWON_DO }],
        [59, 'Gangneung_Si', '江陵', '江陵', '江陵', '강릉', 37.7519, 128.8761, { areaId: 810, city: GANGWON_DO }],
        [59, 'Sokcho_Si', '束草', '束草', '束草', '속초', 38.207, 128.5918, { areaId: 813, city: GANGWON_DO }],
        [59, 'Donghae_Si', '東海', '东海', '東海', '동해', 37.5247, 129.1143, { areaId: 811, city: GANGWON_DO }],
        [59, 'Pyeongchang_Gun', '平昌', '平昌', '平昌', '평창', 37.3704, 128.3902, { areaId: 818, city: GANGWON_DO }],
        [59, 'Yangyang_Gun', '襄陽', '襄阳', '襄陽', '양양', 38.0754, 128.6191, { areaId: 825, city: GANGWON_DO }],
        [59, 'Hongcheon_Gun', '洪川', '洪川', '洪川', '홍천', 37.6971, 127.8888, { areaId: 815, city: GANGWON_DO }],
      ],
    },
    {
      name: names('Jeollabuk-do/Jeollanam-do', '全羅道', '全罗道', '全羅道', '전라도'),
      cities: [
        [62, 'Jeonju_Si', '全州', '全州', '全州', '전주', 35.8242, 127.148, { areaId: 852, city: JEOLLABUK_DO }],
      ],
    },
    {
      name: names('Gyeongsangbuk-do/Gyeongsangnam-do', '慶尚道', '庆尚道', '慶尚道', '경상도'),
      cities: [
        [64, 'Gyeongju_Si', '慶州', '庆州', '慶州', '경주', 35.838, 129.213, { areaId: 889, city: GYEONGSANGBUK_DO }],
        [64, 'Pohang_Si', '浦項', '浦项', '浦項', '포항', 35.838, 129.213, { areaId: 888, city: GYEONGSANGBUK_DO }],
        [64, 'Andong_Si', '安東', '安东', '安東', '안동', 35.838, 129.213, { areaId: 891, city: GYEONGSANGBUK_DO }],
      ],
    },
    {
      name: names(
        'Jeju Special Self-Governing Province',
        '濟州特別自治道',
        '济州特别自治道',
        '済州特別自治道',
        '제주특별자치도',
      ),
      cities: [
        [66, 'Jeju_Si', '濟州市', '济州市', '済州市', '제주시', 33.486, 126.489, { areaId: 929, city: JEJU_DO }],
        [66, 'Seogwipo_Si', '西歸浦', '西归浦', '西帰浦', '서귀포', 33.486, 126.489, { areaId: 930, city: JEJU_DO }],
      ],
    },
  ]),
  NZ_AU: group(
    {
      id: 28,
      name: names('New Zealand and Australia', '紐澳', '新澳', 'ニュージーランドとオーストラリア', '뉴질랜드와 호주'),
      promote: [221, 222, 223],
    },
    [
      {
        name: names('New Zealand', '紐西蘭', '新西兰', 'ニュージーランド', '뉴질랜드'),
        cities: [
          [
            221,
            'Auckland District',
            '奧克蘭',
            '奥克兰',
            'オークランド',
            '오클랜드',
            -36.8485,
            174.7633,
            { countryId: 28 },
          ],
        ],
      },
      {
        name: names('Australia', '澳洲', '澳大利亚', 'オーストラリア', '호주'),
        cities: [
          [222, 'Greater Sydney District', '雪梨', '悉尼', 'シドニー', '시드니', -33.8688, 151.2093, { countryId: 27 }],
          [
            223,
            'Melbourne District',
            '墨爾本',
            '墨尔本',
            'メルボルン',
            '멜버른',
            -37.8136,
            144.9631,
            { countryId: 27 },
          ],
        ],
      },
    ],
  ),
  SEA: group(
    {
      id: 14,
      name: names('Southeast Asia', '東南亞', '东南亚', '東南アジア', '동남아시아'),
      promote: [194, 196, 192, 199],
    },
    [
      {
        name: names('Vietnam', '越南', '越南', 'ベトナム', '베트남'),
        cities: [
          [
            192,
            'Ho Chi Minh City',
            '胡志明市',
            '胡志明市',
            'ホーチミン',
            '호찌민',
            10.8231,
            106.6297,
            { countryId: 14 },
          ],
          [193, 'Hanoi', '河內', '河内', 'ハノイ', '하노이', 21.0278, 105.8342, { countryId: 14 }],
          [194, 'Da Nang', '峴港', '岘港', 'ダナン', '다낭', 16.0544, 108.2022, { countryId: 14 }],
          [
            195,
            'Phu Quoc City(Phu Quoc Island)',
            '富國島',
            '富国岛',
            'フーコック島',
            '푸꾸옥',
            10.2899,
            103.984,
            { areaId: 3773, city: KIEN_GIANG, countryId: 14 },
          ],
        ],
      },
      {
        name: names('Indonesia', '印尼', '印度尼西亚', 'インドネシア', '인도네시아'),
        cities: [
          [
            196,
            'Bali Province(Bali Island)',
            '峇里島',
            '巴厘岛',
            'バリ島',
            '발리',
            -8.4095,
            115.1889,
            { countryId: 36 },
          ],
        ],
      },
      {
        name: names('Philippines', '菲律賓', '菲律宾', 'フィリピン', '필리핀'),
        cities: [
          [197, 'Metro Manila', '馬尼拉', '马尼拉', 'マニラ', '마닐라', 14.5995, 120.9842, { countryId: 58 }],
          [198, 'Cebu', '宿霧', '宿务', 'セブ', '세부', 10.3157, 123.8854, { countryId: 58 }],
          [
            199,
            'Malay(Boracay)',
            '長灘島',
            '长滩岛',
            'ボラカイ島',
            '보라카이',
            11.9674,
            121.9248,
            { areaId: 3797, city: AKLAN, countryId: 58 },
          ],
        ],
      },
    ],
  ),
  SG_MY: group(
    {
      id: 10,
      name: names('SG and MY', '新馬', '新马', 'シンガポールとマレーシア', '싱가포르와 말레이시아'),
      promote: [172, 186, 182],
    },
    [
      {
        name: names('Singapore', '新加坡', '新加坡', 'シンガポール', '싱가포르'),
        cities: [
          [172, 'Singapore', '新加坡', '新加坡', 'シンガポール', '싱가포르', 1.3521, 103.8198, { countryId: 10 }],
        ],
      },
      {
        name: names('Malaysia', '馬來西亞', '马来西亚', 'マレーシア', '말레이시아'),
        cities: [
          [
            186,
            'Federal Territory of Kuala Lumpur',
            '吉隆坡',
            '吉隆坡',
            'クアラルンプール',
            '쿠알라룸푸르',
            3.139,
            101.6869,
            { countryId: 8 },
          ],
          [182, 'Penang State', '檳城', '槟城', 'ペナン', '페낭', 5.4141, 100.3288, { countryId: 8 }],
        ],
      },
    ],
  ),
  TH: group({ id: 13, name: names('Thailand', '泰國', '泰国', 'タイ', '태국'), promote: [68, 81, 109, 76] }, [
    {
      area: '泰國',
      cities: [
        [68, 'Bangkok', '曼谷', '曼谷', 'バンコク', '방콕', 13.7563, 100.5018],
        [81, 'Chiang Mai', '清邁', '清迈', 'チェンマイ', '치앙마이', 18.7883, 98.9853],
        [109, 'Phuket', '普吉島', '普吉岛', 'プーケット', '푸껫', 7.8804, 98.3923],
        [
          76,
          'Pattaya City',
          '芭達雅',
          '芭提雅',
          'パタヤ',
          '파타야',
          12.9236,
          100.8825,
          { areaId: 1915, city: CHONBURI },
        ],
        [135, 'Suratthani', '蘇美、帕岸島', '素叻他尼府', 'スラータニー', '수랏타니', 9.574, 100.07],
        [
          97,
          'Hua Hin',
          '華欣',
          '華欣',
          'ホア ヒン',
          '후아힌',
          12.55609,
          99.96055,
          { identifier: 'amphoe-hua-hin', areaId: 1362, city: PRACHUAP_KHIRI_KHAN },
        ],
        [69, 'Krabi', '喀比', '甲米', 'クラビ', '끄라비', 8.0863, 98.9063],
      ],
    },
  ]),
  TW: group({ id: 1, name: names('Taiwan', '台灣', '台湾', '台湾', '대만'), promote: [6, 5, 8, 4] }, [
    {
      name: names('North', '北部', '北部', '北部', '북부'),
      cities: [
        [1, 'Keelung City', '基隆市', '基隆市', '基隆市', '지룽 시', 25.1283, 121.7419],
        [6, 'Taipei City', '台北市', '台北市', '台北市', '타이베이 시', 25.044, 121.528],
        [8, 'Yilan County', '宜蘭縣', '宜兰县', '宜蘭県', '이란 현', 24.7021, 121.7378],
        [19, 'Taoyuan City', '桃園市', '桃园市', '桃園市', '타오위안 시', 24.9936, 121.301],
        [21, 'New Taipei City', '新北市', '新北市', '新北市', '신베이 시', 25.0169, 121.4628],
        [22, 'Hsinchu City', '新竹市', '新竹市', '新竹市', '신주 시', 24.8138, 120.9675],
        [23, 'Hsinchu County', '新竹縣', '新竹县', '新竹県', '신주 현', 24.8387, 121.0178],
      ],
    },
    {
      name: names('Central', '中部', '中部', '中部', '중부'),
      cities: [
        [2, 'Nantou County', '南投縣', '南投县', '南投県', '난터우 현', 23.9157, 120.6639],
        [5, 'Taichung City', '台中市', '台中市', '台中市', '타이중 시', 24.1477, 120.6736],
        [10, 'Changhua County', '彰化縣', '彰化县', '彰化県', '장화 현', 24.0809, 120.5385],
        [16, 'Miaoli County', '苗栗縣', '苗栗县', '苗栗県', '먀오리 현', 24.5602, 120.8214],
        [17, 'Yunlin County', '雲林縣', '云林县', '雲林県', '윈린 현', 23.7092, 120.4313],
      ],
    },
    {
      name: names('South', '南部', '南部', '南部', '남부'),
      cities: [
        [4, 'Tainan City', '台南市', '台南市', '台南市', '타이난 시', 22.9908, 120.2133],
        [9, 'Pingtung County', '屏東縣', '屏东县', '屏東県', '핑둥 현', 22.6828, 120.4879],
        [11, 'Chiayi City', '嘉義市', '嘉义市', '嘉義市', '자이 시', 23.4801, 120.4491],
        [12, 'Chiayi County', '嘉義縣', '嘉义县', '嘉義県', '자이 현', 23.4518, 120.2555],
        [14, 'Kaohsiung City', '高雄市', '高雄市', '高雄市', '가오슝 시', 22.6273, 120.3014],
      ],
    },
    {
      name: names('East', '東部', '东部', '東部', '동부'),
      cities: [
        [7, 'Taitung County', '台東縣', '台东县', '台東県', '타이둥 현', 22.7583, 121.1444],
        [13, 'Hualien County', '花蓮縣', '花莲县', '花蓮県', '화롄 현', 23.9872, 121.6016],
      ],
    },
    {
      name: names('Outlying islands', '離島', '离岛', '離島', '외곽 섬'),
      cities: [
        [15, 'Kinmen County', '金門縣', '金门县', '金門県', '진먼 현', 24.4493, 118.3767],
        [18, 'Matsu', '馬祖', '马祖', '馬祖', '마쭈', 26.1602, 119.9517],
        [20, 'Penghu County', '澎湖縣', '澎湖县', '澎湖県', '펑후 현', 23.5711, 119.5793],
      ],
    },
  ]),
  US_CA: group(
    {
      id: 56,
      name: names('US and Canada', '美加', '美加', 'アメリカ合衆国とカナダ', '미국과 캐나다'),
      promote: [217, 218, 219, 202],
    },
    [
      {
        name: names('United States', '美國', '美国', 'アメリカ', '미국'),
        cities: [
          [217, 'New York City', '紐約', '纽约', 'ニューヨーク', '뉴욕', 40.7128, -74.006, { countryId: 56 }],
          [
            218,
            'Los Angeles County',
            '洛杉磯',
            '洛杉矶',
            'ロサンゼルス',
            '로스앤젤레스',
            34.0522,
            -118.2437,
            { countryId: 56 },
          ],
          [
            219,
            'San Francisco City and County',
            '舊金山',
            '旧金山',
            'サンフランシスコ',
            '샌프란시스코',
            37.7749,
            -122.4194,
            { countryId: 56 },
          ],
          [202, 'Hawaii', '夏威夷', '夏威夷', 'ハワイ', '하와이', 21.3069, -157.8583, { countryId: 56 }],
        ],
      },
      {
        name: names('Canada', '加拿大', '加拿大', 'カナダ', '캐나다'),
        cities: [
          [
            203,
            'Toronto City',
            '多倫多市',
            '多伦多市',
            'トロント市',
            '토론토 시',
            43.65107,
            -79.347015,
            { areaId: 3865, city: ONTARIO, countryId: 11 },
          ],
        ],
      },
    ],
  ),
};
