import { deleteFromStorage, getDataFromStorage, UNTOUCHED_ORDER } from '@/core/config';
import { type OrderPayment, releaseTempQuota } from '@/data/store/order';
import { fetchPaymentState } from '../paymentState';

/**
 * For the start of the app. The last run may have ended while its guest looked for a card, and the order would keep the
 * room and the coupon from them until its time is up.
 */
export async function giveBackUntouchedOrder(): Promise<void> {
  const order = await getDataFromStorage<Pick<OrderPayment, 'id' | 'paymentToken'>>(UNTOUCHED_ORDER);
  if (!order) return;
  await deleteFromStorage(UNTOUCHED_ORDER);
  // It may have been paid on the web site.
  if ((await fetchPaymentState(order)) !== 'open') return;
  await releaseTempQuota({ orderId: order.id, token: order.paymentToken });
}
