/*
 * Decides whether an order still waits for the travellers' details, and words the notice that goes
 * with its status. getNoticeWording picks a text by order status; for a cancelled order it goes on
 * to getCancelWording, and from there to getClientReasonWording when the guest cancelled.
 * Translation and money formatting are passed in, so none of these functions calls the locale hook
 * itself.
 */
import type { useLocale } from '@/core/locale';
import { getFormatDate, getUtcFormatTime, getUtcOffsetDisplay } from '@/core/time';
import type { InfoCollection, MemberOrderDetail } from '@/data/http';
import { CANCEL_TYPES, ORDER_CANCEL_TYPES, ORDER_TYPES } from '@/data/rules/orderTables';
import { getTransferText } from './blocks/orderTexts';

type Locale = Pick<ReturnType<typeof useLocale>, 't' | 'formatMoney'>;
type Collecting = { bnb?: { isNeedInfoCollection?: boolean }; infoCollection?: InfoCollection };

/** Whether the travellers' details are still wanted. An order without a record of them has none yet. */
export function isCollecting({ bnb, infoCollection }: Collecting): boolean {
  // All three conditions must hold. A missing infoCollection passes the last two, because
  // undefined is neither true nor null; an expiredTime of exactly null makes the result false.
  return (
    bnb?.isNeedInfoCollection === true && infoCollection?.isFinished !== true && infoCollection?.expiredTime !== null
  );
}

/**
 * Typed as unknown so that includes accepts any string or undefined as the status to look up.
 */
const STATUSES_TO_FILL_IN: readonly unknown[] = [ORDER_TYPES.SUCCESS, ORDER_TYPES.DEPOSIT, ORDER_TYPES.UNPAID];

/** Whether the guest can give the travellers' details now. */
export const isCollectionDue = ({ orderStatus, ...order }: Collecting & { orderStatus?: string }): boolean =>
  isCollecting(order) && STATUSES_TO_FILL_IN.includes(orderStatus);

/** "2031/05/02 18:00" of a time that the server writes with hyphens. */
export const toSlashes = (time: string | null | undefined): string => (time ?? '').replaceAll('-', '/');

/** An instant on the guest's clock, with the clock it is on. Nothing happened at 0. */
export const getDeadline = (timestamp: number | undefined) => ({
  dateTime: getUtcFormatTime(timestamp || undefined),
  timezone: getUtcOffsetDisplay({ timestamp, withUtcLabel: true }),
});

export function getNoticeWording(order: MemberOrderDetail, locale: Locale): string {
  const { t, formatMoney } = locale;
  const { balance, paymentCardCode, exchange } = order.amount;
  switch (order.orderStatus) {
    case ORDER_TYPES.CONFIRMING:
      return t('member.block.inblock_text.order_wait_desc', getDeadline(order.lastAcceptAt));
    case ORDER_TYPES.DEPOSIT:
      // The balance is worded in the payment currency, and only the number part of the formatted
      // amount goes into the text.
      return t('member_order_detail_highlight_block_tsp_rest_unpaid', {
        datetime: getFormatDate(balance?.date, 'YYYY/MM/DD'),
        numbers: paymentCardCode,
        balance: formatMoney(balance?.payment, exchange.currency.payment, true).number,
      });
    case ORDER_TYPES.UNPAID:
      // The transfer text follows with no separator, so a space or line break between the two has
      // to come from the texts themselves.
      return `${t('member.block.inblock_text.payment_due', getDeadline(order.lastPayAt))}${getTransferText(order.vatm)}`;
    case ORDER_TYPES.PAST:
      return t('success.order_status.have_checkin_date', { date: getFormatDate(order.checkInDate, 'YYYY/MM/DD') });
    case ORDER_TYPES.CANCELED:
      return t('member.block.inblock_wording.cancel_full', {
        ...getDeadline(order.canceledAt),
        reason: getCancelWording(order.cancelReason, t),
      });
    default:
      // A status without a case above has no notice, and the caller gets an empty string rather
      // than undefined.
      return '';
  }
}

function getCancelWording(cancelReason: MemberOrderDetail['cancelReason'], t: Locale['t']): string {
  // Without a cancelReason the type is undefined and ends in the default wording, as an unlisted
  // type does. The default for reason covers undefined only.
  const { type, reason = '', clientResult } = cancelReason ?? {};
  switch (type) {
    case ORDER_CANCEL_TYPES.SYSTEM_CANCEL:
      return reason;
    case ORDER_CANCEL_TYPES.SYSTEM_CANCEL_UNPAID:
      return t('member.block.inblock_unpaid_cancel');
    case ORDER_CANCEL_TYPES.CLIENT_CANCEL:
      return getClientReasonWording(clientResult, reason, t);
    case ORDER_CANCEL_TYPES.OV_CANCEL:
      return t('member_order_highlight_block_cancel_reason_ov_cancel');
    case ORDER_CANCEL_TYPES.OV_BOOKING_CANCEL:
      return t('member.block.inblock_ov_booking');
    default:
      return t('member_order_highlight_block_cancel_reason_rejected');
  }
}

function getClientReasonWording(clientResult: number | undefined, reason: string, t: Locale['t']): string {
  switch (clientResult) {
    case CANCEL_TYPES.HAVE_ANOTHER_PLAN:
      return t('member.cancel.reason_1');
    case CANCEL_TYPES.FIND_ANOTHER_PLACE_IN_ORVANE:
      return t('member.cancel.reason_2');
    case CANCEL_TYPES.FIND_ANOTHER_PLACE_IN_OTHERS:
      return t('member.cancel.reason_3');
    default:
      // The guest's own words are used for OTHERS alone. Any other code that has no case, or no
      // code, leaves the reason empty inside the cancel sentence.
      return clientResult === CANCEL_TYPES.OTHERS ? reason : '';
  }
}
