import type { Messages } from '../Messages';

export const alert = {
  'alert.button.back_home': ['回首頁', 'Home Page', 'ホームに戻る', '홈으로'],
  'alert.button.cancel': ['取消', 'Cancel', 'キャンセル', '취소'],
  'alert.button.update': ['立即更新', 'Update', 'アップデート', '업데이트'],
  'alert.wording.bnb_not_available': [
    '此方案目前無法預訂',
    'This accommodation is not available',
    'このプランは現在ご予約いただけません',
    '현재 예약할 수 없는 상품입니다',
  ],
  'alert.wording.checkin_date_should_be_legal': [
    '此時段沒有可預訂的住宿，請重新設定日期。',
    'There is no available accommodation at that time, please set the date again.',
    'ご指定の日程で予約できる宿泊施設はありません。日付を設定し直してください。',
    '해당 날짜에 예약 가능한 숙소가 없습니다. 날짜를 다시 설정해 주세요.',
  ],
  'alert.wording.currently_offline': ['目前沒有網路連線', 'You are offline', 'オフラインです', '오프라인 상태입니다'],
  'alert.wording.email_different': [
    '電子郵件不一致，請重新輸入。',
    'Email does not match. Please try again.',
    'メールアドレスが一致しません。もう一度入力してください。',
    '이메일이 일치하지 않습니다. 다시 입력해 주세요.',
  ],
  'alert.wording.facebook_email': [
    '使用 Facebook 登入或註冊，需要讀取您的 Facebook 電子郵件，請先至 Facebook 變更設定。',
    'To log in or register with Facebook, we need permission to read your Facebook email address. Please change this in your Facebook settings first.',
    'Facebook でのログイン・登録には、Facebook のメールアドレスへのアクセス許可が必要です。先に Facebook の設定を変更してください。',
    'Facebook으로 로그인하거나 가입하려면 Facebook 이메일 접근 권한이 필요합니다. 먼저 Facebook 설정을 변경해 주세요.',
  ],
  'alert.wording.input_email_or_wrong_format': [
    '電子郵件格式錯誤',
    'Email address invalid',
    'メールアドレスの形式が正しくありません',
    '이메일 형식이 올바르지 않습니다',
  ],
  'alert.wording.input_valid_number': [
    '請輸入正確的手機號碼',
    'Please enter a valid mobile number',
    '正しい携帯電話番号を入力してください',
    '올바른 휴대폰 번호를 입력해 주세요',
  ],
  'alert.wording.no_email': [
    '此帳號不存在',
    "This account doesn't exist",
    'このアカウントは存在しません',
    '존재하지 않는 계정입니다',
  ],
  'alert.wording.please_update': [
    '已有新版本，請更新後繼續使用。',
    'A new version is available. Please update the app to continue.',
    '新しいバージョンがあります。アップデートしてからご利用ください。',
    '새 버전이 나왔습니다. 업데이트한 후 이용해 주세요.',
  ],
  'alert.wording.required_column': ['必填', 'Required', '必須項目です', '필수 항목입니다'],
  'alert.wording.signup_success': ['註冊成功', 'Registration success', '登録が完了しました', '가입이 완료되었습니다'],
  'alert.wording.unexpected_error': [
    '發生未預期錯誤，請稍後再試。',
    'Sorry, an error has occurred, please try again later.',
    '予期しないエラーが発生しました。しばらくしてからもう一度お試しください。',
    '예기치 않은 오류가 발생했습니다. 잠시 후 다시 시도해 주세요.',
  ],
} satisfies Messages;
