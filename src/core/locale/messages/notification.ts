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
  'notification_center.mark_as_read_1': ['選取', 'select', '選択', '선택'],
  'notification_center.mark_as_read_2': ['設為已讀', 'set as read', '既読にする', '읽음으로 표시'],
  'notification_center.mark_as_read_3': ['取消', 'Cancel', 'キャンセル', '취소'],
  'notification_center.mark_as_read_4': ['全選', 'select all', 'すべて選択', '전체 선택'],
  'notification_center.no_result': [
    '目前沒有新通知',
    'No new notifications yet',
    '新しいお知らせはありません',
    '새 알림이 없습니다',
  ],
  'notification_center.title.1': ['通知中心', 'Notification Center', 'お知らせ', '알림 센터'],
  'notification_center.title.2': ['通知', 'Notifications', 'お知らせ', '알림'],
} satisfies Messages;
