import type { Messages } from '../Messages';

export const global = {
  'global.apprating.button_text_No': ['下次再說', 'Not now', '後で', '다음에'],
  'global.apprating.button_text_Yes': ['前往評分', 'Rate now', '評価する', '평가하기'],
  'global.apprating.subtitle': [
    '花一分鐘到商店為我們評分，讓更多旅人認識 Orvane。',
    'Take a minute to rate us in the store and help more travelers find Orvane.',
    'ストアで評価していただけると、より多くの旅行者に Orvane を届けられます。',
    '잠시 시간을 내어 스토어에서 평가해 주세요. 더 많은 여행자가 Orvane를 만날 수 있습니다.',
  ],
  'global.apprating.title': [
    '喜歡 Orvane 嗎？',
    'Enjoying Orvane?',
    'Orvane はいかがですか？',
    'Orvane가 마음에 드시나요?',
  ],
  'global.button.confirm': ['確定', 'Confirm', '確定', '확인'],
  'global.policy.free_cancellation': ['免費取消', 'Free cancellation', 'キャンセル無料', '무료 취소'],
} satisfies Messages;
