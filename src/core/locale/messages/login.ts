import type { Messages } from '../Messages';

export const login = {
  'login.alert_successful': ['登入成功', 'Login success', 'ログインしました', '로그인되었습니다'],
  'login.popup.button': ['登入', 'Log in', 'ログイン', '로그인'],
  'login.popup.character_appear_in_line': ['或', 'or', 'または', '또는'],
  'login.popup.create_new_account_text_1': [
    '還沒有帳號？',
    "Don't have an account?",
    'アカウントをお持ちでない方は',
    '계정이 없으신가요?',
  ],
  'login.popup.create_new_account_text_2': ['立即註冊', 'Register now', '今すぐ登録', '지금 가입하기'],
  'login.popup.error_msg.login_failed': [
    '登入失敗，請確認您的帳號或密碼。',
    'Login Failed, please check your account ID or password.',
    'ログインできませんでした。アカウントまたはパスワードをご確認ください。',
    '로그인하지 못했습니다. 계정 또는 비밀번호를 확인해 주세요.',
  ],
  'login.popup.tab': ['登入', 'Log in', 'ログイン', '로그인'],
  'login.popup.title': ['登入 / 註冊', 'Log in / Register', 'ログイン・会員登録', '로그인 / 회원가입'],
  'login.subtitle': [
    '企業會員請使用公司電子郵件登入。',
    'If you have a company account, please log in with your company email address.',
    '法人会員の方は、会社のメールアドレスでログインしてください。',
    '기업 회원은 회사 이메일로 로그인해 주세요.',
  ],
  login_add_on_des: [
    '請使用訂購時的電子郵件登入。若您是因此筆訂單成為會員，請使用結帳時設定的密碼。',
    'Log in with your booking email. If this order made you a member, use the password you set at checkout.',
    '予約時のメールアドレスでログインしてください。このご予約で会員になられた方は、お支払い時に設定したパスワードをご使用ください。',
    '예약 시 이메일로 로그인해 주세요. 이번 예약으로 회원이 되셨다면 결제할 때 설정한 비밀번호를 사용해 주세요.',
  ],
} satisfies Messages;
