import type { Messages } from '../Messages';

export const deleted = {
  'deleted_account.reason_page_title': ['刪除原因', 'Reason for deletion', '削除の理由', '삭제 사유'],
  'deleted_account.rule_page_title': ['刪除帳號', 'Delete account', 'アカウントの削除', '계정 삭제'],
  'deleted_account.verify_page_title': ['身分驗證', 'Authentication', '本人確認', '본인 확인'],
} satisfies Messages;
