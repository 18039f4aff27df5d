import { deleteFromStorage, getDataFromStorage, PREV_STORE, saveToStorage } from '@/core/config';
import { store } from '@/data/store';
import { getPrevStore, restorePrevStore, saveCurrentStore } from '@/data/store/app';
import type { OrderPayment } from '@/data/store/order';
import type { PaymentParams, SavedPaymentState } from './paymentParams';

const PAYMENT_STATE_ASYNC_STORAGE_KEY = 'PAYMENT_STATE';
const PAYMENT_PROPS_ASYNC_STORAGE_KEY = 'PAYMENT_PROPS';

type SavedProps = Pick<PaymentParams, 'bnb' | 'room' | 'ratePlan' | 'isFromProperty' | 'upsellingType'> & {
  orderPayment: Partial<OrderPayment>;
};

/**
 * Keeps the payment while the guest is away in a wallet, since the system may end the app meanwhile. The payment token
 * and the order's detail, which holds passport numbers, go into the protected storage only, with the store's slices.
 */
export async function savePayment(state: SavedPaymentState, props: SavedProps): Promise<void> {
  const { order, app } = store.getState();
  const { paymentToken: _, ...orderPayment } = props.orderPayment;
  const saving = store.dispatch(saveCurrentStore(['order', 'bnb']));
  await saveToStorage(PAYMENT_STATE_ASYNC_STORAGE_KEY, state);
  await saveToStorage(PAYMENT_PROPS_ASYNC_STORAGE_KEY, {
    ...props,
    orderPayment,
    orderPaymentAmount: order.orderPaymentAmount,
    orderPaymentChannelList: order.orderPaymentChannelList,
    paymentErrorType: order.paymentErrorType,
    isOrder3DS: order.isOrder3DS,
    isOrderPaid: order.isOrderPaid,
    isThirdPartyOrder: order.isThirdPartyOrder,
    appRunningState: app.runningState,
    userCurrency: order.orderPaymentAmount.exchange?.currency?.payment ?? app.currency,
  });
  await saving;
}

export async function forgetPayment(): Promise<void> {
  await Promise.all(
    [PAYMENT_STATE_ASYNC_STORAGE_KEY, PAYMENT_PROPS_ASYNC_STORAGE_KEY, PREV_STORE].map(deleteFromStorage),
  );
}

/** Brings the store back to where the app was left, and gives what the payment screen had. It works once. */
export async function restorePayment() {
  const [props, state, prevStore] = await Promise.all([
    getDataFromStorage<SavedProps>(PAYMENT_PROPS_ASYNC_STORAGE_KEY),
    getDataFromStorage<SavedPaymentState>(PAYMENT_STATE_ASYNC_STORAGE_KEY),
    store.dispatch(getPrevStore()),
  ]);
  // A store that still holds an order knows more than what was kept of it, or of an earlier one.
  const heldId = store.getState().order.orderPayment?.id;
  // Without a kept store, the member who was paying has logged out.
  const isOutdated = heldId === undefined ? !prevStore : heldId !== props?.orderPayment.id;
  if (prevStore && heldId === undefined) store.dispatch(restorePrevStore(prevStore));
  await forgetPayment();
  const orderPayment = { ...props?.orderPayment, paymentToken: prevStore?.order?.orderPayment?.paymentToken };
  return { props: props && !isOutdated && { ...props, orderPayment }, state };
}
