import type { Messages } from '../Messages';

export const cruise = {
  cruise_line_page_app_header: ['郵輪公司', 'Cruise line', 'クルーズ会社', '크루즈 선사'],
  cruise_list_card_itinerary_title: ['航線', 'Itinerary', '航路', '항로'],
  cruise_list_filter_title: ['篩選', 'Filter', '絞り込み', '필터'],
  cruise_list_sort_departure_date_asc: [
    '出發日近到遠',
    'Departure date (earliest first)',
    '出発日の早い順',
    '출발일 빠른순',
  ],
  cruise_list_sort_departure_date_desc: [
    '出發日遠到近',
    'Departure date (latest first)',
    '出発日の遅い順',
    '출발일 늦은순',
  ],
  cruise_list_sort_price_asc: ['價格低到高', 'Price (lowest first)', '料金の安い順', '낮은 가격순'],
  cruise_list_sort_price_desc: ['價格高到低', 'Price (highest first)', '料金の高い順', '높은 가격순'],
  cruise_list_sort_title: ['排序', 'Sort', '並べ替え', '정렬'],
  cruise_search_all_port: ['不限出發港口', 'All Departure Ports', 'すべての出発港', '모든 출발 항구'],
  cruise_search_empty: [
    '搜尋出發港口、日期找郵輪',
    'Search ports, dates to find cruises',
    '出発港・日付でクルーズを検索',
    '출발 항구와 날짜로 크루즈 검색',
  ],
  cruise_search_port: ['%{cruisePort}出發', 'Departs from %{cruisePort}', '%{cruisePort}発', '%{cruisePort} 출발'],
} satisfies Messages;
