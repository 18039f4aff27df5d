import type { Names } from '../basics.ts';
import { names, sameEverywhere } from '../locales.ts';

interface Group {
  type: number;
  /** The highest group is shown first. */
  typeSort: number;
  names: Names;
}

export interface Facility {
  group: Group;
  names: Names;
  icon: string;
}

const SERVICES: Group = { type: 1, typeSort: 90, names: names('Services', '服務', 'サービス', '서비스') };
const MEALS: Group = { type: 2, typeSort: 80, names: names('Food and drink', '餐飲', '飲食', '식음료') };
const LEISURE: Group = { type: 3, typeSort: 70, names: names('Leisure', '休閒設施', 'レジャー', '레저') };
const SAFETY: Group = {
  type: 6,
  typeSort: 60,
  names: names('Safety and security', '安全設施', '安全設備', '안전 및 보안'),
};

/** What a house can have. The app translates the names of meals by itself. */
export const STAY_FACILITIES: Record<number, Facility> = {
  1: { group: SERVICES, names: names('Free Wi-Fi', '免費 Wi-Fi', '無料 Wi-Fi', '무료 와이파이'), icon: 'wifi' },
  2: { group: SERVICES, names: names('Luggage storage', '行李寄放', '荷物預かり', '짐 보관'), icon: 'luggage' },
  3: { group: SERVICES, names: names('Lift', '電梯', 'エレベーター', '엘리베이터'), icon: 'elevator' },
  6: { group: SERVICES, names: names('Parking', '停車場', '駐車場', '주차장'), icon: 'parking' },
  11: { group: MEALS, names: sameEverywhere('breakfast'), icon: 'breakfast' },
  12: { group: MEALS, names: sameEverywhere('dinner'), icon: 'restaurant' },
  31: { group: LEISURE, names: names('Swimming pool', '游泳池', 'プール', '수영장'), icon: 'swimming-pool' },
  32: { group: LEISURE, names: names('Hot spring', '溫泉', '温泉', '온천'), icon: 'hot-spring' },
  33: { group: LEISURE, names: names('Gym', '健身房', 'ジム', '헬스장'), icon: 'gym' },
  61: { group: SAFETY, names: names('Smoke alarm', '煙霧警報器', '煙感知器', '연기 감지기'), icon: 'safe' },
  62: { group: SAFETY, names: names('Fire extinguisher', '滅火器', '消火器', '소화기'), icon: 'safe' },
};

const FEATURES: Group = { type: 8, typeSort: 90, names: names('Room features', '客房特色', '客室の特徴', '객실 특징') };
const BATHROOM: Group = { type: 14, typeSort: 80, names: names('Bathroom', '衛浴', 'バスルーム', '욕실') };
const BEDS: Group = { type: 10, typeSort: 70, names: names('Beds', '床型', 'ベッド', '침대') };
const COMFORT: Group = { type: 7, typeSort: 60, names: names('Comfort', '客房設備', '客室設備', '객실 설비') };

export const ROOM_FACILITIES: Record<number, Facility> = {
  55: { group: FEATURES, names: names('Balcony', '陽台', 'バルコニー', '발코니'), icon: 'balcony' },
  56: { group: FEATURES, names: names('City view', '市景', 'シティビュー', '시티뷰'), icon: 'view' },
  71: { group: COMFORT, names: names('Air conditioning', '空調', 'エアコン', '에어컨'), icon: 'air-conditioner' },
  72: { group: COMFORT, names: names('Television', '電視', 'テレビ', 'TV'), icon: 'tv' },
  73: { group: COMFORT, names: names('Hair dryer', '吹風機', 'ドライヤー', '헤어드라이어'), icon: 'hair-dryer' },
  101: { group: BEDS, names: names('Double bed', '雙人床', 'ダブルベッド', '더블 침대'), icon: 'double' },
  102: { group: BEDS, names: names('Single bed', '單人床', 'シングルベッド', '싱글 침대'), icon: 'single-room' },
  103: { group: BEDS, names: names('Bunk bed', '上下鋪', '二段ベッド', '이층 침대'), icon: 'shared-room' },
  132: {
    group: BATHROOM,
    names: names('Private bathroom', '獨立衛浴', '専用バスルーム', '전용 욕실'),
    icon: 'bathtub',
  },
  133: { group: BATHROOM, names: names('Shared bathroom', '共用衛浴', '共用バスルーム', '공용 욕실'), icon: 'shower' },
};

/** The filters that find a stay by what its page shows: by facilities of houses and of rooms, whose ids differ. */
export const FACILITY_FILTERS: Record<number, string> = {
  1: 'wifi',
  6: 'parking',
  32: 'hot-spring',
  71: 'air-conditioning',
  101: 'double-bed',
  102: 'single-bed',
  103: 'bunk-bed',
};
