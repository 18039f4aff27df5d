import type { Messages } from '../Messages';

export const menu = {
  'menu.tab.home': ['首頁', 'Home', 'ホーム', '홈'],
} satisfies Messages;
