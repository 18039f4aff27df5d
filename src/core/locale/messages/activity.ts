import type { Messages } from '../Messages';

export const activity = {
  activity_customer_info_page_alert_back_btn_stay: ['繼續填寫', 'Stay on this page', '入力を続ける', '계속 입력하기'],
  activity_customer_info_page_err_msg_type: [
    '格式錯誤',
    'Invalid format',
    '形式が正しくありません',
    '형식이 올바르지 않습니다',
  ],
  activity_customer_info_page_guest_info_chinese_first_name: [
    '中文名字',
    'First name in Chinese',
    '名（中国語）',
    '이름(중국어)',
  ],
  activity_customer_info_page_guest_info_chinese_first_name_placeholder: [
    '請輸入中文名字',
    'Enter your first name in Chinese',
    '名を中国語で入力',
    '이름을 중국어로 입력해 주세요',
  ],
  activity_customer_info_page_guest_info_chinese_last_name: [
    '中文姓氏',
    'Last name in Chinese',
    '姓（中国語）',
    '성(중국어)',
  ],
  activity_customer_info_page_guest_info_chinese_last_name_placeholder: [
    '請輸入中文姓氏',
    'Enter your last name in Chinese',
    '姓を中国語で入力',
    '성을 중국어로 입력해 주세요',
  ],
  activity_customer_info_page_guest_info_passport_number_placeholder: [
    '請輸入護照號碼',
    'Enter the passport number',
    'パスポート番号を入力',
    '여권 번호를 입력해 주세요',
  ],
  activity_customer_info_page_guest_info_passport_number_title: [
    '護照號碼',
    'Passport number',
    'パスポート番号',
    '여권 번호',
  ],
  activity_customer_info_page_guest_info_title: ['旅客資料', 'Traveler details', '旅行者情報', '여행자 정보'],
  activity_customer_info_page_others_answer_placeholder: [
    '請輸入回答',
    'Enter your answer',
    '回答を入力',
    '답변을 입력해 주세요',
  ],
  activity_customer_info_page_others_title: ['其他問題', 'Other questions', 'その他の質問', '기타 질문'],
  activity_customer_info_page_represent_address_placeholder: [
    '請輸入地址',
    'Enter the address',
    '住所を入力',
    '주소를 입력해 주세요',
  ],
  activity_customer_info_page_represent_address_title: ['地址', 'Address', '住所', '주소'],
} satisfies Messages;
