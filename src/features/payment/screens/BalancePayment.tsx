import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PAYMENT_METHOD_TAP_PAY, thirdPartyPayment } from '@/core/config';
import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import { DEPOSIT_TYPES, ORDER_PAYMENTS_TYPE, ORDER_TYPES } from '@/data/rules/orderTables';
import { store, useAppDispatch, useAppSelector } from '@/data/store';
import { clearOrderPayment, type PaymentErrorType, passTransaction, payByTapPay } from '@/data/store/order';
import { useMemberOrder } from '@/features/orders/blocks/memberOrder';
import { navigate, ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { Button } from '@/ui/widgets/Button';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { OVModal } from '@/ui/widgets/OVModal';
import { PaymentInfoCard } from '../blocks/PaymentInfoCard';
import { PaymentNotice } from '../blocks/PaymentNotice';
import { getCardPrime } from '../gatewayCard';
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
import { handlePaymentErrors } from '../paymentErrors';
import { CREDIT_CARD, getCardOption } from '../paymentMethods';
import { ANSWER_LOST, isUnsure } from '../paymentState';
import { useBackKey } from '../useBackKey';
import { useCardForm } from '../useCardForm';
import { useDialog } from '../useDialog';

const doNothing = () => undefined;

/** The second part of an order of which only the deposit is paid. */
export function BalancePayment() {
  const { orderId, refetchOrderDetail, setOrderStatus } = useRouteParams('BalancePayment');
  const { t, formatMoney } = useLocale();
  const screen = useScreen();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { orderPayment, paymentErrorType, isOrder3DS, isOrderPaid } = useAppSelector(({ order }) => order);
  const order = useMemberOrder(orderId);
  const form = useCardForm(PAYMENT_METHOD_TAP_PAY);
  const dialog = useDialog();
  const page = useRef<ScrollViewInstance>(null);
  const [isBusy, setIsBusy] = useState(false);
  // Two presses may come before the screen is drawn again.
  const isPaying = useRef(false);
  const isInDoubt = useRef(false);
  const isOpen = useRef(true);

  const { final, deposit, balance, exchange } = order.data?.amount ?? {};
  const amountDue = balance?.payment ?? 0;
  const write = (amount = 0) => formatMoney(amount, exchange?.currency?.payment);

  function end() {
    isPaying.current = false;
    setIsBusy(false);
  }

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
        },
      },
    });
  }

  /** Asks the order itself whether the balance has arrived. */
  async function fetchState(): Promise<'paid' | 'open' | 'unknown'> {
    const { data, isError } = await order.refetch();
    if (isError || !data) return 'unknown';
    return data.orderStatus === ORDER_TYPES.DEPOSIT ? 'open' : 'paid';
  }

  async function pay() {
    if (isPaying.current) return;
    isPaying.current = true;
    setIsBusy(true);
    if (!form.checkAll(page)) {
      end();
      return;
    }
    if (isInDoubt.current) {
      const state = await fetchState();
      if (!isOpen.current) return;
      if (state === 'paid') dispatch(passTransaction());
      if (state === 'unknown') fail(ANSWER_LOST);
      if (state !== 'open') return;
      isInDoubt.current = false;
    }
    try {
      const prime = await getCardPrime(form.fields);
      if (!isOpen.current) return;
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
    } catch {
      // The payment SDK itself has failed. What it says may hold the card, so it is not passed on.
      end();
      dialog.tell(t('alert.wording.unexpected_error'));
    }
  }

  const explain = useEffectEvent(async (code: PaymentErrorType) => {
    if (!isUnsure(code)) {
      fail(code);
      return;
    }
    const state = await fetchState();
    if (!isOpen.current) return;
    isInDoubt.current = state === 'unknown';
    if (state === 'paid') dispatch(passTransaction());
    else fail(state === 'unknown' ? ANSWER_LOST : code);
  });
  useEffect(() => {
    if (paymentErrorType) explain(paymentErrorType);
  }, [paymentErrorType]);

  const openBankPage = useEffectEvent(() =>
    navigate(ROUTE_NAME_MAP.TAP_PAY_THIRD_PARTY_PAYMENT, {
      orderPayment: orderPayment ?? {},
      channel: thirdPartyPayment.THREE_D,
    }),
  );
  const showOrder = useEffectEvent(() => {
    dispatch(clearOrderPayment());
    refetchOrderDetail?.();
    setOrderStatus?.(ORDER_TYPES.SUCCESS);
    navigate(ROUTE_NAME_MAP.ORDER_DETAIL, { orderId, from: 'success' });
  });
  useEffect(() => {
    if (isOrderPaid) showOrder();
    else if (isOrder3DS) openBankPage();
  }, [isOrder3DS, isOrderPaid]);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      // What this payment still says is for nobody. A new order may stand in the store already.
      if (!store.getState().order.orderPayment?.id) store.dispatch(clearOrderPayment());
    };
  }, []);

  useBackKey(() => dialog.askToLeave(screen.close));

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
