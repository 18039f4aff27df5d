import type { Messages } from '../Messages';

export const term = {
  'term.section_content.compensation': [
    `因可歸責於我們的事由致訂單無法履行時，我們將為您安排相當的替代商品，或退還已付款項並依法賠償。

因您違反本條款或提供錯誤資料，致我們、業者或其他旅客受有損害時，您應負賠償責任。`,
    `If an order can't be fulfilled for reasons we are responsible for, we find you an equivalent product, or refund what you paid and compensate you as the law provides.

If you break these terms or give wrong details and this harms us, a provider or another traveler, you are liable for the damage.`,
    `当社の責めに帰すべき事由により予約を履行できない場合、同等の代替商品を手配するか、お支払い金額を返金し、法令に従って賠償します。

お客様が本規約に違反し、または誤った情報を提供したことにより、当社、提供会社、他のお客様に損害が生じた場合は、お客様に賠償の責任を負っていただきます。`,
    `당사의 책임 있는 사유로 예약을 이행할 수 없는 경우 동등한 대체 상품을 마련하거나 결제 금액을 환불하고 법령에 따라 배상합니다.

고객님이 본 약관을 위반하거나 잘못된 정보를 제공하여 당사, 제공 업체 또는 다른 고객에게 손해가 발생한 경우 고객님에게 배상 책임이 있습니다.`,
  ],
  'term.section_content.credit_card_liability_disclaimer': [
    `付款由合作的金流服務商以加密方式處理，我們不會保存您的完整卡號。請使用您本人或已獲授權的付款工具。

若付款幣別與您的帳單幣別不同，發卡銀行可能依其匯率換算並收取海外交易手續費。若發現未經授權的交易，請立即通知發卡銀行與我們。`,
    `Our payment providers handle payments over encrypted connections. We do not store full card numbers. Please use only a payment method that is yours or that you are allowed to use.

If you pay in a currency other than that of your bill, your card issuer may convert it at its own rate and charge a foreign transaction fee. If you notice a payment you did not authorize, please tell your card issuer and us at once.`,
    `お支払いは提携する決済会社が暗号化して処理し、当社がカード番号の全桁を保存することはありません。ご本人名義、または使用を許可されたお支払い方法をご利用ください。

お支払い通貨とご請求通貨が異なる場合、カード会社の為替レートで換算され、海外取引手数料がかかることがあります。身に覚えのない取引に気づいた場合は、ただちにカード会社と当社にご連絡ください。`,
    `결제는 제휴 결제 대행사가 암호화하여 처리하며 당사는 전체 카드 번호를 저장하지 않습니다. 본인 명의이거나 사용이 허락된 결제 수단을 이용해 주세요.

결제 통화와 청구 통화가 다른 경우 카드사의 환율로 환산되며 해외 이용 수수료가 부과될 수 있습니다. 승인하지 않은 거래를 발견하면 즉시 카드사와 당사에 알려 주세요.`,
  ],
  'term.section_content.guest_platform_agreement': [
    `1. **成立**：標示即時確認的商品，付款完成即成立；其他商品須經業者確認後成立。請以收到的確認信為準。
2. **價格**：付款頁顯示的金額為您應付的總額，標示現場支付的費用除外。
3. **變更**：如需更改日期或人數，請先取消原訂單，再重新預訂。
4. **取消**：退款依預訂時的退訂政策計算，並退回原付款方式。
5. **入住與參加**：請攜帶有效證件，並遵守業者的規定。

如需協助，請撥打客服專線&nbsp;[%{CONTACT_TEL_SHOWN}](tel:%{CONTACT_TEL_INTL})。`,
    `1. **Confirmation**: products marked as instantly confirmed are booked once you have paid. All others are booked once the provider has accepted. The confirmation email counts.
2. **Price**: the amount on the payment page is all you pay, except for fees marked as payable on site.
3. **Changes**: to change dates or guests, cancel the order and book again.
4. **Canceling**: refunds follow the cancellation policy at the time of booking and go back through the payment method you used.
5. **Checking in and taking part**: carry valid documents and follow the rules of the provider.

If you need help, call customer service at&nbsp;[%{CONTACT_TEL_SHOWN}](tel:%{CONTACT_TEL_INTL}).`,
    `1. **成立**：即時確定の商品はお支払いの完了をもって、その他の商品は提供会社の確認をもって予約が成立します。確認メールをご確認ください。
2. **料金**：お支払いページの金額が合計額です（現地払いと記載された費用を除く）。
3. **変更**：日付や人数を変更する場合は、予約をキャンセルのうえ改めてご予約ください。
4. **キャンセル**：返金は予約時のキャンセルポリシーに従って計算し、お支払い時と同じ方法で行います。
5. **宿泊・参加**：有効な身分証明書をお持ちのうえ、提供会社の規定に従ってください。

お困りの際は、カスタマーサービス&nbsp;[%{CONTACT_TEL_SHOWN}](tel:%{CONTACT_TEL_INTL}) までお電話ください。`,
    `1. **예약 확정**: 즉시 확정 상품은 결제가 완료되면, 그 외 상품은 제공 업체가 수락하면 예약이 확정됩니다. 확인 메일을 기준으로 합니다.
2. **요금**: 결제 페이지의 금액이 총금액입니다(현장 결제로 표시된 요금 제외).
3. **변경**: 날짜나 인원을 변경하려면 예약을 취소한 후 다시 예약해 주세요.
4. **취소**: 환불은 예약 시점의 취소 정책에 따라 계산되며 결제하신 수단으로 환불됩니다.
5. **투숙 및 참가**: 유효한 신분증을 지참하고 제공 업체의 규정을 따라 주세요.

도움이 필요하시면 고객 센터&nbsp;[%{CONTACT_TEL_SHOWN}](tel:%{CONTACT_TEL_INTL})로 전화해 주세요.`,
  ],
  'term.section_content.ip_right': [
    `本服務的程式、設計、文字、圖片與商標，屬於 Orvane 或授權人所有。未經書面同意，請勿重製、改作或作商業使用。

您保有所發表評價與照片的權利，並同意我們得免費於本服務中展示、翻譯與推廣使用。`,
    `The software, design, texts, pictures and trademarks of our services belong to Orvane or its licensors. Please do not copy, adapt or use them commercially without written consent.

Your reviews and photos remain yours. You allow us to show, translate and promote them in our services free of charge.`,
    `サービスのプログラム、デザイン、文章、画像、商標は、Orvane または権利者に帰属します。書面による同意なく複製、改変、商用利用しないでください。

投稿された口コミと写真の権利はお客様に帰属します。当社がサービス内で無償で表示、翻訳、宣伝に利用することに同意いただくものとします。`,
    `서비스의 프로그램, 디자인, 글, 이미지, 상표는 Orvane 또는 권리자에게 있습니다. 서면 동의 없이 복제, 수정하거나 상업적으로 이용하지 마세요.

작성하신 후기와 사진의 권리는 고객님에게 있습니다. 당사가 서비스에서 이를 무상으로 표시, 번역, 홍보에 이용하는 데 동의하시는 것으로 봅니다.`,
  ],
  'term.section_content.liability_disclaimer': [
    `商品資訊、照片與設施由業者提供。我們會合理查核，但無法保證內容完全沒有錯誤。

因天災、疫情、罷工、交通停駛、政府命令等不可抗力造成的變更或取消，依商品規定與相關法規處理，我們將盡力協助您。

本條款不排除或限制依法不得排除的責任，包括因我們的故意或重大過失所生的責任。`,
    `The companies that provide a product supply its details, photos and facilities. We check them with reasonable care, but can't promise that they are free of errors.

Changes and cancellations caused by natural disasters, epidemics, strikes, stopped transport, government orders or other force majeure follow the rules of the product and the law. We will do our best to help you.

Nothing in these terms excludes or limits liability that the law does not allow to be excluded, including liability for our intent or gross negligence.`,
    `商品の情報、写真、設備の内容は提供会社によるものです。当社は合理的な確認を行いますが、誤りがないことを保証するものではありません。

天災、感染症、ストライキ、交通機関の運休、政府の命令などの不可抗力による変更・キャンセルは、商品の規定と法令に従って取り扱います。当社はできる限りのお手伝いをします。

本規約は、当社の故意または重過失による責任など、法令により免除できない責任を免除または制限するものではありません。`,
    `상품 정보, 사진, 시설 내용은 제공 업체가 제공합니다. 당사는 합리적으로 확인하지만 오류가 전혀 없음을 보장하지는 않습니다.

천재지변, 감염병, 파업, 교통 운행 중단, 정부 명령 등 불가항력으로 인한 변경 및 취소는 상품 규정과 법령에 따라 처리되며, 당사는 최선을 다해 도와드립니다.

본 약관은 당사의 고의 또는 중과실로 인한 책임 등 법령상 배제할 수 없는 책임을 배제하거나 제한하지 않습니다.`,
  ],
  'term.section_content.statement': [
    `本條款是您與 Orvane（以下稱「我們」）之間的約定。Orvane 提供旅宿、交通票券、行程、團體旅遊與郵輪的搜尋、預訂與付款服務。

您瀏覽、註冊或預訂，即表示同意本條款、[隱私權政策](%{PRIVACY_URL})以及各商品頁面標示的規定。若規定有所不同，以您預訂時商品頁面的規定為準。`,
    `These terms are an agreement between you and Orvane ("we"). Orvane lets you search, book and pay for stays, transport tickets, activities, group tours and cruises.

By browsing, registering or booking you agree to these terms, to our [privacy policy](%{PRIVACY_URL}) and to the rules on each product page. Where they differ, the rules on the product page at the time of your booking apply.`,
    `本規約は、お客様と Orvane（以下「当社」）との間の契約です。Orvane は、宿泊、交通機関の乗車券、アクティビティ、団体ツアー、クルーズの検索・予約・決済サービスを提供します。

閲覧、会員登録、予約をされた場合、本規約、[プライバシーポリシー](%{PRIVACY_URL})、および各商品ページの規定に同意したものとみなします。内容が異なる場合は、予約時の商品ページの規定が優先されます。`,
    `본 약관은 고객님과 Orvane(이하 '당사') 간의 계약입니다. Orvane는 숙소, 교통 승차권, 액티비티, 패키지여행, 크루즈의 검색, 예약, 결제 서비스를 제공합니다.

서비스를 둘러보거나 가입 또는 예약하시면 본 약관, [개인정보 처리방침](%{PRIVACY_URL}) 및 각 상품 페이지의 규정에 동의하신 것으로 봅니다. 내용이 다른 경우 예약 시점의 상품 페이지 규정이 우선합니다.`,
  ],
  'term.section_content.terms_of_use': [
    `使用本服務時，請您：

- 提供正確、完整的資料，並妥善保管帳號與密碼；
- 以真實的旅遊需求預訂，不得轉售或大量占用名額；
- 不以程式擷取資料、干擾系統或規避安全措施；
- 確保您發表的評價與照片真實，且不侵害他人權利。

若您違反以上規範，我們得暫停或終止您的帳號，並取消相關訂單。`,
    `When you use our services, please:

- give correct and complete details, and keep your account and password safe;
- book only for real trips, without reselling or blocking places;
- do not scrape data, disturb our systems or get around security;
- make sure that your reviews and photos are truthful and violate no one's rights.

If you break these rules, we may suspend or close your account and cancel the orders concerned.`,
    `サービスのご利用にあたり、次の事項をお守りください。

- 正確な情報をすべて入力し、アカウントとパスワードを適切に管理すること
- 実際の旅行のために予約し、転売や枠の占有を行わないこと
- プログラムによるデータ収集、システムの妨害、セキュリティの回避を行わないこと
- 投稿する口コミや写真は事実に基づき、他者の権利を侵害しないこと

違反があった場合、アカウントの停止・解約や関連する予約のキャンセルを行うことがあります。`,
    `서비스를 이용할 때 다음 사항을 지켜 주세요.

- 정확하고 완전한 정보를 입력하고 계정과 비밀번호를 안전하게 관리할 것
- 실제 여행을 위해서만 예약하고 재판매하거나 자리를 독점하지 않을 것
- 프로그램으로 데이터를 수집하거나 시스템을 방해하거나 보안을 우회하지 않을 것
- 작성하는 후기와 사진이 사실에 근거하며 타인의 권리를 침해하지 않을 것

위반 시 계정을 정지 또는 해지하고 관련 예약을 취소할 수 있습니다.`,
  ],
  'term.section_title.compensation': ['損害賠償', 'Compensation', '損害賠償', '손해 배상'],
  'term.section_title.credit_card_liability_disclaimer': ['付款', 'Payment', 'お支払い', '결제'],
  'term.section_title.guest_platform_agreement': [
    '預訂、變更與取消',
    'Booking, changing and canceling',
    '予約・変更・キャンセル',
    '예약, 변경 및 취소',
  ],
  'term.section_title.ip_right': ['智慧財產權', 'Intellectual property', '知的財産権', '지식 재산권'],
  'term.section_title.liability_disclaimer': ['責任限制', 'Our liability', '責任の範囲', '책임의 범위'],
  'term.section_title.statement': ['總則', 'About these terms', '本規約について', '약관 안내'],
  'term.section_title.terms_of_use': ['使用規範', 'Using our services', 'ご利用にあたって', '서비스 이용'],
  'term.title.term_and_condition': [
    '生效日期：2026 年 1 月 1 日',
    'Effective date: January 1, 2026',
    '発効日：2026 年 1 月 1 日',
    '시행일: 2026년 1월 1일',
  ],
  term_section_content_statement_2: [
    `我們得修訂本條款，並公布於此頁面；已成立的訂單，適用預訂時的條款。若部分條款無效，不影響其他條款的效力。

本條款以中華民國（台灣）法律為準據法，並以台灣台北地方法院為第一審管轄法院，但不影響消費者依法享有的權利。`,
    `We may change these terms and publish the new version on this page. Orders already confirmed keep the terms of the time of booking. If part of these terms is invalid, the rest stays in force.

The law of Taiwan (R.O.C.) applies, and the Taiwan Taipei District Court is the court of first instance. Your rights as a consumer are not affected.`,
    `当社は本規約を変更することがあり、変更後の規約をこのページに掲載します。成立済みの予約には、予約時の規約が適用されます。本規約の一部が無効となった場合も、その他の条項は引き続き有効です。

本規約は中華民国（台湾）法を準拠法とし、台湾台北地方法院を第一審の管轄裁判所とします。ただし、法令により消費者に認められる権利には影響しません。`,
    `당사는 본 약관을 변경할 수 있으며 변경된 약관은 이 페이지에 게시됩니다. 이미 확정된 예약에는 예약 시점의 약관이 적용됩니다. 약관의 일부가 무효가 되더라도 나머지 조항은 유효합니다.

본 약관은 중화민국(대만) 법을 준거법으로 하며 타이베이 지방법원을 1심 관할 법원으로 합니다. 단, 법령에 따른 소비자의 권리에는 영향을 주지 않습니다.`,
  ],
  term_section_title_statement_2: [
    '條款修訂與準據法',
    'Changes and governing law',
    '規約の変更と準拠法',
    '약관의 변경 및 준거법',
  ],
} satisfies Messages;
