import { useEffect, useEffectEvent, useState } from 'react';

import { PAYMENT_METHOD_BRAINTREE, PAYMENT_METHOD_TAP_PAY } from '@/core/config';
import { useLocale } from '@/core/locale';
import { DEPOSIT_TYPES, PAYMENT_TYPES } from '@/data/rules/orderTables';
import { useAppDispatch, useAppSelector } from '@/data/store';
import {
  fetchOrderPaymentDetail,
  fetchPaymentChannelList,
  type OrderPayment,
  receiveCreateOrder,
} from '@/data/store/order';
import type { PaymentParams } from './paymentParams';

/** The order that the payment screen is for: what it costs, and how it may be paid. */
export function usePaymentOrder({ orderPayment: given, prevState }: PaymentParams, depositType: number | null) {
  const dispatch = useAppDispatch();
  const { locale, currency } = useLocale();
  const order = useAppSelector((state) => state.order);
  const held = order.orderPayment;
  const payment = (held?.id && held.paymentToken ? held : (given ?? {})) as Partial<OrderPayment>;
  const [openQuestions, setOpenQuestions] = useState(0);

  function ask(question: ReturnType<typeof fetchOrderPaymentDetail>) {
    setOpenQuestions((count) => count + 1);
    dispatch(question).finally(() => setOpenQuestions((count) => count - 1));
  }

  function load() {
    const { id, finalPayment, paymentToken, paymentUrl } = payment;
    if (!id || !paymentToken) return;
    // From here on the store alone says what is being paid.
    if (payment === given) {
      dispatch(
        receiveCreateOrder({ data: { orderId: id, finalPayment: finalPayment ?? 0, paymentToken, paymentUrl } }),
      );
    }
    ask(fetchOrderPaymentDetail({ orderPaymentID: id, paymentToken, currency, locale }));
  }
  function loadMethods(type: number | null) {
    const { id, paymentToken } = payment;
    if (id && paymentToken) {
      ask(fetchPaymentChannelList({ orderID: id, token: paymentToken, depositType: type ?? DEPOSIT_TYPES.FULL }));
    }
  }
  const loadFirst = useEffectEvent(load);
  const followDeposit = useEffectEvent(loadMethods);
  useEffect(() => loadFirst(), []);
  useEffect(() => followDeposit(depositType), [depositType]);

  // An earlier order's record may stand there until this one's arrives.
  const { orderPaymentDetail } = order;
  const isLoaded =
    orderPaymentDetail.orderId !== undefined && String(orderPaymentDetail.orderId) === String(payment.id);
  const detail = isLoaded ? orderPaymentDetail : {};
  const methods = order.orderPaymentChannelList;
  const cardChannel = getCardChannel(methods) || prevState?.creditChannel || '';
  // Nobody pays a price that isn't on the screen, nor gives a card to a processor that may be the wrong one.
  const isPayable = isLoaded && cardChannel !== '';

  return {
    payment,
    detail,
    amount: isLoaded ? order.orderPaymentAmount : {},
    isLoaded,
    paymentExpireAt: orderPaymentDetail.paymentExpireAt,
    isTwoStage: detail.paymentType === PAYMENT_TYPES.TWO_STAGE,
    methods,
    allMethods: order.orderPaymentAllMethods,
    cardChannel,
    isPayable,
    /** It can't be paid yet, but may be as soon as the server answers. */
    isAsking: !isPayable && openQuestions > 0,
    reload() {
      load();
      loadMethods(depositType);
    },
  };
}

export type PaymentOrder = ReturnType<typeof usePaymentOrder>;

function getCardChannel(methods: string[]): string {
  if (methods.length === 0) return '';
  return methods.includes(PAYMENT_METHOD_BRAINTREE) ? PAYMENT_METHOD_BRAINTREE : PAYMENT_METHOD_TAP_PAY;
}
