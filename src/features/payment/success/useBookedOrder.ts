import { useEffect, useEffectEvent, useState } from 'react';

import { useLocale } from '@/core/locale';
import { wait } from '@/core/utils';
import type { OrderPaymentDetail } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { store } from '@/data/store';
import { clearOrderPayment, fetchOrderPaymentDetail } from '@/data/store/order';
import { useAppLoading } from '@/data/useAppLoading';
import { useScreen } from '@/navigation';
import { fetchPaymentState, type PaidOrder } from '../paymentState';

const LOOK_AGAIN_MS = 2000;
const LOOKS = 6;

async function fetchOrder({ id = '', paymentToken = '' }: PaidOrder, locale: string) {
  const { orderPaymentDetail: former } = store.getState().order;
  await store.dispatch(fetchOrderPaymentDetail({ orderPaymentID: id, paymentToken, locale }));
  const { orderPaymentDetail } = store.getState().order;
  return orderPaymentDetail === former ? null : (orderPaymentDetail as OrderPaymentDetail);
}

/**
 * The money may be there before the order knows of it. Who comes here has paid, so that the order is still open counts
 * only at the last look, after half a minute.
 */
async function fetchSettledOrder(payment: PaidOrder, locale: string, whenInFront: () => Promise<boolean>) {
  for (let looks = 0; looks < LOOKS; looks++) {
    await wait(looks * LOOK_AGAIN_MS);
    // A look writes into the store, which a payment above this screen needs for its own order.
    if (!(await whenInFront())) return null;
    const order = await fetchOrder(payment, locale);
    if (order?.orderStatus !== ORDER_TYPES.INCOMPLETE) return order;
    if (looks === LOOKS - 1 && (await fetchPaymentState(payment)) === 'open') return order;
  }
  return null;
}

/** The order as it stands after its payment: nothing while it loads, null when it can't be loaded. */
export function useBookedOrder(payment: PaidOrder) {
  const { locale } = useLocale();
  const screen = useScreen();
  const appLoading = useAppLoading();
  const [order, setOrder] = useState<OrderPaymentDetail | null>();

  const load = useEffectEvent(async () => {
    const loaded = await fetchSettledOrder(payment, locale, screen.whenInFront);
    // An order that cost nothing comes here without a payment, and a paid one may have moved on only now.
    markOrdersStale();
    if (!screen.isOpen()) return;
    appLoading.lower();
    setOrder(loaded && { ...loaded, timezone: loaded.bnb.timezone });
  });

  const isLoading = order === undefined;
  useEffect(() => {
    if (isLoading) load();
  }, [isLoading]);

  const forget = useEffectEvent(() => {
    const { orderPayment } = store.getState().order;
    // The guest may be paying for the next order already.
    if (!orderPayment?.id || orderPayment.id === payment.id) store.dispatch(clearOrderPayment());
  });
  useEffect(() => () => forget(), []);

  return { order, retry: () => setOrder(undefined) };
}
