import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import {
  deleteFromStorage,
  PAYMENT_METHOD_BRAINTREE,
  saveToStorage,
  thirdPartyPayment,
  UNTOUCHED_ORDER,
} from '@/core/config';
import { useLocale } from '@/core/locale';
import { wait } from '@/core/utils';
import { markOrdersStale } from '@/data/markOrdersStale';
import { APPLE_MERCHANT, TappayLib } from '@/data/payment';
import { DEPOSIT_TYPES, ORDER_PAYMENTS_TYPE } from '@/data/rules/orderTables';
import { store, useAppDispatch, useAppSelector } from '@/data/store';
import {
  clearOrderPayment,
  type OrderPayment,
  type PaymentErrorType,
  passTransaction,
  payByBT,
  payByTapPay,
  payByThirdParty,
  releaseTempQuota,
} from '@/data/store/order';
import { navigate, ROUTE_NAME_MAP, useScreen, useSetRouteParams, useWhenInFront } from '@/navigation';
import { askGateway, getBraintreeCard, getCardPrime } from './card/gatewayCard';
import type { CardForm } from './card/useCardForm';
import { paymentStatus } from './paymentErrors';
import type { PaymentParams } from './paymentParams';
import { ANSWER_LOST, fetchLastState, fetchPaymentState, isUnsure, waitToAskAgain } from './paymentState';
import { forgetPayment, savePayment } from './savedPayment';
import type { Dialog } from './useDialog';
import type { PaymentOrder } from './usePaymentOrder';
import {
  checkOrderTransform,
  getLinePayReason,
  getReturnedFailure,
  getWalletPrime,
  isOutsideWallet,
  type OutsideWallet,
  readWalletMessage,
  startWallet,
  WALLET_REFUSALS,
} from './wallets';

const CANCELED_IN_WALLET = '924';

/** Whose word a payment waits for: nobody's, the server's, or that of a wallet or the bank's page. */
type Stage = 'idle' | 'server' | 'outside';

interface PayingInput {
  params: PaymentParams;
  order: PaymentOrder;
  form: CardForm;
  /** What holds the form, to show what is wrong in it. */
  page: RefObject<ScrollViewInstance | null>;
  method: string;
  depositType: number | null;
  dialog: Dialog;
  /** The order is paid, and the screen is in front. */
  onPaid: () => void;
  /** A payment has ended without money. */
  onFailure: (code: PaymentErrorType) => void;
}

/**
 * One payment at a time, and none on top of one that may have gone through: where an answer is missing, the server is
 * asked how the order stands before anything is said or charged. `BalancePayment` pays by the same steps: mend both.
 */
export function usePaying({ params, order, form, page, method, depositType, dialog, onPaid, onFailure }: PayingInput) {
  const dispatch = useAppDispatch();
  const screen = useScreen();
  const setRouteParams = useSetRouteParams();
  const { t } = useLocale();
  const { paymentErrorType, isOrder3DS, isOrderPaid } = useAppSelector((state) => state.order);
  const runningState = useAppSelector(({ app }) => app.runningState);
  const isReturning = isOutsideWallet(params.channel);
  const [isBusy, setIsBusy] = useState(isReturning);
  const stage = useRef<Stage>(isReturning ? 'outside' : 'idle');
  // A payment whose end nobody is sure of may still come through much later, so this is never taken back.
  const isInDoubt = useRef(false);
  // Paid, given up or out of time.
  const isOver = useRef(false);
  // The payment that waits for the server's answer.
  const request = useRef<Promise<unknown>>(undefined);
  const isReleased = useRef(false);
  // Under way or done: the writing of `UNTOUCHED_ORDER`.
  const note = useRef<Promise<void>>(undefined);
  const walletElapsed = useRef({ ms: 0 });
  const { payment, detail, cardChannel } = order;
  const [orderId] = useState(payment.id);

  const isInStore = () => orderId !== undefined && store.getState().order.orderPayment?.id === orderId;
  const isWanted = () => !isOver.current && screen.isOpen();
  const mayBePaid = () => stage.current !== 'idle' || isInDoubt.current;

  function enter(next: Stage) {
    stage.current = next;
    setIsBusy(next !== 'idle');
    if (next === 'outside') isInDoubt.current = true;
  }

  const end = () => enter('idle');

  /** A phone may write so slowly that the guest pays first, and a note that comes after would give a paid order back. */
  async function removeNote() {
    await note.current;
    await deleteFromStorage(UNTOUCHED_ORDER);
  }

  async function send(action: ReturnType<typeof payByTapPay>) {
    removeNote();
    request.current = dispatch(action);
    await request.current;
    // A link has closed the screen, and nobody else hears of the money.
    if (!screen.isOpen()) markOrdersStale();
  }

  function refuse(message: string) {
    end();
    dialog.tell(message);
  }

  function fail(code: PaymentErrorType) {
    end();
    onFailure(code);
  }

  /** Says why a payment has failed. While this or an earlier one is in doubt, only the server knows whether it has. */
  async function explain(code: PaymentErrorType) {
    if (!isWanted()) return;
    if (isUnsure(code)) isInDoubt.current = true;
    if (!isInDoubt.current) {
      fail(code);
      return;
    }
    enter('server');
    const isWaiting = String(code) === paymentStatus.WAITING_PAY;
    let state = await fetchPaymentState(payment);
    while (isWaiting && state !== 'paid' && state !== 'open' && isWanted()) {
      await waitToAskAgain();
      state = await fetchPaymentState(payment);
    }
    if (!isWanted()) return;
    if (state === 'paid') dispatch(passTransaction());
    else if (isWaiting) fail(paymentStatus.TRANSACTION_CANCELED);
    else fail(state === 'unknown' ? ANSWER_LOST : code);
  }

  async function isSafeToPayAgain(): Promise<boolean> {
    const state = await fetchPaymentState(payment);
    if (!isWanted()) return false;
    if (state === 'paid') dispatch(passTransaction());
    if (state === 'unknown') fail(ANSWER_LOST);
    return state === 'waiting' || state === 'open';
  }

  async function payByCard() {
    if (!form.checkAll(page)) {
      end();
      return;
    }
    if (cardChannel === PAYMENT_METHOD_BRAINTREE) {
      const card = getBraintreeCard(form.fields, payment.finalPayment);
      await send(payByBT(card, payment as OrderPayment, isWanted));
      return;
    }
    const prime = await getCardPrime(form.fields);
    if (!isWanted()) return;
    if (!prime) {
      refuse(t('alert.wording.wrong_card_number'));
      return;
    }
    const isDeposit = depositType === DEPOSIT_TYPES.PARTIAL;
    await send(
      payByTapPay({
        ...(payment as OrderPayment),
        ...prime,
        depositType,
        orderPaymentsType: isDeposit ? ORDER_PAYMENTS_TYPE.DEPOSIT : ORDER_PAYMENTS_TYPE.OTHER,
        ...(isDeposit && { finalPayment: detail.tour?.depositPrice ?? 0 }),
      }),
    );
  }

  async function payInWallet(channel: OutsideWallet) {
    let prime: string;
    try {
      prime = await getWalletPrime(channel);
    } catch (error) {
      const reason = channel === thirdPartyPayment.LINE_PAY ? getLinePayReason(error) : '';
      refuse(reason || t(WALLET_REFUSALS[channel]));
      return;
    }
    if (!isWanted()) return;
    await send(payByThirdParty({ ...(payment as OrderPayment), prime, depositType }, detail.member?.id, channel));
    const { isThirdPartyOrder, orderPayment, attempt } = store.getState().order;
    if (!isWanted() || !isThirdPartyOrder || !orderPayment?.redirectUrl) return;

    const { bnb, room, ratePlan, isFromProperty, upsellingType } = params;
    await savePayment(
      {
        cardInfo: getKeptFields(form),
        creditChannel: cardChannel,
        isModalVisible: false,
        isPaymentLoading: true,
        isSubmit: true,
        modalMessage: {},
        paymentType: channel,
        warningMessage: form.warnings,
      },
      { orderPayment, bnb, room, ratePlan, isFromProperty, upsellingType },
    );
    if (!(await screen.whenInFront()) || !isWanted()) return;
    enter('outside');
    let code: PaymentErrorType;
    try {
      const recTradeId = await startWallet(channel, orderPayment.redirectUrl);
      code = await checkOrderTransform({
        channel,
        recTradeId,
        order: payment,
        elapsed: walletElapsed.current,
        isWanted,
      });
    } catch (error) {
      code = String(error || CANCELED_IN_WALLET);
    }
    if (code === 0) {
      if (isWanted()) dispatch(passTransaction());
      else markOrdersStale();
      return;
    }
    // A link may have told of this failure before, and the guest be paying in another way.
    if (stage.current === 'outside' && store.getState().order.attempt === attempt) await explain(code);
  }

  async function payByApplePay() {
    const amount = (order.amount.final?.payment ?? 0).toFixed(2);
    const cart = [{ itemName: t('check.title.payment_amount'), amount }];
    let prime: string;
    try {
      ({ prime } = await askGateway<{ prime: string }>((callbacks) =>
        TappayLib.getApplePayPrime({ merchant: APPLE_MERCHANT, cart, ...callbacks }),
      ));
    } catch {
      // The guest closed the sheet.
      end();
      return;
    }
    if (!isWanted()) return;
    const channel = thirdPartyPayment.APPLE_PAY;
    await send(payByThirdParty({ ...(payment as OrderPayment), prime, depositType }, detail.member?.id, channel));
  }

  async function pay() {
    if (stage.current !== 'idle' || !isWanted()) return;
    enter('server');
    if (isInDoubt.current && !(await isSafeToPayAgain())) return;
    try {
      if (isOutsideWallet(method)) await payInWallet(method);
      else if (method === thirdPartyPayment.APPLE_PAY) await payByApplePay();
      else await payByCard();
    } catch {
      // The payment SDK itself has failed. What it says may hold the card, so it is not passed on.
      if (isWanted()) refuse(t('alert.wording.unexpected_error'));
    }
  }

  const explainFailure = useEffectEvent(explain);
  useEffect(() => {
    if (paymentErrorType) explainFailure(paymentErrorType);
  }, [paymentErrorType]);

  useWhenInFront(isOrder3DS && !isOrderPaid, () => {
    if (!isWanted()) return;
    enter('outside');
    navigate(ROUTE_NAME_MAP.TAP_PAY_THIRD_PARTY_PAYMENT, {
      orderPayment: payment,
      channel: thirdPartyPayment.THREE_D,
    });
  });

  useEffect(() => {
    if (!isOrderPaid) return;
    markOrdersStale();
    forgetPayment();
  }, [isOrderPaid]);
  useWhenInFront(isOrderPaid, () => {
    isOver.current = true;
    onPaid();
  });

  // The bank's or wallet's app may have taken the money without a word to this one.
  async function lookForMoney() {
    if (mayBePaid() && (await fetchPaymentState(payment)) === 'paid' && isWanted()) dispatch(passTransaction());
  }
  const lookAfterReturn = useEffectEvent(lookForMoney);
  useEffect(() => {
    if (runningState === 'active') lookAfterReturn();
  }, [runningState]);

  // Anybody can write a link, so it alone neither makes an order paid nor calls off one that is. And a wallet that has
  // answered already has no say in what came after it.
  const takeReturn = useEffectEvent(() => {
    setRouteParams({ channel: '' });
    isInDoubt.current = true;
    if (stage.current !== 'outside') lookForMoney();
    else explain(getReturnedFailure(readWalletMessage(params.message)) ?? paymentStatus.WAITING_PAY);
  });
  useEffect(() => {
    if (isReturning) takeReturn();
  }, [isReturning]);

  /** Ends the paying, and says how it came out. A request that is under way is waited for. */
  async function stop(): Promise<'paid' | 'unpaid'> {
    isOver.current = true;
    if (!mayBePaid()) return 'unpaid';
    isInDoubt.current = true;
    setIsBusy(true);
    // No request takes longer, but the card check of a phone's SDK may never end.
    request.current = Promise.race([request.current, wait(30_000)]);
    await request.current;
    const isPaid = isInStore() && store.getState().order.isOrderPaid;
    if (!isPaid && (await fetchLastState(payment)) !== 'paid') return 'unpaid';
    // Once the screen is closed, the store may hold the next order.
    if (screen.isOpen()) dispatch(passTransaction());
    else markOrdersStale();
    return 'paid';
  }

  /** Stops, and gives the order's rooms back unless it turns out to be paid. */
  async function giveUp(): Promise<'paid' | 'unpaid'> {
    if ((await stop()) === 'paid') return 'paid';
    const { id, paymentToken } = payment;
    // The server refuses a late approval of an order that was given back.
    if (id && paymentToken && !isReleased.current) {
      isReleased.current = true;
      releaseTempQuota({ orderId: id, token: paymentToken });
    }
    return 'unpaid';
  }

  // Should the phone end the app now, the next start gives the order back. Not where an earlier run has sent a payment.
  const noteUntouched = useEffectEvent(() => {
    const { id, paymentToken } = payment;
    if (id && paymentToken && !params.prevState) note.current = saveToStorage(UNTOUCHED_ORDER, { id, paymentToken });
  });
  useEffect(() => noteUntouched(), []);

  // A link or another booking closes the screen without a question. Its own ways out have emptied the store by then.
  const giveUpIfClosed = useEffectEvent(() => {
    if (screen.isOpen()) return;
    removeNote();
    if (!isInStore()) return;
    // At once, for the next payment may start while the server is still being asked about this one.
    dispatch(clearOrderPayment());
    if (!isOrderPaid) giveUp();
  });
  useEffect(() => () => giveUpIfClosed(), []);

  return { isBusy, pay, stop, giveUp, end };
}

function getKeptFields({ fields }: CardForm) {
  const { cardNumber: _, cardCcv: __, ...kept } = fields;
  return kept;
}
