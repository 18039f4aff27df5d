import type { MessageKey } from '@/core/locale';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';

const MESSAGES: Record<string, MessageKey> = {
  [API_ERROR_CODES.MEMBER_EXIST]: 'register.popup.error_msg.register_failed',
  [API_ERROR_CODES.WRONG_EMAIL_OR_PASSWORD]: 'login.popup.error_msg.login_failed',
  [API_ERROR_CODES.FACEBOOK_NO_EMAIL]: 'alert.wording.facebook_email',
  [API_ERROR_CODES.FACEBOOK_INVALID_TOKEN]: 'alert.wording.facebook_email',
  [API_ERROR_CODES.MEMBER_NOT_FOUND]: 'alert.wording.no_email',
};

/** What a refused sign-in says to the visitor. */
export const getAuthErrorMessages = (code: string): MessageKey => MESSAGES[code] ?? 'alert.wording.unexpected_error';
