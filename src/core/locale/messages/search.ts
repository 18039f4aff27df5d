import type { Messages } from '../Messages';

export const search = {
  'search.button.search': ['搜尋', 'Search', '検索', '검색'],
  'search.button.search_location': ['選擇地點', 'Choose a place', '場所を選択', '장소 선택'],
  'search.rooms_popover_content': [
    '預訂包棟時，房數代表棟數；預訂背包客房時，房數代表床位數。',
    'For an entire building, the number of rooms means buildings. For a hostel room, it means beds.',
    '一棟貸切の場合、部屋数は棟数を表します。ホステルの場合はベッド数を表します。',
    '독채의 경우 객실 수는 건물 수를, 호스텔의 경우 침대 수를 뜻합니다.',
  ],
  'search.rooms_popover_title': [
    '包棟或背包客房',
    'Entire buildings and hostel rooms',
    '一棟貸切・ホステル',
    '독채 또는 호스텔',
  ],
  'search.wording.adults': ['成人', 'Adults', '大人', '성인'],
  'search.wording.calendar_month': ['yyyy 年 MM 月', 'MMM yyyy', 'yyyy年MM月', 'yyyy 년 MM 월'],
  'search.wording.children': ['兒童', 'Children', '子ども', '어린이'],
  'search.wording.children_age': [
    '兒童 %{index} 年齡',
    'Age of child %{index}',
    '子ども %{index} の年齢',
    '어린이 %{index} 나이',
  ],
  'search.wording.quantity': ['房數與人數', 'Rooms and guests', '部屋数と人数', '객실 및 인원'],
  'search.wording.room': ['房間', 'Room', '部屋', '객실'],
  'search.wording.room_plural': ['房間', 'Rooms', '部屋', '객실'],
  'search.wording.rooms': ['房', 'room', '室', '실'],
  'search.wording.rooms_plural': ['房', 'rooms', '室', '실'],
  'search.wording.upper_limit': ['上限：', 'Up to', '上限：', '최대'],
} satisfies Messages;
