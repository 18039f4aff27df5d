import type { Messages } from '../Messages';

export const success = {
  success_upselling_member_err_alert_des: [
    '目前登入的帳號並非購買此商品的帳號，請切換至訂購時的帳號。',
    'You are not logged in with the account that bought this product. Please switch to the account of the order.',
    'ログイン中のアカウントは、この商品を購入したアカウントではありません。予約時のアカウントに切り替えてください。',
    '현재 로그인한 계정은 이 상품을 구매한 계정이 아닙니다. 예약한 계정으로 전환해 주세요.',
  ],
  success_upselling_member_err_alert_title: [
    '帳號不符，無法加購',
    "This account can't buy the add-on",
    'アカウントが異なるため追加購入できません',
    '계정이 달라 추가 구매할 수 없습니다',
  ],
} satisfies Messages;
