import type { Messages } from '../Messages';

export const map = {
  'map.bnb_counts': [
    '此座標有 <color>{bnbCount}</color> 間住宿，價格 <color>{price}</color> 起',
    'There are <color>{bnbCount}</color> accommodation at this coordinate, price <color>{price}</color>',
    'この場所に <color>{bnbCount}</color> 軒の宿泊施設、料金は <color>{price}</color> から',
    '이 위치에 숙소 <color>{bnbCount}</color>곳, 가격 <color>{price}</color>부터',
  ],
  'map.favorit_bnb_counts': [
    '此座標有 <color>{bnbCount}</color> 間住宿，其中 <color>{favoriteCount}</color> 間已收藏，\\n價格 <color>{price}</color> 起',
    'There are <color>{bnbCount}</color> accommodation at this coordinate, <color>{favoriteCount}</color> of them saved,\\nprice <color>{price}</color>',
    'この場所に <color>{bnbCount}</color> 軒の宿泊施設（うちお気に入り <color>{favoriteCount}</color> 軒）\\n料金は <color>{price}</color> から',
    '이 위치에 숙소 <color>{bnbCount}</color>곳, 그중 찜한 숙소 <color>{favoriteCount}</color>곳\\n가격 <color>{price}</color>부터',
  ],
  'map.landmark_preference_airports': ['機場', 'Airports', '空港', '공항'],
  'map.landmark_preference_attraction': ['景點', 'Attractions', '観光スポット', '관광 명소'],
  'map.landmark_preference_bus_station': ['公車站', 'Bus stations', 'バス停', '버스 정류장'],
  'map.landmark_preference_business': ['商店', 'Shops & businesses', '店舗', '상점'],
  'map.landmark_preference_cancel': ['全部取消', 'Clear all', 'すべて解除', '모두 해제'],
  'map.landmark_preference_educational_institution': ['學校', 'Schools', '学校', '학교'],
  'map.landmark_preference_government': ['政府機關', 'Government offices', '官公庁', '관공서'],
  'map.landmark_preference_medical_place': ['醫療院所', 'Medical facilities', '医療機関', '의료 시설'],
  'map.landmark_preference_railway': ['火車站', 'Railway stations', '鉄道駅', '기차역'],
  'map.landmark_preference_religious_place': ['宗教場所', 'Places of worship', '宗教施設', '종교 시설'],
  'map.landmark_preference_statdium': [
    '體育場館',
    'Stadiums & sports areas',
    'スタジアム・スポーツ施設',
    '경기장·체육 시설',
  ],
  'map.landmark_preference_title': ['地標偏好', 'Landmark preferences', '表示するスポット', '랜드마크 표시 설정'],
} satisfies Messages;
