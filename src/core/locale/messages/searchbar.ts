import type { Messages } from '../Messages';

export const searchbar = {
  'searchbar.button_text': ['搜尋', 'Search', '検索', '검색'],
  'searchbar.defult': [
    '請輸入目的地、住宿',
    'Destination or accommodation',
    '目的地・宿泊施設を入力',
    '목적지, 숙소 입력',
  ],
  'searchbar.destination_title': ['請輸入目的地', 'Enter a destination', '目的地を入力', '목적지를 입력해 주세요'],
  'searchbar.edit_search_condition': ['修改搜尋條件', 'Edit your search', '検索条件を変更', '검색 조건 변경'],
  'searchbar.guest_details_title': ['請選擇房數與人數', 'Rooms and guests', '部屋数と人数を選択', '객실 및 인원 선택'],
  'searchbar.insert_location': [
    '請輸入鄉鎮、城市、景點、交通、旅宿',
    'City, attraction, station or stay',
    '市町村・観光地・駅・宿泊施設を入力',
    '도시, 명소, 역, 숙소 입력',
  ],
  'searchbar.insert_location_no': [
    '找不到您搜尋的地點',
    "We couldn't find that place",
    'お探しの場所が見つかりません',
    '검색하신 장소를 찾을 수 없습니다',
  ],
  'searchbar.insert_location_no_tryother': [
    '請試試看搜尋其他的地標',
    'Try searching for another landmark',
    '別のスポットで検索してみてください',
    '다른 랜드마크로 검색해 보세요',
  ],
  'searchbar.stay_date_title': ['請選擇日期', 'Select dates', '日付を選択してください', '날짜를 선택해 주세요'],
  'searchbar.stay_limitation_only_checkout': ['僅限退房', 'Check-out only', 'チェックアウトのみ', '체크아웃만 가능'],
  'searchbar.stay_nights': ['晚', 'night', '泊', '박'],
} satisfies Messages;
