import type { Messages } from '../Messages';

export const choose = {
  choose_poi_title: ['選擇目的地', 'Choose a destination', '目的地を選択', '목적지 선택'],
  choose_port_title: ['選擇出發港口', 'Choose a departure port', '出発港を選択', '출발 항구 선택'],
  choose_route_all: ['不限航線', 'All Routes', 'すべての航路', '모든 항로'],
  choose_route_title: ['選擇航線', 'Choose a route', '航路を選択', '항로 선택'],
} satisfies Messages;
