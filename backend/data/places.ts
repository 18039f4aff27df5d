import type { Names, Place } from '../db.ts';
import { names } from '../locales.ts';

/** The names on the region browser's picture tiles, which find their place by exactly this text. */
const TILES = {
  auckland: names('Auckland', '奧克蘭', 'オークランド', '오클랜드'),
  bangkok: names('Bangkok', '曼谷', 'バンコク', '방콕'),
  barcelona: names('Barcelona', '巴塞隆納', 'バルセロナ', '바르셀로나'),
  beijing: names('Beijing', '北京', '北京', '베이징'),
  berlin: names('Berlin', '柏林', 'ベルリン', '베를린'),
  boracay: names('Boracay', '長灘島', 'ボラカイ島', '보라카이'),
  brisbane: names('Brisbane', '布里斯本', 'ブリスベン', '브리즈번'),
  busan: names('Busan', '釜山', '釜山', '부산'),
  chiang_mai: names('Chiang Mai', '清邁', 'チェンマイ', '치앙마이'),
  christchurch: names('Christchurch', '基督城', 'クライストチャーチ', '크라이스트처치'),
  daegu: names('Daegu', '大邱', '大邱', '대구'),
  fukuoka: names('Fukuoka', '福岡', '福岡', '후쿠오카'),
  guangzhou: names('Guangzhou', '廣州', '広州', '광저우'),
  gyeongju: names('Gyeongju', '慶州', '慶州', '경주'),
  hangzhou: names('Hangzhou', '杭州', '杭州', '항저우'),
  hanoi: names('Hanoi', '河內', 'ハノイ', '하노이'),
  hawaii: names('Hawaii', '夏威夷', 'ハワイ', '하와이'),
  hong_kong: names('Hong Kong Island', '香港島', '香港島', '홍콩섬'),
  hualien: names('Hualien', '花蓮', '花蓮', '화롄'),
  jeju: names('Jeju', '濟州', '済州', '제주'),
  kaohsiung: names('Kaohsiung', '高雄', '高雄', '가오슝'),
  kuala_lumpur: names('Kuala Lumpur', '吉隆坡', 'クアラルンプール', '쿠알라룸푸르'),
  kyoto: names('Kyoto', '京都', '京都', '교토'),
  london: names('London', '倫敦', 'ロンドン', '런던'),
  los_angeles: names('Los Angeles', '洛杉磯', 'ロサンゼルス', '로스앤젤레스'),
  macau: names('Macau', '澳門', 'マカオ', '마카오'),
  melbourne: names('Melbourne', '墨爾本', 'メルボルン', '멜버른'),
  new_york: names('New York', '紐約', 'ニューヨーク', '뉴욕'),
  okinawa: names('Okinawa', '沖繩', '沖縄', '오키나와'),
  osaka: names('Osaka', '大阪', '大阪', '오사카'),
  paris: names('Paris', '巴黎', 'パリ', '파리'),
  rome: names('Rome', '羅馬', 'ローマ', '로마'),
  san_francisco: names('San Francisco', '舊金山', 'サンフランシスコ', '샌프란시스코'),
  seoul: names('Seoul', '首爾', 'ソウル', '서울'),
  shanghai: names('Shanghai', '上海', '上海', '상하이'),
  singapore: names('Singapore', '新加坡', 'シンガポール', '싱가포르'),
  sydney: names('Sydney', '雪梨', 'シドニー', '시드니'),
  taichung: names('Taichung', '台中', '台中', '타이중'),
  tainan: names('Tainan', '台南', '台南', '타이난'),
  taipei: names('Taipei', '台北', '台北', '타이베이'),
  tokyo: names('Tokyo', '東京', '東京', '도쿄'),
  toronto: names('Toronto', '多倫多', 'トロント', '토론토'),
  vancouver: names('Vancouver', '溫哥華', 'バンクーバー', '밴쿠버'),
  vienna: names('Vienna', '維也納', 'ウィーン', '빈'),
  yamanashi: names('Yamanashi', '山梨', '山梨', '야마나시'),
  yilan: names('Yilan', '宜蘭', '宜蘭', '이란'),
  gangneung: names('Gangneung', '江陵', '江陵', '강릉'),
};

/** id, English, Traditional Chinese, Japanese and Korean name, latitude, longitude, and what else is special. */
type Row = [number, string, string, string, string, number, number, Special?];

interface Special {
  /** The region browser's picture tile finds its place by the tile's own text. */
  tile?: keyof typeof TILES;
  country?: number;
  /** For an area: the city or province that contains it. */
  city?: number;
  identifier?: string;
  /** Found by name only. */
  unlisted?: boolean;
}

interface Section {
  region: number;
  country: number;
  name: Names;
  cities?: Row[];
  areas?: Row[];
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
  {
    region: 1,
    country: 1,
    name: names('Northern Taiwan', '北部', '北部', '북부'),
    cities: [
      [6, 'Taipei City', '台北市', '台北市', '타이베이 시', 25.044, 121.528, { tile: 'taipei' }],
      [1, 'Keelung City', '基隆市', '基隆市', '지룽 시', 25.1283, 121.7419],
      [8, 'Yilan County', '宜蘭縣', '宜蘭県', '이란 현', 24.7021, 121.7378, { tile: 'yilan' }],
      [19, 'Taoyuan City', '桃園市', '桃園市', '타오위안 시', 24.9936, 121.301],
      [21, 'New Taipei City', '新北市', '新北市', '신베이 시', 25.0169, 121.4628],
      [22, 'Hsinchu City', '新竹市', '新竹市', '신주 시', 24.8138, 120.9675],
      [23, 'Hsinchu County', '新竹縣', '新竹県', '신주 현', 24.8387, 121.0178],
    ],
  },
  {
    region: 1,
    country: 1,
    name: names('Central Taiwan', '中部', '中部', '중부'),
    cities: [
      [5, 'Taichung City', '台中市', '台中市', '타이중 시', 24.1477, 120.6736, { tile: 'taichung' }],
      [2, 'Nantou County', '南投縣', '南投県', '난터우 현', 23.9157, 120.6639],
      [10, 'Changhua County', '彰化縣', '彰化県', '장화 현', 24.0809, 120.5385],
      [16, 'Miaoli County', '苗栗縣', '苗栗県', '먀오리 현', 24.5602, 120.8214],
      [17, 'Yunlin County', '雲林縣', '雲林県', '윈린 현', 23.7092, 120.4313],
    ],
  },
  {
    region: 1,
    country: 1,
    name: names('Southern Taiwan', '南部', '南部', '남부'),
    cities: [
      [4, 'Tainan City', '台南市', '台南市', '타이난 시', 22.9908, 120.2133, { tile: 'tainan' }],
      [9, 'Pingtung County', '屏東縣', '屏東県', '핑둥 현', 22.6828, 120.4879],
      [11, 'Chiayi City', '嘉義市', '嘉義市', '자이 시', 23.4801, 120.4491],
      [12, 'Chiayi County', '嘉義縣', '嘉義県', '자이 현', 23.4518, 120.2555],
      [14, 'Kaohsiung City', '高雄市', '高雄市', '가오슝 시', 22.6273, 120.3014, { tile: 'kaohsiung' }],
    ],
  },
  {
    region: 1,
    country: 1,
    name: names('Eastern Taiwan', '東部', '東部', '동부'),
    cities: [
      [7, 'Taitung County', '台東縣', '台東県', '타이둥 현', 22.7583, 121.1444],
      [13, 'Hualien County', '花蓮縣', '花蓮県', '화롄 현', 23.9872, 121.6016, { tile: 'hualien' }],
    ],
  },
  {
    region: 1,
    country: 1,
    name: names('Outlying islands', '離島', '離島', '외곽 섬'),
    cities: [
      [15, 'Kinmen County', '金門縣', '金門県', '진먼 현', 24.4493, 118.3767],
      [18, 'Matsu', '馬祖', '馬祖', '마쭈', 26.1602, 119.9517],
      [20, 'Penghu County', '澎湖縣', '澎湖県', '펑후 현', 23.5711, 119.5793],
    ],
  },
  {
    region: 2,
    country: 2,
    name: names('Hokkaido', '北海道', '北海道', '홋카이도'),
    cities: [[31, 'Hokkaido', '北海道', '北海道', '홋카이도', 43.0618, 141.3545]],
  },
  {
    region: 2,
    country: 2,
    name: names('Tohoku', '東北', '東北', '도호쿠'),
    cities: [
      [42, 'Miyagi-ken', '宮城縣', '宮城県', '미야기 현', 38.2682, 140.8694],
      [146, 'Fukushima-ken', '福島縣', '福島県', '후쿠시마 현', 37.7608, 140.4747],
      [151, 'Akita-ken', '秋田縣', '秋田県', '아키타 현', 39.72, 140.1025],
      [152, 'Aomori-ken', '青森縣', '青森県', '아오모리 현', 40.8222, 140.7474],
      [154, 'Iwate-ken', '岩手縣', '岩手県', '이와테 현', 39.7021, 141.1545],
      [166, 'Yamagata-ken', '山形縣', '山形県', '야마가타 현', 38.2554, 140.3396],
    ],
  },
  {
    region: 2,
    country: 2,
    name: names('Kanto', '關東', '関東', '간토'),
    cities: [
      [24, 'Tokyo Prefecture', '東京都', '東京都', '도쿄 도', 35.703, 139.735, { tile: 'tokyo' }],
      [33, 'Chiba-ken', '千葉縣', '千葉県', '지바 현', 35.6074, 140.1065],
      [34, 'Kanagawa-ken', '神奈川縣', '神奈川県', '가나가와 현', 35.4437, 139.638],
      [39, 'Saitama-ken', '埼玉縣', '埼玉県', '사이타마 현', 35.8617, 139.6455],
      [40, 'Ibaraki-ken', '茨城縣', '茨城県', '이바라키 현', 36.3418, 140.4468],
      [44, 'Yamanashi-ken', '山梨縣', '山梨県', '야마나시 현', 35.6642, 138.5684, { tile: 'yamanashi' }],
      [153, 'Gunma-ken', '群馬縣', '群馬県', '군마 현', 36.3895, 139.0634],
      [163, 'Tochigi-ken', '栃木縣', '栃木県', '도치기 현', 36.5551, 139.8828],
    ],
  },
  {
    region: 2,
    country: 2,
    name: names('Chubu', '中部', '中部', '주부'),
    cities: [
      [35, 'Aichi-ken', '愛知縣', '愛知県', '아이치 현', 35.1815, 136.9066],
      [37, 'Nagano-ken', '長野縣', '長野県', '나가노 현', 36.6485, 138.1942],
      [45, 'Gifu-ken', '岐阜縣', '岐阜県', '기후 현', 35.4233, 136.7606],
      [46, 'Shizuoka-ken', '靜岡縣', '静岡県', '시즈오카 현', 34.9756, 138.3828],
      [47, 'Fukui-ken', '福井縣', '福井県', '후쿠이 현', 36.0641, 136.2196],
      [147, 'Ishikawa-ken', '石川縣', '石川県', '이시카와 현', 36.5613, 136.6562],
      [160, 'Niigata-ken', '新潟縣', '新潟県', '니가타 현', 37.9161, 139.0364],
      [165, 'Toyama-ken', '富山縣', '富山県', '도야마 현', 36.6953, 137.2113],
    ],
  },
  {
    region: 2,
    country: 2,
    name: names('Kansai', '關西', '関西', '간사이'),
    cities: [
      [25, 'Osaka Prefecture', '大阪府', '大阪府', '오사카 부', 34.6937, 135.5023, { tile: 'osaka' }],
      [26, 'Kyoto Prefecture', '京都府', '京都府', '교토 부', 35.0116, 135.7681, { tile: 'kyoto' }],
      [36, 'Nara-ken', '奈良縣', '奈良県', '나라 현', 34.6851, 135.8048],
      [41, 'Hyogo-ken', '兵庫縣', '兵庫県', '효고 현', 34.6901, 135.1955],
      [43, 'Wakayama-ken', '和歌山縣', '和歌山県', '와카야마 현', 34.226, 135.1675],
      [48, 'Mie-ken', '三重縣', '三重県', '미에 현', 34.7303, 136.5086],
      [148, 'Shiga-ken', '滋賀縣', '滋賀県', '시가 현', 35.0045, 135.8686],
    ],
  },
  {
    region: 2,
    country: 2,
    name: names('Chugoku', '中國地方', '中国', '주고쿠'),
    cities: [
      [38, 'Hiroshima-ken', '廣島縣', '広島県', '히로시마 현', 34.3853, 132.4553],
      [145, 'Shimane-ken', '島根縣', '島根県', '시마네 현', 35.4723, 133.0505],
      [161, 'Okayama-ken', '岡山縣', '岡山県', '오카야마 현', 34.6551, 133.9195],
      [164, 'Tottori-ken', '鳥取縣', '鳥取県', '돗토리 현', 35.5011, 134.2351],
      [167, 'Yamaguchi-ken', '山口縣', '山口県', '야마구치 현', 34.1859, 131.4706],
    ],
  },
  {
    region: 2,
    country: 2,
    name: names('Shikoku', '四國', '四国', '시코쿠'),
    cities: [
      [67, 'Ehime-ken', '愛媛縣', '愛媛県', '에히메 현', 33.8416, 132.7657],
      [150, 'Tokushima-ken', '德島縣', '徳島県', '도쿠시마 현', 34.0658, 134.5593],
      [155, 'Kagawa-ken', '香川縣', '香川県', '가가와 현', 34.3401, 134.0434],
      [157, 'Kochi-ken', '高知縣', '高知県', '고치 현', 33.5597, 133.5311],
    ],
  },
  {
    region: 2,
    country: 2,
    name: names('Kyushu', '九州', '九州', '규슈'),
    cities: [
      [32, 'Fukuoka', '福岡', '福岡', '후쿠오카', 33.5902, 130.4017, { tile: 'fukuoka' }],
      [49, 'Kumamoto-ken', '熊本縣', '熊本県', '구마모토 현', 32.8032, 130.7079],
      [149, 'Oita-ken', '大分縣', '大分県', '오이타 현', 33.2382, 131.6126],
      [156, 'Kagoshima-ken', '鹿兒島縣', '鹿児島県', '가고시마 현', 31.5966, 130.5571],
      [158, 'Miyazaki-ken', '宮崎縣', '宮崎県', '미야자키 현', 31.9077, 131.4202],
      [159, 'Nagasaki-ken', '長崎縣', '長崎県', '나가사키 현', 32.7503, 129.8777],
      [162, 'Saga-ken', '佐賀縣', '佐賀県', '사가 현', 33.2635, 130.3009],
    ],
  },
  {
    region: 2,
    country: 2,
    name: names('Okinawa', '沖繩', '沖縄', '오키나와'),
    cities: [[30, 'Okinawa', '沖繩', '沖縄', '오키나와', 26.2124, 127.6809, { tile: 'okinawa' }]],
  },
  {
    region: 3,
    country: 6,
    name: names('Special & Metropolitan City', '特別市、廣域市', '特別市・広域市', '특별시/광역시'),
    cities: [
      [50, 'Seoul', '首爾', 'ソウル', '서울', 37.5665, 126.978, { tile: 'seoul' }],
      [51, 'Busan', '釜山', '釜山', '부산', 35.1796, 129.0756, { tile: 'busan' }],
      [53, 'Incheon', '仁川', '仁川', '인천', 37.4563, 126.7052],
      [66, 'Jeju', '濟州', '済州', '제주', 33.486, 126.489, { tile: 'jeju', identifier: 'jeju_do' }],
      [52, 'Daegu', '大邱', '大邱', '대구', 35.8714, 128.6014, { tile: 'daegu' }],
    ],
  },
  {
    region: 3,
    country: 6,
    name: names('Gyeonggi', '京畿道', '京畿道', '경기도'),
    cities: [[58, 'Gyeonggi-do', '京畿道', '京畿道', '경기도', 37.4138, 127.5183, { unlisted: true }]],
    areas: [
      [777, 'Suwon_Si', '水原', '水原', '수원', 37.2636, 127.0286, { city: 58 }],
      [792, 'Gimpo_Si', '金浦', '金浦', '김포', 37.6152, 126.7156, { city: 58 }],
      [807, 'Gapyeong_Gun', '加平', '加平', '가평', 37.8315, 127.5099, { city: 58 }],
      [781, 'Yongin_Si', '龍仁', '龍仁', '용인', 37.2411, 127.1776, { city: 58 }],
      [805, 'Pocheon_Si', '抱川', '抱川', '포천', 37.8949, 127.2003, { city: 58 }],
      [803, 'Paju_Si', '坡州', '坡州', '파주', 37.7599, 126.7799, { city: 58 }],
    ],
  },
  {
    region: 3,
    country: 6,
    name: names('Gangwon', '江原道', '江原道', '강원도'),
    cities: [[59, 'Gangwon-do', '江原道', '江原道', '강원도', 37.8228, 128.1555, { unlisted: true }]],
    areas: [
      [808, 'Chuncheon_Si', '春川', '春川', '춘천', 37.8813, 127.73, { city: 59 }],
      [810, 'Gangneung_Si', '江陵', '江陵', '강릉', 37.7519, 128.8761, { city: 59, tile: 'gangneung' }],
      [813, 'Sokcho_Si', '束草', '束草', '속초', 38.207, 128.5918, { city: 59 }],
      [811, 'Donghae_Si', '東海', '東海', '동해', 37.5247, 129.1143, { city: 59 }],
      [818, 'Pyeongchang_Gun', '平昌', '平昌', '평창', 37.3704, 128.3902, { city: 59 }],
      [825, 'Yangyang_Gun', '襄陽', '襄陽', '양양', 38.0754, 128.6191, { city: 59 }],
      [815, 'Hongcheon_Gun', '洪川', '洪川', '홍천', 37.6971, 127.8888, { city: 59 }],
    ],
  },
  {
    region: 3,
    country: 6,
    name: names('Jeollabuk & Jeollanam', '全羅道', '全羅道', '전라도'),
    cities: [[62, 'Jeollabuk-do', '全羅北道', '全羅北道', '전라북도', 35.7175, 127.153, { unlisted: true }]],
    areas: [[852, 'Jeonju_Si', '全州', '全州', '전주', 35.8242, 127.148, { city: 62 }]],
  },
  {
    region: 3,
    country: 6,
    name: names('Gyeongsangbuk & Gyeongsangnam', '慶尚道', '慶尚道', '경상도'),
    cities: [[64, 'Gyeongsangbuk-do', '慶尚北道', '慶尚北道', '경상북도', 36.4919, 128.8889, { unlisted: true }]],
    areas: [
      [889, 'Gyeongju_Si', '慶州', '慶州', '경주', 35.838, 129.213, { city: 64, tile: 'gyeongju' }],
      [888, 'Pohang_Si', '浦項', '浦項', '포항', 35.838, 129.213, { city: 64 }],
      [891, 'Andong_Si', '安東', '安東', '안동', 35.838, 129.213, { city: 64 }],
    ],
  },
  {
    region: 3,
    country: 6,
    name: names('Jeju', '濟州', '済州', '제주'),
    areas: [
      [929, 'Jeju_Si', '濟州市', '済州市', '제주시', 33.486, 126.489, { city: 66 }],
      [930, 'Seogwipo_Si', '西歸浦', '西帰浦', '서귀포', 33.486, 126.489, { city: 66 }],
    ],
  },
  {
    region: 4,
    country: 13,
    name: names('Thailand', '泰國', 'タイ', '태국'),
    cities: [
      [68, 'Bangkok', '曼谷', 'バンコク', '방콕', 13.7563, 100.5018, { tile: 'bangkok' }],
      [81, 'Chiang Mai', '清邁', 'チェンマイ', '치앙마이', 18.7883, 98.9853, { tile: 'chiang_mai' }],
      [109, 'Phuket', '普吉島', 'プーケット', '푸켓', 7.8804, 98.3923],
      [76, 'Chonburi', '春武里', 'チョンブリー', '촌부리', 13.3611, 100.9847, { unlisted: true }],
      [135, 'Suratthani', '蘇美、帕岸島', 'スラータニー', '수랏타니', 9.574, 100.07],
      [
        97,
        'Prachuap Khiri Khan',
        '班武里府',
        'プラチュワップキーリーカン',
        '쁘라쭈압키리칸',
        11.8124,
        99.7973,
        { unlisted: true },
      ],
      [69, 'Krabi', '甲米', 'クラビ', '끄라비', 8.0863, 98.9063],
    ],
    areas: [
      [1915, 'Pattaya City', '芭達雅', 'パタヤ', '파타야', 12.9236, 100.8825, { city: 76 }],
      [1362, 'Hua Hin', '華欣', 'ホア ヒン', '후아힌', 12.55609, 99.96055, { city: 97, identifier: 'amphoe-hua-hin' }],
    ],
  },
  {
    region: 4,
    country: 10,
    name: names('Singapore and Malaysia', '新馬', 'シンガポール・マレーシア', '싱가포르·말레이시아'),
    cities: [
      [172, 'Singapore', '新加坡', 'シンガポール', '싱가포르', 1.3521, 103.8198, { tile: 'singapore' }],
      [
        186,
        'Federal Territory of Kuala Lumpur',
        '吉隆坡',
        'クアラルンプール',
        '쿠알라룸푸르',
        3.139,
        101.6869,
        { country: 8, tile: 'kuala_lumpur' },
      ],
      [182, 'Penang State', '檳城', 'ペナン', '페낭', 5.4141, 100.3288, { country: 8 }],
    ],
  },
  {
    region: 4,
    country: 14,
    name: names('Vietnam', '越南', 'ベトナム', '베트남'),
    cities: [
      [192, 'Ho Chi Minh City', '胡志明市', 'ホーチミン', '호찌민', 10.8231, 106.6297],
      [193, 'Hanoi', '河內', 'ハノイ', '하노이', 21.0278, 105.8342, { tile: 'hanoi' }],
      [194, 'Da Nang', '峴港', 'ダナン', '다낭', 16.0544, 108.2022],
      [195, 'Kien Giang Province', '堅江省', 'キエンザン省', '끼엔장 성', 9.825, 105.1259, { unlisted: true }],
    ],
    areas: [
      [3773, 'Phu Quoc City(Phu Quoc Island)', '富國島', 'フーコック島', '푸꾸옥', 10.2899, 103.984, { city: 195 }],
    ],
  },
  {
    region: 4,
    country: 36,
    name: names('Indonesia', '印尼', 'インドネシア', '인도네시아'),
    cities: [[196, 'Bali Province(Bali Island)', '峇里島', 'バリ島', '발리', -8.4095, 115.1889]],
  },
  {
    region: 4,
    country: 58,
    name: names('Philippines', '菲律賓', 'フィリピン', '필리핀'),
    cities: [
      [197, 'Metro Manila', '馬尼拉', 'マニラ', '마닐라', 14.5995, 120.9842],
      [198, 'Cebu', '宿霧', 'セブ', '세부', 10.3157, 123.8854],
      [199, 'Aklan Province', '阿克蘭省', 'アクラン州', '아클란 주', 11.8166, 122.0942, { unlisted: true }],
    ],
    areas: [
      [3797, 'Malay(Boracay)', '長灘島', 'ボラカイ島', '보라카이', 11.9674, 121.9248, { city: 199, tile: 'boracay' }],
    ],
  },
  {
    region: 5,
    country: 56,
    name: names('United States', '美國', 'アメリカ', '미국'),
    cities: [
      [217, 'New York City', '紐約', 'ニューヨーク', '뉴욕', 40.7128, -74.006, { tile: 'new_york' }],
      [
        218,
        'Los Angeles County',
        '洛杉磯',
        'ロサンゼルス',
        '로스앤젤레스',
        34.0522,
        -118.2437,
        { tile: 'los_angeles' },
      ],
      [
        219,
        'San Francisco City and County',
        '舊金山',
        'サンフランシスコ',
        '샌프란시스코',
        37.7749,
        -122.4194,
        { tile: 'san_francisco' },
      ],
      [202, 'Hawaii', '夏威夷', 'ハワイ', '하와이', 21.3069, -157.8583, { tile: 'hawaii' }],
    ],
  },
  {
    region: 5,
    country: 11,
    name: names('Canada', '加拿大', 'カナダ', '캐나다'),
    cities: [
      [203, 'Ontario', '安大略省', 'オンタリオ州', '온타리오 주', 50, -85, { unlisted: true }],
      [204, 'Vancouver', '溫哥華', 'バンクーバー', '밴쿠버', 49.2827, -123.1207, { tile: 'vancouver' }],
    ],
    areas: [
      [
        3865,
        'Toronto City',
        '多倫多市',
        'トロント市',
        '토론토 시',
        43.65107,
        -79.347015,
        { city: 203, tile: 'toronto' },
      ],
    ],
  },
  {
    region: 6,
    country: 19,
    name: names('Western Europe', '西歐', '西ヨーロッパ', '서유럽'),
    cities: [
      [225, 'Paris', '巴黎', 'パリ', '파리', 48.8566, 2.3522, { tile: 'paris' }],
      [224, 'Greater London District', '倫敦', 'ロンドン', '런던', 51.5074, -0.1278, { country: 20, tile: 'london' }],
      [209, 'Berlin', '柏林', 'ベルリン', '베를린', 52.52, 13.405, { country: 21, tile: 'berlin' }],
      [
        214,
        'Provincie Noord-Holland',
        '北荷蘭省',
        '北ホラント州',
        '노르트홀란트 주',
        52.5206,
        4.7885,
        { country: 23, unlisted: true },
      ],
    ],
    areas: [
      [4408, 'Amsterdam', '阿姆斯特丹', 'アムステルダム', '암스테르담', 52.3676, 4.9041, { country: 23, city: 214 }],
    ],
  },
  {
    region: 6,
    country: 25,
    name: names('Southern Europe', '南歐', '南ヨーロッパ', '남유럽'),
    cities: [
      [210, 'Catalunya', '加泰隆尼亞', 'カタルーニャ州', '카탈루냐', 41.5912, 1.5209, { unlisted: true }],
      [211, 'Madrid', '馬德里', 'マドリード', '마드리드', 40.4168, -3.7038],
      [212, 'Lazio', '拉吉歐', 'ラツィオ州', '라치오', 41.6552, 12.9896, { country: 22, unlisted: true }],
      [213, 'Toscana', '托斯卡尼', 'トスカーナ州', '토스카나', 43.7711, 11.2486, { country: 22, unlisted: true }],
    ],
    areas: [
      [4404, 'Barcelona', '巴塞隆納', 'バルセロナ', '바르셀로나', 41.3874, 2.1686, { city: 210, tile: 'barcelona' }],
      [4406, 'Rome', '羅馬', 'ローマ', '로마', 41.9028, 12.4964, { country: 22, city: 212, tile: 'rome' }],
      [4407, 'Florence', '佛羅倫斯', 'フィレンツェ', '피렌체', 43.7696, 11.2558, { country: 22, city: 213 }],
    ],
  },
  {
    region: 6,
    country: 26,
    name: names('Central and Eastern Europe', '中歐、東歐', '中央・東ヨーロッパ', '중앙·동유럽'),
    cities: [
      [215, 'Vienna', '維也納', 'ウィーン', '빈', 48.2082, 16.3738, { tile: 'vienna' }],
      [216, 'Praha', '布拉格', 'プラハ', '프라하', 50.0755, 14.4378, { country: 48 }],
    ],
  },
  {
    region: 7,
    country: 27,
    name: names('Australia', '澳洲', 'オーストラリア', '호주'),
    cities: [
      [222, 'Greater Sydney District', '雪梨', 'シドニー', '시드니', -33.8688, 151.2093, { tile: 'sydney' }],
      [223, 'Melbourne District', '墨爾本', 'メルボルン', '멜버른', -37.8136, 144.9631, { tile: 'melbourne' }],
      [226, 'Brisbane', '布里斯本', 'ブリスベン', '브리즈번', -27.4698, 153.0251, { tile: 'brisbane' }],
    ],
  },
  {
    region: 7,
    country: 28,
    name: names('New Zealand', '紐西蘭', 'ニュージーランド', '뉴질랜드'),
    cities: [
      [221, 'Auckland District', '奧克蘭', 'オークランド', '오클랜드', -36.8485, 174.7633, { tile: 'auckland' }],
      [
        227,
        'Christchurch',
        '基督城',
        'クライストチャーチ',
        '크라이스트처치',
        -43.5321,
        172.6362,
        { tile: 'christchurch' },
      ],
    ],
  },
  {
    region: 8,
    country: 5,
    name: names('Hong Kong and Macau', '港澳', '香港・マカオ', '홍콩·마카오'),
    cities: [
      [171, 'Hong Kong Island', '香港島', '香港島', '홍콩섬', 22.2588, 114.1911, { tile: 'hong_kong' }],
      [170, 'Kowloon', '九龍', '九龍', '구룡', 22.3167, 114.1819],
      [169, 'The New Territories', '新界', '新界', '신제', 22.3845, 114.1429],
      [191, 'Macau', '澳門', 'マカオ', '마카오', 22.1987, 113.5439, { country: 9, tile: 'macau' }],
    ],
  },
  {
    region: 8,
    country: 7,
    name: names('China', '中國', '中国', '중국'),
    cities: [
      [228, 'Beijing', '北京', '北京', '베이징', 39.9042, 116.4074, { tile: 'beijing' }],
      [229, 'Shanghai', '上海', '上海', '상하이', 31.2304, 121.4737, { tile: 'shanghai' }],
      [230, 'Hangzhou', '杭州', '杭州', '항저우', 30.2741, 120.1551, { tile: 'hangzhou' }],
      [231, 'Guangzhou', '廣州', '広州', '광저우', 23.1291, 113.2644, { tile: 'guangzhou' }],
    ],
  },
];

/** The quarters in which the sample stays stand. */
const QUARTERS: Row[] = [
  [5001, 'Zhongzheng District', '中正區', '中正区', '중정 구', 25.0324, 121.5198, { city: 6 }],
  [5002, "Da'an District", '大安區', '大安区', '다안 구', 25.0264, 121.5427, { city: 6 }],
  [5003, 'Zhongshan District', '中山區', '中山区', '중산 구', 25.0642, 121.5331, { city: 6 }],
  [5004, 'Xitun District', '西屯區', '西屯区', '시툰 구', 24.1813, 120.6466, { city: 5 }],
  [5005, 'West Central District', '中西區', '中西区', '중시 구', 22.9922, 120.2058, { city: 4 }],
  [5006, 'Hualien City', '花蓮市', '花蓮市', '화롄 시', 23.9771, 121.6044, { city: 13 }],
  [5007, 'Zuoying District', '左營區', '左営区', '쭤잉 구', 22.69, 120.295, { city: 14 }],
  [5008, 'Asakusa', '淺草', '浅草', '아사쿠사', 35.7148, 139.7967, { city: 24 }],
  [5009, 'Shinjuku', '新宿', '新宿', '신주쿠', 35.6938, 139.7034, { city: 24 }],
  [5010, 'Namba', '難波', '難波', '난바', 34.6659, 135.5013, { city: 25 }],
  [5011, 'Umeda', '梅田', '梅田', '우메다', 34.7025, 135.4959, { city: 25 }],
  [5012, 'Tennoji', '天王寺', '天王寺', '덴노지', 34.6465, 135.5135, { city: 25 }],
  [5013, 'Shinsaibashi', '心齋橋', '心斎橋', '신사이바시', 34.6751, 135.5007, { city: 25 }],
  [5014, 'Myeongdong', '明洞', '明洞', '명동', 37.5636, 126.9834, { city: 50 }],
];

const SIGHTS: (Row | ['subway', ...Row])[] = [
  [101, 'Taipei 101', '台北 101', '台北 101', '타이베이 101', 25.0339, 121.5645, { city: 6 }],
  [102, 'Ximending', '西門町', '西門町', '시먼딩', 25.0422, 121.5081, { city: 6 }],
  [
    103,
    'Huashan 1914 Creative Park',
    '華山 1914 文創園區',
    '華山 1914 文創園区',
    '화산 1914 문화창의산업원구',
    25.0441,
    121.5294,
    { city: 6 },
  ],
  [104, 'Longshan Temple', '龍山寺', '龍山寺', '용산사', 25.0372, 121.4999, { city: 6 }],
  [105, 'Shilin Night Market', '士林夜市', '士林夜市', '스린 야시장', 25.088, 121.5241, { city: 6 }],
  [
    106,
    'Yangmingshan National Park',
    '陽明山國家公園',
    '陽明山国家公園',
    '양밍산 국립공원',
    25.1607,
    121.5512,
    { city: 6 },
  ],
  ['subway', 107, 'Taipei Main Station', '台北車站', '台北駅', '타이베이역', 25.0478, 121.517, { city: 6 }],
  [
    'subway',
    108,
    'Zhongxiao Xinsheng Station',
    '忠孝新生站',
    '忠孝新生駅',
    '중샤오신성역',
    25.0424,
    121.5329,
    { city: 6 },
  ],
  [109, 'Fengjia Night Market', '逢甲夜市', '逢甲夜市', '펑지아 야시장', 24.1787, 120.6467, { city: 5 }],
  ['subway', 110, 'Taichung Station', '台中車站', '台中駅', '타이중역', 24.1369, 120.6869, { city: 5 }],
  [111, 'Dotonbori', '道頓堀', '道頓堀', '도톤보리', 34.6687, 135.5013, { city: 25 }],
  ['subway', 112, 'Namba Station', '難波站', '難波駅', '난바역', 34.6663, 135.5003, { city: 25 }],
];

/** No stay stands near Yangmingshan, so the list names these in its place. */
const NEAR: Record<number, number[]> = { 106: [101, 102, 103, 104, 105] };

/** The key of a place, as links and searches carry it: "Suwon_Si" is suwon_si, "Da'an District" da:an-district. */
export function toIdentifier(english: string): string {
  return english.replace("'", ':').replace('-', '_').replaceAll(' ', '-').toLowerCase();
}

/** Older links say "taipei" for taipei-city. */
function aliasesOf(identifier: string, tile: string | undefined): string[] {
  const short = identifier.replace(
    /(-(city|county|prefecture|district|state|province)|_(ken|do|si|gun))(\(.*\))?$/,
    '',
  );
  return [...new Set([short, tile?.replaceAll('_', '-')])].filter((alias) => alias && alias !== identifier) as string[];
}

export function createPlaces(): Place[] {
  const cities = new Map<number, Place>();

  const create = (type: Place['type'], row: Row, section?: Section): Place => {
    const [id, en, zh, ja, ko, lat, lng, special = {}] = row;
    const city = special.city === undefined ? undefined : cities.get(special.city)!;
    const identifier = special.identifier ?? toIdentifier(en);
    const isListed = section && !special.unlisted;
    return {
      id: `${type}-${id}`,
      type,
      cityId: city?.cityId ?? id,
      ...(type === 'area' && { areaId: id }),
      countryId: special.country ?? section?.country ?? city!.countryId,
      identifier,
      cityIdentifier: city?.identifier ?? identifier,
      aliases: type === 'city' || type === 'area' ? aliasesOf(identifier, special.tile) : [],
      names: names(en, zh, ja, ko),
      cityNames: city?.names ?? names(en, zh, ja, ko),
      lat,
      lng,
      ...(isListed && {
        regionId: section.region,
        subRegion: section.name['en-us'],
        subRegionNames: section.name,
        listNames: special.tile ? TILES[special.tile] : names(en.replace(/_(Si|Gun)$/, ''), zh, ja, ko),
      }),
      ...(NEAR[id] && { near: NEAR[id].map((near) => `spot-${near}`) }),
    };
  };

  for (const section of SECTIONS) {
    for (const row of section.cities ?? []) cities.set(row[0], create('city', row, section));
  }
  const areas = SECTIONS.flatMap((section) => (section.areas ?? []).map((row) => create('area', row, section)));
  const quarters = QUARTERS.map((row) => create('area', row));
  const sights = SIGHTS.map((row) =>
    row[0] === 'subway' ? create('subway', row.slice(1) as Row) : create('spot', row as Row),
  );
  return [...cities.values(), ...areas, ...quarters, ...sights];
}
