import { CITY_DATA, type CityEntry } from '../../src/features/search/blocks/cityData.ts';
import type { Names } from '../basics.ts';
import type { Place } from '../db.ts';
import { names } from '../locales.ts';

/**
 * The names on the region browser's picture tiles, which find their place by exactly this text, and those that the home
 * screen gives to places which the catalogue calls otherwise.
 */
const TILES: Record<string, Names> = {
  'city-35': names('Aichi (Nagoya)', '愛知（名古屋）', '愛知（名古屋）', '아이치(나고야)'),
  'city-221': names('Auckland', '奧克蘭', 'オークランド', '오클랜드'),
  'city-68': names('Bangkok', '曼谷', 'バンコク', '방콕'),
  'area-4404': names('Barcelona', '巴塞隆納', 'バルセロナ', '바르셀로나'),
  'city-228': names('Beijing', '北京', '北京', '베이징'),
  'city-209': names('Berlin', '柏林', 'ベルリン', '베를린'),
  'area-3797': names('Boracay', '長灘島', 'ボラカイ島', '보라카이'),
  'city-226': names('Brisbane', '布里斯本', 'ブリスベン', '브리즈번'),
  'city-51': names('Busan', '釜山', '釜山', '부산'),
  'city-198': names('Cebu', '宿霧', 'セブ島', '세부'),
  'city-81': names('Chiang Mai', '清邁', 'チェンマイ', '치앙마이'),
  'city-227': names('Christchurch', '基督城', 'クライストチャーチ', '크라이스트처치'),
  'city-52': names('Daegu', '大邱', '大邱', '대구'),
  'city-32': names('Fukuoka', '福岡', '福岡', '후쿠오카'),
  'city-231': names('Guangzhou', '廣州', '広州', '광저우'),
  'area-889': names('Gyeongju', '慶州', '慶州', '경주'),
  'city-230': names('Hangzhou', '杭州', '杭州', '항저우'),
  'city-193': names('Hanoi', '河內', 'ハノイ', '하노이'),
  'city-202': names('Hawaii', '夏威夷', 'ハワイ', '하와이'),
  'city-171': names('Hong Kong Island', '香港島', '香港島', '홍콩섬'),
  'area-1362': names('Hua Hin', '華欣', 'ホアヒン', '후아힌'),
  'city-13': names('Hualien', '花蓮', '花蓮', '화롄'),
  'city-41': names('Hyogo (Kobe)', '兵庫（神戶）', '兵庫（神戸）', '효고(고베)'),
  'city-66': names('Jeju', '濟州', '済州', '제주'),
  'city-34': names(
    'Kanagawa (Yokohama・Hakone)',
    '神奈川（橫濱・箱根）',
    '神奈川（横浜・箱根）',
    '가나가와(요코하마·하코네)',
  ),
  'city-14': names('Kaohsiung', '高雄', '高雄', '가오슝'),
  'city-186': names('Kuala Lumpur', '吉隆坡', 'クアラルンプール', '쿠알라룸푸르'),
  'city-26': names('Kyoto', '京都', '京都', '교토'),
  'city-224': names('London', '倫敦', 'ロンドン', '런던'),
  'city-218': names('Los Angeles', '洛杉磯', 'ロサンゼルス', '로스앤젤레스'),
  'city-191': names('Macau', '澳門', 'マカオ', '마카오'),
  'city-223': names('Melbourne', '墨爾本', 'メルボルン', '멜버른'),
  'city-42': names('Miyagi (Sendai)', '宮城（仙台）', '宮城（仙台）', '미야기(센다이)'),
  'city-217': names('New York', '紐約', 'ニューヨーク', '뉴욕'),
  'city-30': names('Okinawa', '沖繩', '沖縄', '오키나와'),
  'city-25': names('Osaka', '大阪', '大阪', '오사카'),
  'city-225': names('Paris', '巴黎', 'パリ', '파리'),
  'city-216': names('Prague', '布拉格', 'プラハ', '프라하'),
  'area-4406': names('Rome', '羅馬', 'ローマ', '로마'),
  'city-135': names('Samui', '蘇美島', 'サムイ島', '코사무이'),
  'city-219': names('San Francisco', '舊金山', 'サンフランシスコ', '샌프란시스코'),
  'city-50': names('Seoul', '首爾', 'ソウル', '서울'),
  'city-229': names('Shanghai', '上海', '上海', '상하이'),
  'city-172': names('Singapore', '新加坡', 'シンガポール', '싱가포르'),
  'city-222': names('Sydney', '雪梨', 'シドニー', '시드니'),
  'city-5': names('Taichung', '台中', '台中', '타이중'),
  'city-4': names('Tainan', '台南', '台南', '타이난'),
  'city-6': names('Taipei', '台北', '台北', '타이베이'),
  'city-24': names('Tokyo', '東京', '東京', '도쿄'),
  'area-3865': names('Toronto', '多倫多', 'トロント', '토론토'),
  'city-204': names('Vancouver', '溫哥華', 'バンクーバー', '밴쿠버'),
  'city-215': names('Vienna', '維也納', 'ウィーン', '빈'),
  'city-44': names('Yamanashi', '山梨', '山梨', '야마나시'),
  'city-8': names('Yilan', '宜蘭', '宜蘭', '이란'),
  'area-810': names('Gangneung', '江陵', '江陵', '강릉'),
};

/** id, English, Traditional Chinese, Japanese and Korean name, latitude, longitude, and the city around it. */
type Row = [number, string, string, string, string, number, number, number?];

interface Section {
  region: number;
  country: number;
  name: Names;
  /** The places that the app's own catalogue lists as well. */
  listed?: CityEntry[];
  others?: Row[];
}

/** A group of the app's catalogue, or some areas of it. */
function listedIn(group: string, ...areas: number[]): CityEntry[] {
  return CITY_DATA[group]!.cities.filter(({ area }) => areas.length === 0 || areas.includes(area));
}

export const REGIONS: readonly { id: number; names: Names }[] = [
  { id: 1, names: names('Taiwan', '台灣', '台湾', '대만') },
  { id: 2, names: names('Japan', '日本', '日本', '일본') },
  { id: 3, names: names('Korea', '韓國', '韓国', '한국') },
  { id: 4, names: names('Southeast Asia', '東南亞', '東南アジア', '동남아시아') },
  { id: 5, names: names('North America', '北美', '北米', '북미') },
  { id: 6, names: names('Europe', '歐洲', 'ヨーロッパ', '유럽') },
  { id: 7, names: names('Oceania', '大洋洲', 'オセアニア', '오세아니아') },
  { id: 8, names: names('China, Hong Kong, Macau', '中港澳', '中国・香港・マカオ', '중국, 홍콩, 마카오') },
];

const SECTIONS: Section[] = [
  { region: 1, country: 1, name: names('Northern Taiwan', '北部', '北部', '북부'), listed: listedIn('TW', 1) },
  { region: 1, country: 1, name: names('Central Taiwan', '中部', '中部', '중부'), listed: listedIn('TW', 2) },
  { region: 1, country: 1, name: names('Southern Taiwan', '南部', '南部', '남부'), listed: listedIn('TW', 3) },
  { region: 1, country: 1, name: names('Eastern Taiwan', '東部', '東部', '동부'), listed: listedIn('TW', 4) },
  { region: 1, country: 1, name: names('Outlying islands', '離島', '離島', '외곽 섬'), listed: listedIn('TW', 5) },
  { region: 2, country: 2, name: names('Hokkaido', '北海道', '北海道', '홋카이도'), listed: listedIn('JP', 1) },
  { region: 2, country: 2, name: names('Tohoku', '東北', '東北', '도호쿠'), listed: listedIn('JP', 2) },
  { region: 2, country: 2, name: names('Kanto', '關東', '関東', '간토'), listed: listedIn('JP', 3) },
  { region: 2, country: 2, name: names('Chubu', '中部', '中部', '주부'), listed: listedIn('JP', 4) },
  { region: 2, country: 2, name: names('Kansai', '關西', '関西', '간사이'), listed: listedIn('JP', 5) },
  { region: 2, country: 2, name: names('Chugoku', '中國地方', '中国地方', '주고쿠'), listed: listedIn('JP', 6) },
  { region: 2, country: 2, name: names('Shikoku', '四國', '四国', '시코쿠'), listed: listedIn('JP', 7) },
  { region: 2, country: 2, name: names('Kyushu', '九州', '九州', '규슈'), listed: listedIn('JP', 8) },
  { region: 2, country: 2, name: names('Okinawa', '沖繩', '沖縄', '오키나와'), listed: listedIn('JP', 9) },
  {
    region: 3,
    country: 6,
    name: names('Special & Metropolitan City', '特別市、廣域市', '特別市・広域市', '특별시/광역시'),
    listed: listedIn('KR', 1),
  },
  { region: 3, country: 6, name: names('Gyeonggi', '京畿道', '京畿道', '경기도'), listed: listedIn('KR', 2) },
  { region: 3, country: 6, name: names('Gangwon', '江原道', '江原道', '강원도'), listed: listedIn('KR', 3) },
  {
    region: 3,
    country: 6,
    name: names('Jeollabuk & Jeollanam', '全羅道', '全羅道', '전라도'),
    listed: listedIn('KR', 4),
  },
  {
    region: 3,
    country: 6,
    name: names('Gyeongsangbuk & Gyeongsangnam', '慶尚道', '慶尚道', '경상도'),
    listed: listedIn('KR', 5),
  },
  { region: 3, country: 6, name: names('Jeju', '濟州', '済州', '제주'), listed: listedIn('KR', 6) },
  { region: 4, country: 13, name: names('Thailand', '泰國', 'タイ', '태국'), listed: listedIn('TH') },
  {
    region: 4,
    country: 10,
    name: names('Singapore and Malaysia', '新馬', 'シンガポール・マレーシア', '싱가포르·말레이시아'),
    listed: listedIn('SG_MY'),
  },
  { region: 4, country: 14, name: names('Vietnam', '越南', 'ベトナム', '베트남'), listed: listedIn('SEA', 1) },
  {
    region: 4,
    country: 36,
    name: names('Indonesia', '印尼', 'インドネシア', '인도네시아'),
    listed: listedIn('SEA', 2),
  },
  { region: 4, country: 58, name: names('Philippines', '菲律賓', 'フィリピン', '필리핀'), listed: listedIn('SEA', 3) },
  { region: 5, country: 56, name: names('United States', '美國', 'アメリカ', '미국'), listed: listedIn('US_CA', 1) },
  {
    region: 5,
    country: 11,
    name: names('Canada', '加拿大', 'カナダ', '캐나다'),
    listed: listedIn('US_CA', 2),
    others: [[204, 'Vancouver', '溫哥華', 'バンクーバー', '밴쿠버', 49.2827, -123.1207]],
  },
  {
    region: 6,
    country: 19,
    name: names('Western Europe', '西歐', '西ヨーロッパ', '서유럽'),
    listed: listedIn('EU', 1),
  },
  {
    region: 6,
    country: 25,
    name: names('Southern Europe', '南歐', '南ヨーロッパ', '남유럽'),
    listed: listedIn('EU', 2),
  },
  {
    region: 6,
    country: 26,
    name: names('Central and Eastern Europe', '中歐、東歐', '中央・東ヨーロッパ', '중앙·동유럽'),
    listed: listedIn('EU', 3, 4),
  },
  {
    region: 7,
    country: 27,
    name: names('Australia', '澳洲', 'オーストラリア', '호주'),
    listed: listedIn('NZ_AU', 2),
    others: [[226, 'Brisbane', '布里斯本', 'ブリスベン', '브리즈번', -27.4698, 153.0251]],
  },
  {
    region: 7,
    country: 28,
    name: names('New Zealand', '紐西蘭', 'ニュージーランド', '뉴질랜드'),
    listed: listedIn('NZ_AU', 1),
    others: [[227, 'Christchurch', '基督城', 'クライストチャーチ', '크라이스트처치', -43.5321, 172.6362]],
  },
  {
    region: 8,
    country: 5,
    name: names('Hong Kong and Macau', '港澳', '香港・マカオ', '홍콩·마카오'),
    listed: listedIn('HK_MO'),
  },
  {
    region: 8,
    country: 7,
    name: names('China', '中國', '中国', '중국'),
    others: [
      [228, 'Beijing', '北京', '北京', '베이징', 39.9042, 116.4074],
      [229, 'Shanghai', '上海', '上海', '상하이', 31.2304, 121.4737],
      [230, 'Hangzhou', '杭州', '杭州', '항저우', 30.2741, 120.1551],
      [231, 'Guangzhou', '廣州', '広州', '광저우', 23.1291, 113.2644],
    ],
  },
];

/** The quarters in which the sample stays stand. */
const QUARTERS: Row[] = [
  [5001, 'Zhongzheng District', '中正區', '中正区', '중정 구', 25.0324, 121.5198, 6],
  [5002, "Da'an District", '大安區', '大安区', '다안 구', 25.0415, 121.5355, 6],
  [5003, 'Zhongshan District', '中山區', '中山区', '중산 구', 25.0505, 121.5265, 6],
  [5004, 'Xitun District', '西屯區', '西屯区', '시툰 구', 24.1813, 120.6466, 5],
  [5015, 'Central District', '中區', '中区', '중 구', 24.1417, 120.6803, 5],
  [5005, 'West Central District', '中西區', '中西区', '중시 구', 22.9922, 120.2058, 4],
  [5006, 'Hualien City', '花蓮市', '花蓮市', '화롄 시', 23.9872, 121.6016, 13],
  [5007, 'Zuoying District', '左營區', '左営区', '쭤잉 구', 22.69, 120.295, 14],
  [5008, 'Asakusa', '淺草', '浅草', '아사쿠사', 35.7148, 139.7967, 24],
  [5009, 'Shinjuku', '新宿', '新宿', '신주쿠', 35.6938, 139.7034, 24],
  [5010, 'Namba', '難波', '難波', '난바', 34.6659, 135.5013, 25],
  [5011, 'Umeda', '梅田', '梅田', '우메다', 34.7025, 135.4959, 25],
  [5012, 'Tennoji', '天王寺', '天王寺', '덴노지', 34.6465, 135.5135, 25],
  [5013, 'Shinsaibashi', '心齋橋', '心斎橋', '신사이바시', 34.6751, 135.5007, 25],
  [5014, 'Myeongdong', '明洞', '明洞', '명동', 37.5636, 126.9834, 50],
];

/** None begins as people write a city's whole name: who types 釜山市 would find 釜山市廳 before 釜山. */
const SIGHTS: (Row | ['subway', ...Row])[] = [
  [101, 'Taipei 101', '台北 101', '台北 101', '타이베이 101', 25.0339, 121.5645, 6],
  [102, 'Ximending', '西門町', '西門町', '시먼딩', 25.0422, 121.5081, 6],
  [
    103,
    'Huashan 1914 Creative Park',
    '華山 1914 文創園區',
    '華山 1914 文創園区',
    '화산 1914 문화창의산업원구',
    25.0441,
    121.5294,
    6,
  ],
  [104, 'Longshan Temple', '龍山寺', '龍山寺', '용산사', 25.0372, 121.4999, 6],
  [105, 'Shilin Night Market', '士林夜市', '士林夜市', '스린 야시장', 25.088, 121.5241, 6],
  [106, 'Yangmingshan National Park', '陽明山國家公園', '陽明山国家公園', '양밍산 국립공원', 25.1607, 121.5512, 6],
  ['subway', 107, 'Taipei Main Station', '台北車站', '台北駅', '타이베이역', 25.0478, 121.517, 6],
  ['subway', 108, 'Zhongxiao Xinsheng Station', '忠孝新生站', '忠孝新生駅', '중샤오신성역', 25.0424, 121.5329, 6],
  [109, 'Fengjia Night Market', '逢甲夜市', '逢甲夜市', '펑지아 야시장', 24.1787, 120.6467, 5],
  ['subway', 110, 'Taichung Station', '台中車站', '台中駅', '타이중역', 24.1369, 120.6869, 5],
  [111, 'Dotonbori', '道頓堀', '道頓堀', '도톤보리', 34.6687, 135.5013, 25],
  ['subway', 112, 'Namba Station', '難波站', '難波駅', '난바역', 34.6663, 135.5003, 25],
  [113, 'Chihkan Tower', '赤崁樓', '赤崁楼', '츠칸러우', 22.9975, 120.2025, 4],
  [114, 'Dome of Light', '光之穹頂', '光のドーム', '빛의 돔', 22.6314, 120.3019, 14],
  [115, 'Lotus Pond', '蓮池潭', '蓮池潭', '롄츠탄', 22.6814, 120.2964, 14],
  [116, 'Sensoji Temple', '淺草寺', '浅草寺', '센소지', 35.7148, 139.7967, 24],
  [117, 'Kabukicho', '歌舞伎町', '歌舞伎町', '가부키초', 35.695, 139.703, 24],
  [118, 'Honnoji Temple', '本能寺', '本能寺', '혼노지', 35.01, 135.7681, 26],
  [119, 'Deoksugung Palace', '德壽宮', '徳寿宮', '덕수궁', 37.5658, 126.9751, 50],
  ['subway', 120, 'Myeongdong Station', '明洞站', '明洞駅', '명동역', 37.5609, 126.9863, 50],
  // In Seoul first, for that is where most people mean it.
  [127, 'City Hall', '市政廳', '市庁舎', '시청', 37.5663, 126.9779, 50],
  [121, 'City Hall', '市政廳', '市庁舎', '시청', 35.1798, 129.075, 51],
  [122, 'Khao San Road', '考山路', 'カオサン通り', '카오산 로드', 13.7589, 100.4974, 68],
  [123, 'Notre-Dame', '聖母院', 'ノートルダム大聖堂', '노트르담 대성당', 48.853, 2.3499, 225],
  [124, 'Trafalgar Square', '特拉法加廣場', 'トラファルガー広場', '트래펄가 광장', 51.508, -0.1281, 224],
  ['subway', 125, 'Tainan Station', '台南車站', '台南駅', '타이난역', 22.9971, 120.2126, 4],
  ['subway', 126, 'Zuoying-Jiucheng Station', '左營舊城站', '左営旧城駅', '쭤잉지우청역', 22.6875, 120.2947, 14],
];

/** No stay stands near Yangmingshan, so the list names these in its place. */
const NEAR: Record<number, number[]> = { 106: [101, 102, 103, 104, 105] };

/** The key of a place, as links and searches carry it: "Suwon_Si" is suwon_si, "Da'an District" da:an-district. */
export function toIdentifier(english: string): string {
  return english.replace("'", ':').replace('-', '_').replaceAll(' ', '-').toLowerCase();
}

/** Older links say "taipei" for taipei-city. */
function aliasesOf(identifier: string, tile: Names | undefined): string[] {
  const short = identifier.replace(
    /(-(city|county|prefecture|district|state|province)|_(ken|do|si|gun))(\(.*\))?$/,
    '',
  );
  return [...new Set([short, tile && toIdentifier(tile['en-us'])])].filter(
    (alias) => alias && alias !== identifier,
  ) as string[];
}

interface Source {
  id: number;
  names: Names;
  lat: number;
  lng: number;
  countryId: number;
  /** Around an area or a sight. */
  city?: Place | undefined;
  identifier?: string | undefined;
}

function createPlace(type: Place['type'], source: Source, section?: Section): Place {
  const { lat, lng, countryId, city } = source;
  const id = `${type}-${source.id}`;
  const english = source.names['en-us'];
  const identifier = source.identifier ?? toIdentifier(english);
  // Only the key says whether a Korean place is a town or a county, but Jeju is also the island around the town.
  const names = { ...source.names, 'en-us': english.replace('Jeju_Si', 'Jeju City').replace(/_(Si|Gun)$/, '') };
  return {
    id,
    type,
    cityId: city?.cityId ?? source.id,
    ...(type === 'area' && { areaId: source.id }),
    countryId,
    identifier,
    cityIdentifier: city?.identifier ?? identifier,
    aliases: type === 'city' || type === 'area' ? aliasesOf(identifier, TILES[id]) : [],
    names,
    cityNames: city?.names ?? names,
    lat,
    lng,
    ...(section && {
      regionId: section.region,
      subRegion: section.name['en-us'],
      subRegionNames: section.name,
      listNames: TILES[id] ?? names,
    }),
    ...(NEAR[source.id] && { near: NEAR[source.id]!.map((near) => `spot-${near}`) }),
  };
}

export function createPlaces(): Place[] {
  const cities = new Map<number, Place>();
  const areas: Place[] = [];

  const fromRow = ([id, en, zh, ja, ko, lat, lng, cityId]: Row, country?: number): Source => {
    const city = cities.get(cityId ?? 0);
    return { id, names: names(en, zh, ja, ko), lat, lng, city, countryId: country ?? city!.countryId };
  };

  for (const section of SECTIONS) {
    for (const { id, areaId, name, coordinate, countryId = section.country, city, identifier } of section.listed ??
      []) {
      const place = { id, names: name, lat: coordinate.latitude, lng: coordinate.longitude, countryId, identifier };
      if (!areaId) {
        cities.set(id, createPlace('city', place, section));
        continue;
      }
      // A province that is no destination itself is still found by its name.
      if (!cities.has(id)) cities.set(id, createPlace('city', { ...place, names: city!, identifier: undefined }));
      areas.push(createPlace('area', { ...place, id: areaId, city: cities.get(id) }, section));
    }
    for (const row of section.others ?? []) {
      cities.set(row[0], createPlace('city', fromRow(row, section.country), section));
    }
  }
  const quarters = QUARTERS.map((row) => createPlace('area', fromRow(row)));
  const sights = SIGHTS.map((row) =>
    row[0] === 'subway'
      ? createPlace('subway', fromRow(row.slice(1) as Row))
      : createPlace('spot', fromRow(row as Row)),
  );
  return [...cities.values(), ...areas, ...quarters, ...sights];
}
