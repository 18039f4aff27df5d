import { names } from '../locales.ts';

/** What kinds of house there are, by the number that the app knows them by. */
export const STAY_TYPES = {
  1: names('Bnb', '民宿', '民宿', '민박'),
  2: names('Hotel', '飯店', 'ホテル', '호텔'),
  3: names('Economy Hotel', '商務旅館', 'ビジネスホテル', '비즈니스 호텔'),
  4: names('Villa', '別墅', 'ヴィラ', '빌라'),
  5: names('Hostel', '青年旅館', 'ホステル', '호스텔'),
  6: names('Serviced apartment', '酒店式公寓', 'サービスアパートメント', '레지던스'),
  7: names('Motel', '汽車旅館', 'モーテル', '모텔'),
  8: names('Camping', '露營', 'キャンプ場', '캠핑장'),
  17: names('V Avivizo', '高鐵假期', '高速鉄道パック', '고속철 패키지'),
};

export function stayTypeNames(type: number) {
  return STAY_TYPES[type as keyof typeof STAY_TYPES] ?? STAY_TYPES[1];
}
