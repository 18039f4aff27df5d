import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { envConfig, PAYMENT_METHOD_BRAINTREE, thirdPartyPayment } from '@/core/config';
import { useLocale } from '@/core/locale';
import { toDigit } from '@/core/utils';
import { TappayLib } from '@/data/payment';
import { DEPOSIT_TYPES, ORDER_PAYMENTS_TYPE } from '@/data/rules/orderTables';
import { store, useAppDispatch, useAppSelector } from '@/data/store';
import {
  cancelTransaction,
  failTransaction,
  type OrderPayment,
  type PaymentErrorType,
  passTransaction,
  payByBT,
  payByTapPay,
  payByThirdParty,
} from '@/data/store/order';
import { navigate, ROUTE_NAME_MAP, useSetRouteParams } from '@/navigation';
import { askGateway, getCardPrime } from './gatewayCard';
import { paymentStatus } from './paymentErrors';
import type { PaymentParams } from './paymentParams';
import { ANSWER_LOST, fetchPaymentState, isUnsure } from './paymentState';
import { savePayment } from './savedPayment';
import type { CardForm } from './useCardForm';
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
const ASK_AGAIN_MS = 5000;

interface PayingInput {
  params: PaymentParams;
  order: PaymentOrder;
  form: CardForm;
  /** What holds the form, to show what is wrong in it. */
  page: RefObject<ScrollViewInstance | null>;
  method: string;
  depositType: number | null;
  dialog: Dialog;
  /** The order is paid. */
  onPaid: () => void;
  /** A payment has ended without money. */
  onFailure: (code: PaymentErrorType) => void;
}

/**
 * One payment at a time, and none on top of one that may have gone through: where an answer is missing, the server is
 * asked how the order stands before anything is said or charged.
 */
export function usePaying({ params, order, form, page, method, depositType, dialog, onPaid, onFailure }: PayingInput) {
  const dispatch = useAppDispatch();
  const setRouteParams = useSetRouteParams();
  const { t } = useLocale();
  const { paymentErrorType, isOrder3DS, isOrderPaid } = useAppSelector((state) => state.order);
  const runningState = useAppSelector(({ app }) => app.runningState);
  const isReturning = isOutsideWallet(params.channel);
  const [isBusy, setIsBusy] = useState(isReturning);
  // Two presses may come before the screen is drawn again.
  const isPaying = useRef(isReturning);
  const isInDoubt = useRef(false);
  const isOpen = useRef(true);
  // The payment that waits for the server's answer.
  const request = useRef<Promise<unknown>>(undefined);
  const walletElapsed = useRef({ ms: 0 });
  const { payment, detail, cardChannel } = order;

  function begin() {
    isPaying.current = true;
    setIsBusy(true);
  }

  function end() {
    isPaying.current = false;
    setIsBusy(false);
  }

  function send(payment: ReturnType<typeof payByTapPay>) {
    const answer = dispatch(payment);
    request.current = answer;
    return answer;
  }

  function refuse(message: string) {
    end();
    dialog.tell(message);
  }

  function fail(code: PaymentErrorType) {
    end();
    onFailure(code);
  }

  function report(code: PaymentErrorType) {
    if (code === 0) dispatch(passTransaction());
    else if (String(code) === CANCELED_IN_WALLET) dispatch(cancelTransaction(code));
    else dispatch(failTransaction(code));
  }

  async function isSafeToPayAgain(): Promise<boolean> {
    const state = await fetchPaymentState(payment);
    if (!isOpen.current) return false;
    if (state === 'paid') dispatch(passTransaction());
    if (state === 'unknown') fail(ANSWER_LOST);
    if (state === 'paid' || state === 'unknown') return false;
    isInDoubt.current = false;
    return true;
  }

  async function payByCard() {
    if (!form.checkAll(page)) {
      end();
      return;
    }
    if (cardChannel === PAYMENT_METHOD_BRAINTREE) {
      const { cardNumber, cardMonth, cardYear, cardCcv } = form.fields;
      const month = toDigit(Number(cardMonth));
      const card = {
        number: cardNumber,
        expirationDate: `${month}/${cardYear}`,
        expirationMonth: month,
        expirationYear: cardYear,
        cvv: cardCcv,
        amount: String(payment.finalPayment),
      };
      await send(payByBT(card, payment as OrderPayment));
      return;
    }
    const prime = await getCardPrime(form.fields);
    if (!isOpen.current) return;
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
    if (!isOpen.current) return;
    await send(payByThirdParty({ ...(payment as OrderPayment), prime, depositType }, detail.member?.id, channel));
    const { isThirdPartyOrder, orderPayment } = store.getState().order;
    if (!isOpen.current || !isThirdPartyOrder || !orderPayment?.redirectUrl) return;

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
      { orderPayment, bnb: params.bnb, room: params.room, ratePlan: params.ratePlan },
    );
    let code: PaymentErrorType;
    try {
      const recTradeId = await startWallet(channel, orderPayment.redirectUrl);
      code = await checkOrderTransform({
        channel,
        recTradeId,
        order: payment,
        elapsed: walletElapsed.current,
        isWanted: () => isOpen.current,
      });
    } catch (error) {
      code = typeof error === 'number' ? error : String(error || CANCELED_IN_WALLET);
    }
    if (isOpen.current) report(code);
  }

  async function payByApplePay() {
    const merchant = {
      merchantName: envConfig.APPLE_MERCHANT_NAME,
      merchantIdentifier: envConfig.APPLE_MERCHANT_ID,
      countryCode: 'TW',
      currencyCode: 'TWD',
    };
    const amount = (order.amount.final?.payment ?? 0).toFixed(2);
    const cart = [{ itemName: t('check.title.payment_amount'), amount }];
    let prime: string;
    try {
      ({ prime } = await askGateway<{ prime: string }>((callbacks) =>
        TappayLib.getApplePayPrime({ merchant, cart, ...callbacks }),
      ));
    } catch {
      // The guest closed the sheet.
      end();
      return;
    }
    if (!isOpen.current) return;
    await send(payByThirdParty({ ...(payment as OrderPayment), prime, depositType }, detail.member?.id, 'apple_pay'));
  }

  async function pay() {
    if (isPaying.current || !isOpen.current) return;
    begin();
    if (isInDoubt.current && !(await isSafeToPayAgain())) return;
    try {
      if (isOutsideWallet(method)) await payInWallet(method);
      else if (method === thirdPartyPayment.APPLE_PAY) await payByApplePay();
      else await payByCard();
    } catch {
      // The payment SDK itself has failed. What it says may hold the card, so it is not passed on.
      if (isOpen.current) refuse(t('alert.wording.unexpected_error'));
    }
  }

  const explain = useEffectEvent(async (code: PaymentErrorType) => {
    if (!isOpen.current) return;
    if (!isUnsure(code)) {
      fail(code);
      return;
    }
    begin();
    let state = await fetchPaymentState(payment);
    while (String(code) === paymentStatus.WAITING_PAY && state !== 'paid' && state !== 'open' && isOpen.current) {
      await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_MS));
      state = await fetchPaymentState(payment);
    }
    if (!isOpen.current) return;
    // The bank may still make up its mind: before the next payment the server is asked again.
    isInDoubt.current = true;
    if (state === 'paid') dispatch(passTransaction());
    else if (String(code) === paymentStatus.WAITING_PAY) fail(paymentStatus.TRANSACTION_CANCELED);
    else fail(state === 'unknown' ? ANSWER_LOST : code);
  });
  useEffect(() => {
    if (paymentErrorType) explain(paymentErrorType);
  }, [paymentErrorType]);

  const openBankPage = useEffectEvent(() =>
    navigate(ROUTE_NAME_MAP.TAP_PAY_THIRD_PARTY_PAYMENT, {
      orderPayment: payment,
      channel: thirdPartyPayment.THREE_D,
    }),
  );
  const finish = useEffectEvent(() => {
    isOpen.current = false;
    onPaid();
  });
  useEffect(() => {
    if (isOrderPaid) finish();
    else if (isOrder3DS && isOpen.current) openBankPage();
  }, [isOrder3DS, isOrderPaid]);

  const takeReturn = useEffectEvent(async () => {
    const failure = getReturnedFailure(readWalletMessage(params.message));
    begin();
    setRouteParams({ channel: '' });
    if (failure !== undefined) {
      report(failure);
      return;
    }
    // Anybody can write a link, so it alone makes no order paid.
    const state = await fetchPaymentState(payment);
    if (!isOpen.current) return;
    if (state === 'open') report(paymentStatus.TRANSACTION_CANCELED);
    else if (state === 'waiting') report(paymentStatus.WAITING_PAY);
    else report(0);
  });
  useEffect(() => {
    if (isReturning) takeReturn();
  }, [isReturning]);

  // The bank's or wallet's app may have taken the money without a word to this one.
  const lookAfterReturn = useEffectEvent(async () => {
    if (isPaying.current && (await fetchPaymentState(payment)) === 'paid' && isOpen.current) {
      dispatch(passTransaction());
    }
  });
  useEffect(() => {
    if (runningState === 'active') lookAfterReturn();
  }, [runningState]);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return {
    isBusy,
    pay,
    /**
     * Gives up the payment, unless it turns out to be paid. Says whether the order's rooms can be given back: they can't
     * while money may be on its way.
     */
    async stop(): Promise<'paid' | 'free' | 'held'> {
      isOpen.current = false;
      const wasPaying = isPaying.current;
      if (!wasPaying && !isInDoubt.current) return 'free';
      isInDoubt.current = true;
      setIsBusy(true);
      await request.current;
      const { isOrderPaid, paymentErrorType } = store.getState().order;
      if (isOrderPaid) return 'paid';
      if (paymentErrorType && !isUnsure(paymentErrorType)) return 'free';
      const state = await fetchPaymentState(payment);
      if (state !== 'paid') return state === 'open' && !wasPaying ? 'free' : 'held';
      dispatch(passTransaction());
      return 'paid';
    },
    end,
  };
}

function getKeptFields({ fields }: CardForm) {
  const { cardNumber: _, cardCcv: __, ...kept } = fields;
  return kept;
}
