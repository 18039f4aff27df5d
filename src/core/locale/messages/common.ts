import type { Messages } from '../Messages';

export const common = {
  'common.cancel_explaination': [
    '退款金額依取消時間計算：',
    'The refund depends on when you cancel:',
    '返金額はキャンセルの時期により異なります：',
    '환불 금액은 취소 시점에 따라 달라집니다:',
  ],
  'common.cancel_explaination_full_refund': [
    '訂單尚未成立，現在取消可全額退款。',
    'Your order is not confirmed yet. Cancel now for a full refund.',
    '予約はまだ確定していません。今キャンセルすると全額返金されます。',
    '예약이 아직 확정되지 않았습니다. 지금 취소하면 전액 환불됩니다.',
  ],
  'common.colon': ['：', ':', '：', ':'],
  'common.user_research.clear_no': ['不清楚', 'Not clear', 'わかりにくい', '이해하기 어려워요'],
  'common.user_research.clear_yes': ['清楚', 'Clear', 'わかりやすい', '이해하기 쉬워요'],
  'common.user_research.list_property_title': [
    '您滿意這一頁的操作體驗嗎？',
    'Are you satisfied with using this page?',
    'このページの使いやすさに満足していますか？',
    '이 페이지의 사용 경험에 만족하시나요?',
  ],
  'common.user_research.satisfy_no': ['不滿意', 'Not satisfied', '不満', '불만족'],
  'common.user_research.satisfy_yes': ['滿意', 'Satisfied', '満足', '만족'],
  'common.user_research.view_property_title': [
    '這一頁的資訊清楚嗎？',
    'Is the information on this page clear?',
    'このページの情報はわかりやすいですか？',
    '이 페이지의 정보가 이해하기 쉬운가요?',
  ],
  'common.user_research.view_received.notice': [
    '已收到您的意見，感謝您的回饋！',
    'We have received your feedback. Thank you!',
    'ご意見を受け付けました。ありがとうございます！',
    '의견이 접수되었습니다. 감사합니다!',
  ],
  common_cancel: ['取消', 'Cancel', 'キャンセル', '취소'],
  common_comma: ['、', ', ', '、', ', '],
  common_confirm: ['確認', 'Confirm', '確認', '확인'],
  common_extra_discount: ['額外折扣', 'Extra discount', '追加割引', '추가 할인'],
  common_invoice: ['統一編號', 'Tax ID number', '統一番号（台湾の法人番号）', '사업자 번호(대만)'],
  common_next_time: ['下次再說', 'Not now', '後で', '다음에'],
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
