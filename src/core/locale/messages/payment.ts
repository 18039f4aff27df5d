import type { Messages } from '../Messages';

export const payment = {
  'payment.apple_pay_instruction_content': [
    `使用 Apple Pay 付款前，請先確認：
1. 您的裝置支援 Apple Pay，並已登入 Apple 帳號。
2. 已在「錢包」App 中加入可用的信用卡或金融卡。
3. 付款時請以 Face ID、Touch ID 或裝置密碼確認。
若仍無法付款，請洽詢發卡銀行或改用其他付款方式。`,
    `Before you pay with Apple Pay, please check that:
1. Your device supports Apple Pay and is signed in to your Apple account.
2. A valid credit or debit card has been added in the Wallet app.
3. You confirm the payment with Face ID, Touch ID or your passcode.
If the payment still fails, please contact your card issuer or choose another payment method.`,
    `Apple Pay でお支払いになる前に、次の点をご確認ください。
1. お使いの端末が Apple Pay に対応し、Apple アカウントでサインインしていること。
2. 「ウォレット」App に有効なクレジットカードまたはデビットカードを追加していること。
3. お支払いの際に Face ID、Touch ID またはパスコードで承認すること。
それでもお支払いできない場合は、カード会社にお問い合わせいただくか、他のお支払い方法をご利用ください。`,
    `Apple Pay로 결제하기 전에 다음을 확인해 주세요.
1. 기기가 Apple Pay를 지원하고 Apple 계정에 로그인되어 있어야 합니다.
2. '지갑' 앱에 사용 가능한 신용카드 또는 체크카드가 추가되어 있어야 합니다.
3. 결제할 때 Face ID, Touch ID 또는 암호로 승인해 주세요.
그래도 결제되지 않으면 카드사에 문의하거나 다른 결제 수단을 이용해 주세요.`,
  ],
  'payment.apple_pay_title': [
    'Apple Pay 使用說明',
    'About Apple Pay',
    'Apple Pay のご利用について',
    'Apple Pay 이용 안내',
  ],
  payment_aftee: ['AFTEE 先享後付', 'AFTEE (pay later)', 'AFTEE 後払い', 'AFTEE 후불 결제'],
  payment_tsp_amount_block_no_pay_deposit_disable_des: [
    '此商品不支援先付訂金',
    "This product can't be booked with a deposit",
    'この商品は予約金でのお支払いに対応していません',
    '이 상품은 예약금 결제를 지원하지 않습니다',
  ],
  payment_tsp_amount_block_pay_deposit_disable_des: [
    '距離出發日太近，無法先付訂金',
    'It is too close to the departure date to pay a deposit first',
    '出発日が近いため、予約金でのお支払いはできません',
    '출발일이 가까워 예약금을 먼저 결제할 수 없습니다',
  ],
  payment_tsp_amount_block_pay_deposit_disable_des_2: [
    '訂單總額未超過訂金金額，無法先付訂金',
    "The total does not exceed the deposit, so a deposit can't be paid first",
    '合計金額が予約金を超えないため、予約金でのお支払いはできません',
    '총금액이 예약금을 넘지 않아 예약금을 먼저 결제할 수 없습니다',
  ],
  payment_tsp_rest_page_title: ['支付尾款', 'Pay the balance', '残金のお支払い', '잔금 결제'],
} satisfies Messages;
