import type { Messages } from '../Messages';

export const choose = {
  choose_departure_date: ['選擇出發區間', 'Choose a departure window', '出発期間を選択', '출발 기간 선택'],
  choose_poi_title: ['選擇目的地', 'Choose a destination', '目的地を選択', '목적지 선택'],
  choose_port_all: ['不限港口', 'All Departure Ports', 'すべての出発港', '모든 출발 항구'],
  choose_port_empty: [
    '找不到您搜尋的港口',
    "We couldn't find that port",
    'お探しの港が見つかりません',
    '검색하신 항구를 찾을 수 없습니다',
  ],
  choose_port_empty_des: [
    '請試試看搜尋其他的港口',
    'Try searching for another port',
    '別の港で検索してみてください',
    '다른 항구로 검색해 보세요',
  ],
  choose_port_route_clear: [
    '找不到想要的港口？',
    "Can't find your port? ",
    'ご希望の港が見つかりませんか？',
    '원하는 항구가 없으신가요? ',
  ],
  choose_port_route_clear_btn: ['清除航線', 'Clear the route', '航路をクリア', '항로 지우기'],
  choose_port_route_reminder: [
    '您已選擇航線「%{cruiseRoute}」，以下為此航線的出發港口。',
    'You have chosen the route %{cruiseRoute}. These are its departure ports.',
    '選択中の航路「%{cruiseRoute}」の出発港を表示しています。',
    "선택하신 항로 '%{cruiseRoute}'의 출발 항구입니다.",
  ],
  choose_port_title: ['選擇出發港口', 'Choose a departure port', '出発港を選択', '출발 항구 선택'],
  choose_route_all: ['不限航線', 'All Routes', 'すべての航路', '모든 항로'],
  choose_route_empty: [
    '找不到您搜尋的航線',
    "We couldn't find that route",
    'お探しの航路が見つかりません',
    '검색하신 항로를 찾을 수 없습니다',
  ],
  choose_route_empty_des: [
    '請試試看搜尋其他的航線',
    'Try searching for another route',
    '別の航路で検索してみてください',
    '다른 항로로 검색해 보세요',
  ],
  choose_route_port_clear: [
    '找不到想要的航線？',
    "Can't find your route? ",
    'ご希望の航路が見つかりませんか？',
    '원하는 항로가 없으신가요? ',
  ],
  choose_route_port_clear_btn: ['清除港口', 'Clear the port', '港をクリア', '항구 지우기'],
  choose_route_port_reminder: [
    '您已選擇「%{cruisePort}」出發，以下為此港口的航線。',
    'You have chosen to depart from %{cruisePort}. These are its routes.',
    '選択中の出発港「%{cruisePort}」の航路を表示しています。',
    "선택하신 출발 항구 '%{cruisePort}'의 항로입니다.",
  ],
  choose_route_title: ['選擇航線', 'Choose a route', '航路を選択', '항로 선택'],
} satisfies Messages;
