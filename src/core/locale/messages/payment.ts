import type { Messages } from '../Messages';

export const payment = {
  'payment.apple_pay_instruction': ['使用說明', 'instructions', 'ご利用方法', '이용 안내'],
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
  'payment.apple_pay_warning': [
    '此裝置目前無法使用 Apple Pay，請參考INSTRUCTION。',
    "Apple Pay isn't available on this device. Please see the INSTRUCTION.",
    'この端末では現在 Apple Pay をご利用いただけません。INSTRUCTIONをご覧ください。',
    '현재 이 기기에서는 Apple Pay를 사용할 수 없습니다. INSTRUCTION를 확인해 주세요.',
  ],
  'payment.block_wording.gov_travel_used': [
    '您的旅遊券已於其他訂單使用，請重新預訂。',
    'Your travel voucher was used for another order. Please book again.',
    '旅行券は別の予約で使用されました。もう一度ご予約ください。',
    '여행 쿠폰이 다른 예약에 사용되었습니다. 다시 예약해 주세요.',
  ],
  'payment.error_message.please_select': ['請選擇', 'Please select', '選択してください', '선택해 주세요'],
  'payment.form_wording.format_error': [
    '內容有誤，請再次確認',
    'Not valid. Please check again',
    '内容が正しくありません',
    '내용이 올바르지 않습니다',
  ],
  'payment.form_wording.month': ['月', 'Month', '月', '월'],
  'payment.form_wording.please_enter_card_holder_contact': [
    '請輸入持卡人的手機號碼或電子郵件',
    "Enter the cardholder's mobile number or email",
    'カード名義人の携帯電話番号またはメールアドレスを入力してください',
    '카드 소유자의 휴대폰 번호 또는 이메일을 입력해 주세요',
  ],
  'payment.form_wording.please_enter_card_holder_name': [
    '請輸入持卡人英文姓名',
    'Enter the name on the card',
    'カード記載の氏名を入力',
    '카드에 표기된 이름을 입력해 주세요',
  ],
  'payment.form_wording.please_enter_credit_card': [
    '請輸入卡號',
    'Enter the card number',
    'カード番号を入力',
    '카드 번호를 입력해 주세요',
  ],
  'payment.form_wording.please_enter_valid_email': [
    '請輸入正確的電子郵件',
    'Please enter a valid email address',
    '正しいメールアドレスを入力してください',
    '올바른 이메일을 입력해 주세요',
  ],
  'payment.form_wording.please_enter_valid_mobile': [
    '請確認手機號碼與國碼',
    'Please check the mobile number and its country code',
    '携帯電話番号と国番号をご確認ください',
    '휴대폰 번호와 국가 번호를 확인해 주세요',
  ],
  'payment.form_wording.please_enter_validation_code': [
    '卡片背面末三碼',
    'Last 3 digits on the back',
    'カード裏面の末尾 3 桁',
    '카드 뒷면 마지막 3자리',
  ],
  'payment.form_wording.required_field': ['必填', 'Required', '必須項目です', '필수 항목입니다'],
  'payment.form_wording.year': ['年', 'Year', '年', '년'],
  'payment.jko_pay': ['街口支付', 'JKOPAY', 'JKOPAY', 'JKOPAY'],
  'payment.jko_pay_desc': [
    '將開啟街口支付完成付款',
    'JKOPAY opens to complete the payment',
    'JKOPAY を開いてお支払いを完了します',
    'JKOPAY로 이동하여 결제를 완료합니다',
  ],
  'payment.line_pay': [
    '將開啟 LINE Pay 完成付款',
    'LINE Pay opens to complete the payment',
    'LINE Pay を開いてお支払いを完了します',
    'LINE Pay로 이동하여 결제를 완료합니다',
  ],
  'payment.payment_method.title': ['付款方式', 'Payment method', 'お支払い方法', '결제 수단'],
  'payment.procautions_description.pay_within_15mins': [
    '請於期限內完成付款。',
    'Please pay by the deadline.',
    '期限内にお支払いください。',
    '기한 내에 결제해 주세요.',
  ],
  'payment.subtitle.card_holder_name': [
    '持卡人英文姓名',
    'Cardholder name (letters A to Z only)',
    'カード名義人（半角ローマ字）',
    '카드 소유자 이름(영문)',
  ],
  'payment.subtitle.credit_card_number': ['卡號', 'Card number', 'カード番号', '카드 번호'],
  'payment.subtitle.email': [
    '持卡人電子郵件',
    "Cardholder's email",
    'カード名義人のメールアドレス',
    '카드 소유자 이메일',
  ],
  'payment.subtitle.expire_date': ['有效期限', 'Expiry date', '有効期限', '유효 기간'],
  'payment.subtitle.mobile': [
    '持卡人手機號碼',
    "Cardholder's mobile number",
    'カード名義人の携帯電話番号',
    '카드 소유자 휴대폰 번호',
  ],
  'payment.subtitle.validation_code': ['安全碼', 'Security code', 'セキュリティコード', '보안 코드'],
  'payment.title.credit_card': ['信用卡', 'Credit card', 'クレジットカード', '신용카드'],
  'payment.title.pay_within_15mins': [
    '請於 15 分鐘內完成付款',
    'Please pay within 15 minutes',
    '15 分以内にお支払いください',
    '15분 이내에 결제해 주세요',
  ],
  'payment.title.procautions': ['注意事項', 'Please note', '注意事項', '유의 사항'],
  'payment.title.unpaid_order_will_cancel': [
    '逾時未付款，訂單將自動取消。',
    'Unpaid orders are canceled automatically.',
    '期限を過ぎると予約は自動的にキャンセルされます。',
    '시간 내에 결제하지 않으면 예약이 자동으로 취소됩니다.',
  ],
  'payment.wording.braintree': [
    '付款由 Braintree 加密處理，Orvane 不會儲存您的卡片資料。',
    'Braintree handles the payment over an encrypted connection. Orvane does not store your card details.',
    'お支払いは Braintree が暗号化して処理します。Orvane がカード情報を保存することはありません。',
    '결제는 Braintree에서 암호화하여 처리하며 Orvane는 카드 정보를 저장하지 않습니다.',
  ],
  'payment.wording.tappay': [
    '付款由 TapPay 加密處理，Orvane 不會儲存您的卡片資料。',
    'TapPay handles the payment over an encrypted connection. Orvane does not store your card details.',
    'お支払いは TapPay が暗号化して処理します。Orvane がカード情報を保存することはありません。',
    '결제는 TapPay에서 암호화하여 처리하며 Orvane는 카드 정보를 저장하지 않습니다.',
  ],
  payment_aftee: ['AFTEE 先享後付', 'AFTEE (pay later)', 'AFTEE 後払い', 'AFTEE 후불 결제'],
  payment_alert_kyc_failed: [
    '持卡人手機號碼未通過發卡銀行驗證，請確認後重試。',
    "The card issuer could not verify the cardholder's mobile number. Please check it and try again.",
    'カード会社で名義人の携帯電話番号を確認できませんでした。ご確認のうえ、もう一度お試しください。',
    '카드사에서 카드 소유자의 휴대폰 번호를 확인하지 못했습니다. 확인 후 다시 시도해 주세요.',
  ],
  payment_error_msg_payment_failed: ['付款失敗', 'Payment failed', 'お支払いに失敗しました', '결제 실패'],
  payment_error_msg_payment_failed_content: [
    '付款未成功，請聯絡客服。',
    'The payment did not go through. Please contact customer service.',
    'お支払いが完了しませんでした。カスタマーサービスまでお問い合わせください。',
    '결제가 완료되지 않았습니다. 고객 센터로 문의해 주세요.',
  ],
  payment_hide_order_details: ['收起明細', 'Hide details', '内訳を閉じる', '내역 접기'],
  payment_in_cash_money: ['現場支付', 'Pay at the property', '現地払い', '현장 결제'],
  payment_status_atm: [
    '付款方式：ATM 轉帳',
    'Payment by ATM transfer',
    'お支払い方法：ATM 振込',
    '결제 수단: ATM 이체',
  ],
  payment_status_inquire: [
    '訂單確認後，將由 %{paymentMethod} 扣款',
    'Once the order is confirmed, you will be charged through %{paymentMethod}',
    '予約確定後、%{paymentMethod} で請求します',
    '예약이 확정되면 결제됩니다: %{paymentMethod}',
  ],
  payment_travel_card: ['國民旅遊卡', 'National Travel Card', '国民旅行カード', '국민여행카드'],
  payment_travel_card_desc1: [
    '本平台為國民旅遊卡特約商店，符合資格的消費可申請補助。',
    'We accept the National Travel Card. Eligible purchases qualify for the subsidy.',
    '国民旅行カードの加盟店です。対象のご利用は補助を申請できます。',
    '국민여행카드 가맹점으로, 조건에 맞는 이용은 보조금을 신청할 수 있습니다.',
  ],
  payment_travel_card_desc2: [
    '補助資格與金額依主管機關公告為準。',
    'The authorities decide who qualifies and for how much.',
    '補助の対象と金額は所管官庁の発表によります。',
    '보조금 대상과 금액은 관계 기관의 공고에 따릅니다.',
  ],
  payment_tsp_amount_block_des: [
    '您可以先付訂金，或一次付清全額。',
    'You can pay a deposit first or the full amount at once.',
    '予約金を先に支払うか、全額を一括で支払うかを選べます。',
    '예약금을 먼저 결제하거나 전액을 한 번에 결제할 수 있습니다.',
  ],
  payment_tsp_amount_block_no_pay_deposit_disable_des: [
    '此商品不支援先付訂金',
    "This product can't be booked with a deposit",
    'この商品は予約金でのお支払いに対応していません',
    '이 상품은 예약금 결제를 지원하지 않습니다',
  ],
  payment_tsp_amount_block_pay_all: [
    '付清全額 TWD %{amount}',
    'Pay the full amount of TWD %{amount}',
    '全額 TWD %{amount} を支払う',
    '전액 TWD %{amount} 결제',
  ],
  payment_tsp_amount_block_pay_all_des: [
    '一次付清，無須再支付尾款',
    'Nothing more to pay later',
    '後日のお支払いは不要です',
    '나중에 추가로 결제할 필요가 없습니다',
  ],
  payment_tsp_amount_block_pay_deposit: [
    '先付訂金 TWD %{depositTotal}',
    'Pay the deposit of TWD %{depositTotal}',
    '予約金 TWD %{depositTotal} を支払う',
    '예약금 TWD %{depositTotal} 결제',
  ],
  payment_tsp_amount_block_pay_deposit_des: [
    '尾款 TWD %{balance}，請於 %{datetime} 前付清',
    'The balance of TWD %{balance} is due by %{datetime}',
    '残金 TWD %{balance} は %{datetime} までにお支払いください',
    '잔금(TWD %{balance})은 %{datetime}까지 결제해 주세요',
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
  payment_tsp_amount_block_title: ['付款金額', 'Payment amount', 'お支払い金額', '결제 금액'],
  payment_tsp_method_block_des: [
    '先付訂金僅適用於信用卡',
    'A deposit can only be paid by credit card',
    '予約金のお支払いはクレジットカードのみです',
    '예약금은 신용카드로만 결제할 수 있습니다',
  ],
  payment_tsp_rest_button_back: ['返回訂單', 'Back to the order', '予約に戻る', '예약으로 돌아가기'],
  payment_tsp_rest_deposit_amount: ['訂金', 'Deposit', '予約金', '예약금'],
  payment_tsp_rest_method_block_des: [
    '尾款付清後，旅遊行程即全額付訖。',
    'Once the balance is paid, your tour is fully paid.',
    '残金をお支払いいただくと、ツアー代金のお支払いがすべて完了します。',
    '잔금을 결제하면 여행 상품 대금 결제가 모두 완료됩니다.',
  ],
  payment_tsp_rest_method_block_des_cruise: [
    '尾款付清後，郵輪行程即全額付訖。',
    'Once the balance is paid, your cruise is fully paid.',
    '残金をお支払いいただくと、クルーズ代金のお支払いがすべて完了します。',
    '잔금을 결제하면 크루즈 상품 대금 결제가 모두 완료됩니다.',
  ],
  payment_tsp_rest_order_amount: ['訂單金額', 'Order amount', '合計金額', '총금액'],
  payment_tsp_rest_page_disable_alert: [
    '此訂單目前無須支付尾款。',
    'This order has no balance to pay right now.',
    'この予約には現在お支払いいただく残金はありません。',
    '현재 결제할 잔금이 없는 예약입니다.',
  ],
  payment_tsp_rest_page_title: ['支付尾款', 'Pay the balance', '残金のお支払い', '잔금 결제'],
  payment_tsp_rest_paid_item: ['付款項目', 'Payment', 'お支払い内容', '결제 항목'],
  payment_tsp_rest_rest_amount: ['尾款', 'Balance', '残金', '잔금'],
} satisfies Messages;
