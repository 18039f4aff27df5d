import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PAYMENT_METHOD_TAP_PAY, thirdPartyPayment } from '@/core/config';
import { useLocale } from '@/core/locale';
import { doNothing, getBnbTypeFlags, wait } from '@/core/utils';
import { markOrdersStale } from '@/data/markOrdersStale';
import { DEPOSIT_TYPES, ORDER_PAYMENTS_TYPE, ORDER_TYPES } from '@/data/rules/orderTables';
import { store, useAppDispatch, useAppSelector } from '@/data/store';
import { clearOrderPayment, type PaymentErrorType, passTransaction, payByTapPay } from '@/data/store/order';
import { useMemberOrder } from '@/features/orders/blocks/memberOrder';
import { navigate, ROUTE_NAME_MAP, switchTo, useDeed, useRouteParams, useScreen, useWhenInFront } from '@/navigation';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { Button } from '@/ui/widgets/Button';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { OVModal } from '@/ui/widgets/OVModal';
import { getCardPrime } from '../card/gatewayCard';
import { useCardForm } from '../card/useCardForm';
import { PaymentInfoCard } from '../PaymentInfoCard';
import { PaymentNotice } from '../PaymentNotice';
import {
  CancelButtonWrap,
  CheckoutButtonWrap,
  Container,
  NoticeUnPayWording,
  NoticeUnPayWordingWrapper,
  PaymentChannel,
  PaymentTypeList,
  SectionSubTitle,
  SectionTitle,
} from '../payment.styles';
import { handlePaymentErrors, paymentStatus } from '../paymentErrors';
import { CREDIT_CARD, getCardOption } from '../paymentMethods';
import { ANSWER_LOST, isUnsure, waitToAskAgain } from '../paymentState';
import { useBackKey } from '../useBackKey';
import { useDialog } from '../useDialog';

type BalanceState = 'paid' | 'open' | 'canceled' | 'unknown';

// An order that never learns of its money must not keep the guest waiting for good.
const PATIENCE_MS = 30_000;

const NO_PAYMENT = { orderPayment: null, paymentErrorType: null, isOrder3DS: false, isOrderPaid: false };

/**
 * The second part of an order of which only the deposit is paid. `usePaying` takes the first one by the same steps: mend
 * both.
 */
export function BalancePayment() {
  const { orderId, refetchOrderDetail, setOrderStatus } = useRouteParams('BalancePayment');
  const { t, formatMoney } = useLocale();
  const screen = useScreen();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // Until this screen has sent a payment, the store may still say how that of another order went.
  const [attemptBefore] = useState(() => store.getState().order.attempt);
  const { orderPayment, paymentErrorType, isOrder3DS, isOrderPaid } = useAppSelector(({ order }) =>
    order.attempt === attemptBefore ? NO_PAYMENT : order,
  );
  const order = useMemberOrder(orderId);
  const form = useCardForm(PAYMENT_METHOD_TAP_PAY);
  const dialog = useDialog();
  const page = useRef<ScrollViewInstance>(null);
  // From the press until the outcome, also while the bank's page shows.
  const [isBusy, setIsBusy] = useState(false);
  // A payment whose end nobody is sure of may still come through much later, so this is never taken back.
  const isInDoubt = useRef(false);

  const { final, deposit, balance, exchange } = order.data?.amount ?? {};
  const amountDue = balance?.payment ?? 0;
  const write = (amount = 0) => formatMoney(amount, exchange?.currency?.payment);

  const end = () => setIsBusy(false);

  function fail(code: PaymentErrorType) {
    const view = handlePaymentErrors(code, t);
    end();
    dialog.show({
      title: view.errorMessageTitle,
      message: view.errorMessage,
      positiveButton: {
        text: view.returnButtonText,
        onPress: () => {
          dialog.close();
          dispatch(clearOrderPayment());
          // It may have been paid from another phone.
          order.refetch();
        },
      },
    });
  }

  /** Asks the order itself whether the balance has arrived. */
  async function fetchState(): Promise<BalanceState> {
    const askedAt = Date.now();
    const { data, isError, dataUpdatedAt } = await order.refetch();
    // A question that is cut short, as when a notification is pressed, gives the answer from before it.
    if (isError || !data || dataUpdatedAt < askedAt) return 'unknown';
    if (data.orderStatus === ORDER_TYPES.CANCELED) return 'canceled';
    return data.orderStatus === ORDER_TYPES.DEPOSIT ? 'open' : 'paid';
  }

  function settle(state: BalanceState, code: PaymentErrorType) {
    if (state === 'paid') dispatch(passTransaction());
    // The page itself then says that nothing can be paid.
    else if (state === 'canceled') end();
    else fail(state === 'unknown' ? ANSWER_LOST : code);
  }

  const [pay] = useDeed(async () => {
    if (isBusy) return;
    setIsBusy(true);
    if (!form.checkAll(page)) {
      end();
      return;
    }
    if (isInDoubt.current) {
      const state = await fetchState();
      if (!screen.isOpen()) return;
      if (state !== 'open') {
        settle(state, ANSWER_LOST);
        return;
      }
    }
    try {
      const prime = await getCardPrime(form.fields);
      if (!screen.isOpen()) return;
      if (!prime) {
        end();
        dialog.tell(t('alert.wording.wrong_card_number'));
        return;
      }
      await dispatch(
        payByTapPay({
          ...prime,
          id: orderId,
          finalPayment: amountDue,
          paymentToken: null,
          depositType: DEPOSIT_TYPES.PARTIAL,
          cardHolderPhoneNumber: null,
          orderPaymentsType: ORDER_PAYMENTS_TYPE.BALANCE,
        }),
      );
      // The member has gone back meanwhile, to an order that still asks for the money.
      if (!screen.isOpen()) markOrdersStale();
    } catch {
      // The payment SDK itself has failed. What it says may hold the card, so it is not passed on.
      end();
      dialog.tell(t('alert.wording.unexpected_error'));
    }
  });

  const explain = useEffectEvent(async (code: PaymentErrorType) => {
    if (isUnsure(code)) isInDoubt.current = true;
    if (!isInDoubt.current) {
      fail(code);
      return;
    }
    let state = await fetchState();
    // An order shows no refusal, so a payment that is being processed keeps the button busy until the money comes.
    const isWaiting = String(code) === paymentStatus.WAITING_PAY;
    while (isWaiting && (state === 'open' || state === 'unknown') && screen.isOpen()) {
      await waitToAskAgain();
      state = await fetchState();
    }
    if (!screen.isOpen()) {
      if (state === 'paid') markOrdersStale();
      return;
    }
    settle(state, code);
  });
  useEffect(() => {
    if (paymentErrorType) explain(paymentErrorType);
  }, [paymentErrorType]);

  useWhenInFront(isOrder3DS && !isOrderPaid, () =>
    navigate(ROUTE_NAME_MAP.TAP_PAY_THIRD_PARTY_PAYMENT, {
      orderPayment: orderPayment ?? {},
      channel: thirdPartyPayment.THREE_D,
    }),
  );

  // Until the order knows of the money, its page would ask for it again. A guest who has gone back there sees it change.
  const [isSettled, setIsSettled] = useState(false);
  const waitForOrder = useEffectEvent(async () => {
    const limit = wait(PATIENCE_MS).then(() => 'late');
    while (['open', 'unknown'].includes(await Promise.race([fetchState(), limit]))) await waitToAskAgain();
    markOrdersStale();
    setIsSettled(true);
  });
  useEffect(() => {
    if (isOrderPaid) waitForOrder();
  }, [isOrderPaid]);
  useWhenInFront(isSettled, () => {
    dispatch(clearOrderPayment());
    refetchOrderDetail?.();
    setOrderStatus?.(ORDER_TYPES.SUCCESS);
    switchTo(ROUTE_NAME_MAP.ORDER_DETAIL, { orderId, from: 'success' });
  });

  useEffect(
    () => () => {
      // What this payment still says is for nobody. A new order may stand in the store already.
      if (!store.getState().order.orderPayment?.id) store.dispatch(clearOrderPayment());
    },
    [],
  );

  // The order stays, and so does its deposit.
  useBackKey(() => dialog.askToLeave(screen.close, 'alert.wording.thsr_lose_info'));

  // While a payment is judged the order is loaded again, under the guest's eyes.
  if (order.isPending) return <NativeLoading />;

  const isPayable = order.data?.orderStatus === ORDER_TYPES.DEPOSIT;
  const isCruise = getBnbTypeFlags(order.data?.bnb.bnbType).isCruise;
  const obstacle = !isPayable && !isBusy && !isOrderPaid && (
    <OVModal
      isVisible
      title={t('alert.wording.headsup')}
      message={t(order.data ? 'payment_tsp_rest_page_disable_alert' : 'alert.wording.unexpected_error')}
      positiveButton={{ text: t('global.button.back'), onPress: screen.close }}
    />
  );

  return (
    <>
      <Container ref={page} testID="balance-payment" contentContainerStyle={{ paddingBottom: bottom }}>
        <PaymentInfoCard
          title={t('payment_tsp_rest_paid_item')}
          items={[
            { left: t('payment_tsp_rest_order_amount'), right: write(final?.payment) },
            { left: t('payment_tsp_rest_deposit_amount'), right: `- ${write(deposit?.payment)}` },
          ]}
          footer={{ left: t('payment_tsp_rest_rest_amount'), right: write(amountDue) }}
        />
        <PaymentChannel>
          <SectionTitle>{t('payment.payment_method.title')}</SectionTitle>
          <SectionSubTitle>
            {t(isCruise ? 'payment_tsp_rest_method_block_des_cruise' : 'payment_tsp_rest_method_block_des')}
          </SectionSubTitle>
          <PaymentTypeList>
            <RadioButtonGroup
              selectedValue={CREDIT_CARD}
              onChange={doNothing}
              radioButtons={[getCardOption({ form, channel: PAYMENT_METHOD_TAP_PAY, hasNextKeys: true })]}
            />
          </PaymentTypeList>
        </PaymentChannel>
        <PaymentNotice paymentType={CREDIT_CARD} isBraintree={false} />
        <NoticeUnPayWordingWrapper>
          <NoticeUnPayWording>{t('check.block.wording.emergency')}</NoticeUnPayWording>
        </NoticeUnPayWordingWrapper>
        <CheckoutButtonWrap>
          <Button testID="payment-submit" size="large" isFluid isLoading={isBusy} disabled={!isPayable} onPress={pay}>
            {t('check.button.checkout')}
          </Button>
        </CheckoutButtonWrap>
        <CancelButtonWrap>
          <Button
            testID="payment-back"
            type="outline"
            level="secondary"
            size="large"
            isFluid
            disabled={isBusy}
            onPress={screen.close}
          >
            {t('payment_tsp_rest_button_back')}
          </Button>
        </CancelButtonWrap>
      </Container>
      {obstacle || <OVModal {...dialog.props} />}
    </>
  );
}
