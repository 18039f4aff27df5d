import type { Messages } from '../Messages';

export const package = {
  'package.searchbar.stay_date_title': ['請選擇出發日', 'Select a departure date', '出発日を選択してください', '출발일을 선택해 주세요'],
} satisfies Messages;
