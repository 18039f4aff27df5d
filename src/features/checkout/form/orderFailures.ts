import type { MessageKey } from '@/core/locale';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';

interface FailureTexts {
  title: MessageKey;
  message: MessageKey;
  /** The guest can tell customer service what happened. */
  showsCode?: boolean;
}

const HEADS_UP = 'alert.wording.headsup';

const NOT_YOUR_ORDER: FailureTexts = {
  title: 'check_upselling_member_err_alert_title',
  message: 'success_upselling_member_err_alert_des',
};

const ADD_ON_FAILURES: Record<string, FailureTexts> = {
  [API_ERROR_CODES.UPSELLING_ORDER_NOT_FOUND]: NOT_YOUR_ORDER,
  [API_ERROR_CODES.UPSELLING_ACCOUNT_NOT_MATCH]: NOT_YOUR_ORDER,
  [API_ERROR_CODES.UPSELLING_NOT_AVAILABLE]: {
    title: 'check_upselling_invalid_alert_title',
    message: 'check_upselling_invalid_alert_des',
  },
};

const PREVIEW_FAILURES: Record<string, FailureTexts> = {
  ...ADD_ON_FAILURES,
  [API_ERROR_CODES.CHECK_IN_ADVANCE_INVALID]: { title: HEADS_UP, message: 'alert.wording.days_ago' },
  [API_ERROR_CODES.SCHEDULE_MISSING]: { title: HEADS_UP, message: 'alert.wording.booked_by_others' },
  [API_ERROR_CODES.CHECK_CUSTOMER_INVALID]: {
    title: HEADS_UP,
    message: 'check_guest_info_alert_setting_change_content',
  },
  [API_ERROR_CODES.INVENTORY_NOT_AVAILABLE]: { title: HEADS_UP, message: 'check.error_wording.sorry_its_sold_out' },
};

const SOLD_OUT: FailureTexts = { title: HEADS_UP, message: 'check.error_wording.sorry_its_sold_out' };

const ORDER_FAILURES: Record<string, FailureTexts> = {
  [API_ERROR_CODES.SCHEDULE_INVALID_ON_PARTNER]: SOLD_OUT,
  [API_ERROR_CODES.CALCULATION_ERROR]: SOLD_OUT,
  [API_ERROR_CODES.THSR_FAILED]: {
    title: 'alert.wording.thsr_failed_title',
    message: 'alert.wording.thsr_failed_description',
  },
};

const UNEXPECTED: FailureTexts = { title: HEADS_UP, message: 'alert.wording.unexpected_error' };

/** Why a price could not be given. */
export const getPreviewFailure = (code: number | string | undefined): FailureTexts =>
  PREVIEW_FAILURES[String(code)] ?? { ...UNEXPECTED, showsCode: code !== undefined };

/** Why an order was not made. */
export const getOrderFailure = (code: number | string | undefined): FailureTexts =>
  ORDER_FAILURES[String(code)] ?? UNEXPECTED;

/** What to say when an order can't have the add-on. */
export function getUpsellingErrorMessage(code: number | string): FailureTexts & { positiveButtonText: MessageKey } {
  const failure = ADD_ON_FAILURES[String(code)];
  return failure
    ? { ...failure, positiveButtonText: 'check_upselling_invalid_alert_btn' }
    : { ...UNEXPECTED, positiveButtonText: 'global.button.back' };
}
