/*
 * Turns the number of a stay type into its name in four languages. The table covers 1 to 24
 * without a gap, and stayTypeNames reads it with a fallback for other numbers. Some numbers share
 * their names, such as 9 and 24, so a name cannot be turned back into one number.
 */
import { names } from '../locales.ts';

/** What kinds of house and trip there are, by the number that the app knows them by. Its filters name houses alike. */
const STAY_TYPES = {
  1: names('Bed and breakfast', '民宿', '民宿・B&B', '민박·B&B'),
  2: names('Hotel', '飯店', 'ホテル', '호텔'),
  3: names('Economy hotel', '平價旅館', 'ビジネスホテル', '비즈니스 호텔'),
  4: names('Villa', '別墅', 'ヴィラ', '빌라'),
  5: names('Hostel', '青年旅館', 'ホステル', '호스텔'),
  6: names('Serviced apartment', '服務式公寓', 'サービスアパートメント', '레지던스'),
  7: names('Motel', '汽車旅館', 'モーテル', '모텔'),
  8: names('Campground', '露營區', 'キャンプ場', '캠핑장'),
  9: names('Cruise', '郵輪', 'クルーズ', '크루즈'),
  10: names('Sport Activities', '運動體驗', 'スポーツ体験', '스포츠 체험'),
  11: names('Group tour', '團體旅遊', '団体ツアー', '단체 여행'),
  12: names('Wi-Fi & SIM Cards', '網路卡', 'Wi-Fi・SIM カード', 'Wi-Fi 및 SIM 카드'),
  13: names('Tours & Experiences', '行程體驗', 'ツアー・体験', '투어 및 체험'),
  14: names('Transportation', '交通接送', '交通', '교통'),
  15: names('Attraction Tickets', '景點門票', '観光チケット', '관광지 입장권'),
  16: names('Skiing', '滑雪', 'スキー', '스키'),
  17: names('THSR Holiday', '高鐵假期', '高速鉄道パック', '고속철 패키지'),
  18: names('Restaurant voucher', '餐券', 'お食事券', '식사권'),
  19: names('High-speed rail', '高鐵加購', '高速鉄道', '고속철'),
  20: names('High-speed rail', '高鐵票', '高速鉄道', '고속철'),
  21: names('Sport Activities', '運動體驗', 'スポーツ体験', '스포츠 체험'),
  22: names('Land tour', '在地行程', '現地ツアー', '현지 투어'),
  23: names('Stay Package', '住宿套裝', '宿泊パッケージ', '숙박 패키지'),
  24: names('Cruise', '郵輪', 'クルーズ', '크루즈'),
};

/**
 * The cast hides from the type checker that a number may be missing: 25 finds undefined at run
 * time, and ?? then gives the names of type 1.
 */
export function stayTypeNames(type: number) {
  return STAY_TYPES[type as keyof typeof STAY_TYPES] ?? STAY_TYPES[1];
}
