import type { Messages } from '../Messages';

export const common = {
  'common.colon': ['：', ':', '：', ':'],
  'common.user_research.list_property_title': [
    '您滿意這一頁的操作體驗嗎？',
    'Are you satisfied with using this page?',
    'このページの使いやすさに満足していますか？',
    '이 페이지의 사용 경험에 만족하시나요?',
  ],
  'common.user_research.satisfy_no': ['不滿意', 'Not satisfied', '不満', '불만족'],
  'common.user_research.satisfy_yes': ['滿意', 'Satisfied', '満足', '만족'],
  'common.user_research.view_received.notice': [
    '已收到您的意見，感謝您的回饋！',
    'We have received your feedback. Thank you!',
    'ご意見を受け付けました。ありがとうございます！',
    '의견이 접수되었습니다. 감사합니다!',
  ],
  common_cancel: ['取消', 'Cancel', 'キャンセル', '취소'],
  common_comma: ['、', ', ', '、', ', '],
  common_confirm: ['確認', 'Confirm', '確認', '확인'],
  common_word_count_exceed_note: [
    '超過 %{n} 個字',
    'Over %{n} characters',
    '%{n} 文字超過しています',
    '%{n}자를 초과했습니다',
  ],
  common_word_count_note: [
    '僅能再輸入 %{n} 個字',
    '%{n} characters left',
    'あと %{n} 文字入力できます',
    '%{n}자 더 입력할 수 있습니다',
  ],
} satisfies Messages;
