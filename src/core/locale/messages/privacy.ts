import type { Messages } from '../Messages';

export const privacy = {
  'privacy.section_content.contact_us': [
    `若您對本政策有疑問，或想行使您的權利，請與我們聯絡：

- 電子郵件：[%{PRIVACY_EMAIL}](mailto:%{PRIVACY_EMAIL})
- 電話：&nbsp;[%{CONTACT_TEL_SHOWN}](tel:%{CONTACT_TEL_INTL})`,
    `If you have questions about this policy or want to use your rights, please contact us:

- Email: [%{PRIVACY_EMAIL}](mailto:%{PRIVACY_EMAIL})
- Phone:&nbsp;[%{CONTACT_TEL_SHOWN}](tel:%{CONTACT_TEL_INTL})`,
    `本ポリシーに関するご質問や、権利の行使をご希望の場合は、次の窓口までご連絡ください。

- メール：[%{PRIVACY_EMAIL}](mailto:%{PRIVACY_EMAIL})
- 電話：&nbsp;[%{CONTACT_TEL_SHOWN}](tel:%{CONTACT_TEL_INTL})`,
    `본 방침에 대해 궁금한 점이 있거나 권리를 행사하시려면 아래로 연락해 주세요.

- 이메일: [%{PRIVACY_EMAIL}](mailto:%{PRIVACY_EMAIL})
- 전화:&nbsp;[%{CONTACT_TEL_SHOWN}](tel:%{CONTACT_TEL_INTL})`,
  ],
  'privacy.section_content.cookie': [
    `我們使用 Cookie、裝置識別碼與分析工具，用來記住您的設定、維持登入狀態、統計使用情形，以及衡量廣告成效。

您可以在瀏覽器中拒絕 Cookie，或在裝置設定中關閉廣告追蹤。關閉後仍可預訂，但部分功能可能無法記住您的偏好。`,
    `We use cookies, device identifiers and analytics tools to remember your settings, keep you logged in, count how our services are used and measure advertising.

You can refuse cookies in your browser and switch off ad tracking in your device settings. You can still book, but some features may not remember your preferences.`,
    `当社は Cookie、端末識別子、分析ツールを利用し、設定の保存、ログイン状態の維持、利用状況の集計、広告効果の測定を行います。

Cookie はブラウザで拒否でき、広告トラッキングは端末の設定でオフにできます。その場合も予約は可能ですが、一部の機能で設定が保存されないことがあります。`,
    `쿠키, 기기 식별자, 분석 도구를 사용하여 설정을 기억하고, 로그인 상태를 유지하며, 이용 현황을 집계하고, 광고 효과를 측정합니다.

브라우저에서 쿠키를 거부하거나 기기 설정에서 광고 추적을 끌 수 있습니다. 이 경우에도 예약할 수 있지만 일부 기능에서 설정이 저장되지 않을 수 있습니다.`,
  ],
  'privacy.section_content.external_links': [
    '我們的服務包含其他網站與 App 的連結，例如地圖、付款與社群平台。您離開 Orvane 後，適用該網站的隱私權政策，我們無法控制其內容與做法。',
    'Our services link to other sites and apps, such as maps, payment and social platforms. Once you leave Orvane, their own privacy policies apply. We have no control over their content or practices.',
    '当社のサービスには、地図、決済、SNS など他のサイトやアプリへのリンクが含まれます。Orvane を離れた後は、リンク先のプライバシーポリシーが適用されます。当社はその内容や取り扱いを管理できません。',
    '서비스에는 지도, 결제, 소셜 플랫폼 등 다른 사이트와 앱으로 연결되는 링크가 있습니다. Orvane를 벗어난 후에는 해당 사이트의 개인정보 처리방침이 적용되며, 당사는 그 내용과 처리 방식을 관리할 수 없습니다.',
  ],
  'privacy.section_content.privacy_terms_revise': [
    '我們可能因法規或服務調整而修訂本政策，修訂後的版本將公布於此頁面。若變更對您有重大影響，我們會以電子郵件或 App 通知您。',
    'We may change this policy when the law or our services change. The current version is always on this page. If a change matters to you, we will tell you by email or in the app.',
    '法令やサービスの変更に応じて、本ポリシーを改定することがあります。最新版は常にこのページに掲載します。お客様に重要な影響がある場合は、メールまたはアプリでお知らせします。',
    '법령이나 서비스 변경에 따라 본 방침이 변경될 수 있습니다. 최신 버전은 항상 이 페이지에 게시됩니다. 중요한 변경이 있으면 이메일이나 앱으로 알려 드립니다.',
  ],
  'privacy.section_content.teenager': [
    '未滿 18 歲者，請在法定代理人同意後使用本服務與提供個人資料。若我們得知資料在未經同意的情況下提供，將予以刪除。',
    'If you are under 18, please use our services and give us personal data only with the consent of a parent or guardian. If we learn that data was given without it, we delete the data.',
    '18 歳未満の方は、保護者の同意を得たうえでサービスをご利用いただき、個人情報をご提供ください。同意なく提供されたことが判明した場合、その情報を削除します。',
    '18세 미만인 경우 보호자의 동의를 받은 후 서비스를 이용하고 개인정보를 제공해 주세요. 동의 없이 제공된 사실이 확인되면 해당 정보를 삭제합니다.',
  ],
  'privacy.section_content.user_data_collection': [
    `我們蒐集以下資料：

- **帳號資料**：姓名、電子郵件、手機號碼、居住地，以及您選擇使用的 Facebook 或 Apple 登入識別碼。
- **訂單資料**：預訂內容、同行旅客的姓名、出生日期、國籍與證件號碼，以及您的特殊需求。
- **付款資料**：付款方式與交易結果。完整卡號由金流服務商處理，我們不會保存。
- **使用資料**：裝置型號、作業系統、語言、IP 位址、電信業者、搜尋與瀏覽紀錄，以及廣告識別碼。

我們將資料用於處理訂單與退款、提供客服、寄送行程通知、防範詐欺、改善服務，並在您同意時寄送優惠訊息。

為完成您的預訂，我們會將必要資料提供給旅宿、交通、行程與郵輪業者及金流服務商。協助我們統計 App 使用情形與廣告成效的服務商（如 Google、Facebook 與 AppsFlyer），會收到您的電子郵件、手機號碼，以及搜尋與預訂紀錄。除上述情形與法律要求外，我們不會將您的個人資料出售或提供給其他第三方。`,
    `We collect the following data:

- **Account data**: your name, email address, mobile number and country of residence, and the identifier of your Facebook or Apple login if you use one.
- **Booking data**: what you book, the names, dates of birth, nationalities and document numbers of the people traveling, and your special requests.
- **Payment data**: the payment method and the result. Our payment providers handle full card numbers. We do not store them.
- **Usage data**: your device model, operating system, language, IP address, mobile carrier, searches, pages viewed and advertising identifier.

We use this data to handle orders and refunds, to support you, to send you news about your trip, to prevent fraud, to improve our services and, if you agree, to send you offers.

To complete a booking we pass the data it needs to the property, the transport, tour or cruise company and the payment provider. Services that measure how our app is used and what our advertising brings, such as Google, Facebook and AppsFlyer, receive your email address, your mobile number, and what you search for and book. We do not sell your personal data, and give it to no one else unless the law requires it.`,
    `当社は次の情報を取得します。

- **アカウント情報**：氏名、メールアドレス、携帯電話番号、居住国、および Facebook・Apple ログインをご利用の場合はその識別子
- **予約情報**：予約内容、同行者の氏名・生年月日・国籍・身分証番号、ご要望
- **お支払い情報**：お支払い方法と取引結果。カード番号の全桁は決済会社が処理し、当社では保存しません。
- **利用情報**：端末の機種、OS、言語、IP アドレス、通信事業者、検索・閲覧履歴、広告識別子

これらの情報は、予約と返金の手続き、お問い合わせ対応、旅程のお知らせ、不正利用の防止、サービスの改善、および同意いただいた場合のお得な情報の配信に利用します。

予約を完了するため、必要な情報を宿泊施設、交通・ツアー・クルーズ会社、決済会社に提供します。アプリの利用状況や広告の効果を測定するサービス（Google、Facebook、AppsFlyer など）には、メールアドレス、携帯電話番号、検索と予約の履歴を送信します。個人情報を販売することはなく、法令で求められる場合を除き、その他の第三者に提供することもありません。`,
    `다음 정보를 수집합니다.

- **계정 정보**: 이름, 이메일, 휴대폰 번호, 거주 국가, Facebook 또는 Apple 로그인을 사용하는 경우 해당 식별자
- **예약 정보**: 예약 내용, 동행자의 이름·생년월일·국적·신분증 번호, 요청 사항
- **결제 정보**: 결제 수단과 거래 결과. 전체 카드 번호는 결제 대행사가 처리하며 저장하지 않습니다.
- **이용 정보**: 기기 모델, 운영 체제, 언어, IP 주소, 통신사, 검색 및 조회 기록, 광고 식별자

수집한 정보는 예약 및 환불 처리, 고객 지원, 여행 알림 발송, 부정 이용 방지, 서비스 개선, 그리고 동의하신 경우 할인 정보 발송에 이용합니다.

예약을 완료하기 위해 필요한 정보를 숙소, 교통·투어·크루즈 업체 및 결제 대행사에 제공합니다. 앱 이용 현황과 광고 효과를 측정하는 서비스(Google, Facebook, AppsFlyer 등)에는 이메일 주소, 휴대폰 번호, 검색 및 예약 기록을 전달합니다. 개인정보를 판매하지 않으며, 법령에서 요구하는 경우를 제외하고 다른 제3자에게 제공하지 않습니다.`,
  ],
  'privacy.section_content.user_data_delete': [
    `您可以隨時：

- 在「個人資料」查看或更正您的資料；
- 在「訊息通知管理」停止接收優惠訊息；
- 向我們索取資料複本，或要求停止處理與利用；
- 在「設定」中刪除帳號。

帳號刪除後無法復原。法律要求保存的訂單與交易紀錄，將在法定期間屆滿後刪除。`,
    `You can at any time:

- see or correct your data under Personal information;
- stop receiving offers under Message settings;
- ask us for a copy of your data, or ask us to stop using it;
- delete your account under Settings.

A deleted account can't be restored. Order and transaction records that the law tells us to keep are deleted once that period ends.`,
    `お客様はいつでも次のことができます。

- 「会員情報」で情報を確認・訂正する
- 「配信設定」でお得な情報の受け取りを停止する
- 情報の写しを請求する、または利用の停止を求める
- 「設定」でアカウントを削除する

削除したアカウントは元に戻せません。法令で保管が求められる予約・取引記録は、その期間の終了後に削除します。`,
    `언제든 다음을 할 수 있습니다.

- '개인 정보'에서 정보를 확인하거나 수정
- '메시지 수신 설정'에서 할인 정보 수신 중단
- 정보 사본을 요청하거나 이용 중단 요청
- '설정'에서 계정 삭제

삭제한 계정은 복구할 수 없습니다. 법령상 보관해야 하는 예약 및 거래 기록은 해당 기간이 끝난 후 삭제됩니다.`,
  ],
  'privacy.section_content.user_data_storage': [
    `我們以加密連線傳輸資料，並限制只有業務需要的人員才能存取。登入憑證保存在您裝置的加密儲存區。

資料保存至達成蒐集目的為止；訂單與交易紀錄依稅務及會計法規保存。由於旅遊服務涉及不同國家，資料可能傳輸至您所在地以外的地區處理。

若發生影響您權益的資料外洩，我們將依法通知您與主管機關。`,
    `Data travels over encrypted connections, and only staff who need it for their work can open it. Your login is kept in the encrypted storage of your device.

We keep data for as long as its purpose requires. Order and transaction records are kept as tax and accounting law demands. Because travel crosses borders, data may be handled outside the place where you live.

If a data breach affects your rights, we will inform you and the authorities as the law requires.`,
    `データは暗号化された通信で送受信し、業務上必要な担当者のみがアクセスできます。ログイン情報は端末の暗号化された領域に保管されます。

情報は利用目的の達成に必要な期間保管し、予約・取引記録は税務・会計の法令に従って保管します。旅行サービスは複数の国にまたがるため、お住まいの地域以外で情報を取り扱うことがあります。

お客様の権利に影響する情報漏えいが発生した場合は、法令に従いお客様と関係当局に通知します。`,
    `데이터는 암호화된 연결로 전송되며 업무상 필요한 직원만 접근할 수 있습니다. 로그인 정보는 기기의 암호화된 저장소에 보관됩니다.

정보는 이용 목적 달성에 필요한 기간 동안 보관하며, 예약 및 거래 기록은 세무·회계 법령에 따라 보관합니다. 여행 서비스는 여러 국가에 걸쳐 있으므로 거주 지역 외에서 정보가 처리될 수 있습니다.

고객님의 권리에 영향을 주는 정보 유출이 발생하면 법령에 따라 고객님과 관계 기관에 알립니다.`,
  ],
  'privacy.section_content.user_privacy_statement': [
    `Orvane 重視您的隱私。本政策說明您使用 Orvane 的 App 與網站時，我們蒐集哪些個人資料、如何使用與保護，以及您擁有的權利。

您使用我們的服務，即表示您已閱讀並了解本政策。若您不同意，請停止使用本服務。`,
    `Orvane takes your privacy seriously. This policy explains which personal data we collect when you use the Orvane app and website, how we use and protect it, and which rights you have.

By using our services you confirm that you have read and understood this policy. If you do not agree with it, please do not use the services.`,
    `Orvane はお客様のプライバシーを大切にしています。本ポリシーでは、Orvane のアプリおよびウェブサイトをご利用いただく際に、当社が取得する個人情報、その利用と保護の方法、お客様の権利についてご説明します。

サービスをご利用いただいた時点で、本ポリシーをお読みになり、ご理解いただいたものとします。同意いただけない場合は、サービスのご利用をお控えください。`,
    `Orvane는 고객님의 개인정보를 소중히 여깁니다. 본 방침은 Orvane 앱과 웹사이트를 이용하실 때 수집하는 개인정보, 이용 및 보호 방법, 고객님의 권리를 설명합니다.

서비스를 이용하시면 본 방침을 읽고 이해하신 것으로 봅니다. 동의하지 않으시면 서비스 이용을 중단해 주세요.`,
  ],
  'privacy.section_title.contact_us': ['聯絡我們', 'Contact us', 'お問い合わせ', '문의하기'],
  'privacy.section_title.cookie': [
    'Cookie 與類似技術',
    'Cookies and similar technologies',
    'Cookie と類似の技術',
    '쿠키 및 유사 기술',
  ],
  'privacy.section_title.external_links': ['外部連結', 'Links to other sites', '外部リンク', '외부 링크'],
  'privacy.section_title.privacy_terms_revise': [
    '政策修訂',
    'Changes to this policy',
    '本ポリシーの変更',
    '방침의 변경',
  ],
  'privacy.section_title.teenager': ['未成年人', 'Minors', '未成年の方', '미성년자'],
  'privacy.section_title.user_data_collection': [
    '個人資料的蒐集與使用',
    'What we collect and why',
    '個人情報の取得と利用',
    '개인정보의 수집 및 이용',
  ],
  'privacy.section_title.user_data_delete': [
    '您的權利與資料刪除',
    'Your rights and deleting your data',
    'お客様の権利と情報の削除',
    '고객님의 권리 및 정보 삭제',
  ],
  'privacy.section_title.user_data_storage': [
    '資料的保存與保護',
    'How we keep your data',
    '情報の保管と保護',
    '정보의 보관 및 보호',
  ],
  'privacy.section_title.user_privacy_statement': [
    '隱私權聲明',
    'Privacy statement',
    'プライバシーについて',
    '개인정보 보호 안내',
  ],
} satisfies Messages;
