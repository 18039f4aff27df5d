import type { Messages } from '../Messages';

export const check = {
  'check.block.inblock.comma': ['，', ', ', '、', ', '],
  'check.block.inblock_title.round_trip_ticket': ['來回票', 'Round-trip ticket', '往復乗車券', '왕복 승차권'],
  'check.block_activity.terms_modal.title': ['活動契約', 'Activity contract', 'アクティビティ契約', '액티비티 계약'],
  'check.button.next_step': ['下一步', 'Next', '次へ', '다음'],
  'check.coupon.title.apply_coupon': ['使用優惠券', 'Apply a coupon', 'クーポンを使う', '쿠폰 적용'],
  'check.droplist_wording.please_select': ['請選擇', 'Please select', '選択してください', '선택해 주세요'],
  'check.error_wording.read_notice': [
    '請先閱讀並勾選注意事項',
    'Please read and accept the notice first',
    '注意事項をお読みのうえ、チェックを入れてください',
    '유의 사항을 읽고 동의해 주세요',
  ],
  'check.form_wording.number_is_valid': [
    '手機號碼正確',
    'Valid mobile number',
    '有効な携帯電話番号です',
    '올바른 휴대폰 번호입니다',
  ],
  'check.form_wording.please_enter_email_again': [
    '請再次輸入電子郵件',
    'Enter your email address again',
    'メールアドレスをもう一度入力',
    '이메일을 다시 입력해 주세요',
  ],
  'check.subtitle.cell_phone_number': ['手機號碼', 'Mobile Number', '携帯電話番号', '휴대폰 번호'],
  'check.title.country_code': ['國碼', 'Country code', '国番号', '국가 번호'],
  'check.title.order_detail': ['訂單明細', 'Order details', '予約内容', '예약 내역'],
  'check.title.payment_amount': ['付款金額', 'Payment amount', 'お支払い金額', '결제 금액'],
  'check.wording.age': ['%{age} 歲', '%{age} years old', '%{age} 歳', '%{age}세'],
  'check.wording.loading_please_wait': [
    '載入中，請稍候',
    'Loading, please wait',
    '読み込み中です。お待ちください',
    '불러오는 중입니다. 잠시만 기다려 주세요',
  ],
  check_block_guest_info_passport_guideline: [
    '請依照護照上的英文姓名填寫，姓氏與名字請分開輸入。',
    'Enter your name exactly as it appears on your passport, with the last and first name in their own fields.',
    'パスポートに記載のローマ字氏名を、姓と名に分けて入力してください。',
    '여권에 기재된 영문 이름을 성과 이름으로 나누어 정확히 입력해 주세요.',
  ],
} satisfies Messages;
