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
  'global.button.back': ['返回', 'Back', '戻る', '돌아가기'],
  'global.button.confirm': ['確定', 'Confirm', 'OK', '확인'],
  'global.button.copy': ['複製', 'Copy', 'コピー', '복사'],
  'global.button.send_mail': ['傳送郵件', 'Send an email', 'メールを送る', '메일 보내기'],
  'global.minsu_time_zone': ['首日，當地時間', 'First day, local time', '初日、現地時間', '첫날, 현지 시간'],
  'global.policy.before_check_in_day': [
    '入住前 %{smart_count} 天',
    '%{smart_count} day before check-in |||| %{smart_count} days before check-in',
    'チェックインの %{smart_count} 日前',
    '체크인 %{smart_count}일 전',
  ],
  'global.policy.dynamic_price_alert_pop_up': [
    '價格已變更，請確認最新金額後再繼續。',
    'The price has changed. Please check the new amount before you continue.',
    '料金が変更されました。最新の金額をご確認のうえ、お進みください。',
    '가격이 변경되었습니다. 새로운 금액을 확인한 후 계속해 주세요.',
  ],
  'global.policy.dynamic_price_reufnd_alert_pop_up': [
    '價格與退訂政策已變更，請確認最新內容後再繼續。',
    'The price and the cancellation policy have changed. Please check both before you continue.',
    '料金とキャンセルポリシーが変更されました。最新の内容をご確認のうえ、お進みください。',
    '가격과 취소 정책이 변경되었습니다. 새로운 내용을 확인한 후 계속해 주세요.',
  ],
  'global.policy.dynamic_refund_alert_pop_up': [
    '退訂政策已變更，請確認最新內容後再繼續。',
    'The cancellation policy has changed. Please read it before you continue.',
    'キャンセルポリシーが変更されました。最新の内容をご確認のうえ、お進みください。',
    '취소 정책이 변경되었습니다. 새로운 내용을 확인한 후 계속해 주세요.',
  ],
  'global.policy.free_cancellation': ['免費取消', 'Free cancellation', 'キャンセル無料', '무료 취소'],
  'global.policy.no_refund': ['不可退款', 'No refund', '返金不可', '환불 불가'],
  'global.policy.refund_percentage': ['退款 %{charge}%', '%{charge}% refund', '%{charge}% 返金', '%{charge}% 환불'],
  'global.user_time_zone': ['截止，您的所在時區', 'Deadline, your time', '期限、現在地の時刻', '기한, 내 시간대'],
} satisfies Messages;
