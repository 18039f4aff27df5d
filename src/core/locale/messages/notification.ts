import type { Messages } from '../Messages';

export const notification = {
  'notification_center.announcement_1': [
    '查看您的通知，請先',
    'To see your notifications, please',
    'お知らせを確認するには',
    '알림을 확인하려면',
  ],
  'notification_center.announcement_2': [
    '登入 / 註冊',
    'log in or register',
    'ログイン・会員登録',
    '로그인 / 회원가입',
  ],
  'notification_center.title.1': ['通知中心', 'Notification Center', 'お知らせ', '알림 센터'],
  'notification_center.title.2': ['通知', 'Notifications', 'お知らせ', '알림'],
} satisfies Messages;
