/*
 * Sums up the order's status in one banner. The status picks both the title, often with a date
 * filled in, and the look of the banner.
 */
import { useLocale } from '@/core/locale';
import { formatTimestampWithTimezone, getFormatDate } from '@/core/time';
import type { OrderPaymentDetail } from '@/data/http';
import { SUCCESS_PAGE_ORDER, type SuccessPageOrder } from '@/features/orders/blocks/orderStatus';
import { Announcement } from '@/ui/widgets/Announcement';

const DATE = 'YYYY/MM/DD';

type SuccessAnnoucemetProps = {
  status: SuccessPageOrder;
  /**
   * Each date belongs to one status: lastAcceptAt to UNCONFIRMED, lastPayAt to UNPAID and
   * checkInDate to CHECKED_IN. The amount serves DEPOSIT.
   */
  order: Pick<OrderPaymentDetail, 'lastAcceptAt' | 'lastPayAt' | 'checkInDate' | 'amount'>;
};

/** Where the order stands, and until when something has to happen. */
export function SuccessAnnoucemet({ status, order }: SuccessAnnoucemetProps) {
  const { t, formatMoney } = useLocale();
  const { lastAcceptAt, lastPayAt, checkInDate, amount } = order;

  function getTitle() {
    switch (status) {
      case SUCCESS_PAGE_ORDER.UNCONFIRMED:
        return t('success.order_status.order_wait', { dateTime: formatTimestampWithTimezone(lastAcceptAt) });
      case SUCCESS_PAGE_ORDER.DEPOSIT:
        // After a deposit the guest still owes the balance, so the title names its date and sum.
        // The sum is formatted with the payment currency of the exchange data, which must be
        // present even if the balance is not.
        return t('success_msg_title_tsp_accepted_order', {
          datetime: getFormatDate(amount.balance?.date, DATE),
          balance: formatMoney(amount.balance?.payment, amount.exchange.currency.payment, true).number,
        });
      case SUCCESS_PAGE_ORDER.UNPAID:
        return t('success.order_status.payment_due', { dateTime: formatTimestampWithTimezone(lastPayAt) });
      case SUCCESS_PAGE_ORDER.CHECKED_IN:
        return t('success.order_status.have_checkin_date', { date: getFormatDate(checkInDate, DATE) });
      default:
        return t('success.order_status.book_success');
    }
  }

  // Only these two need nothing more from anyone. UNCONFIRMED, DEPOSIT and UNPAID are still
  // waiting for an answer or money, so they get the warning look.
  const isDone = status === SUCCESS_PAGE_ORDER.SUCCESS || status === SUCCESS_PAGE_ORDER.CHECKED_IN;
  return (
    <Announcement
      type={isDone ? 'success' : 'warning'}
      icon={isDone ? 'info' : 'exclamation-circle'}
      title={getTitle()}
    />
  );
}
