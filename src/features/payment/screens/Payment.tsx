import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PAYMENT_METHOD_BRAINTREE, thirdPartyPayment } from '@/core/config';
import { useLocale } from '@/core/locale';
import { countNights } from '@/core/time';
import { ZuRivivere } from '@/core/tracking';
import { getActivityScreenText, getBnbTypeFlags } from '@/core/utils';
import { getServerTime, type OrderPaymentDetail } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { TappayLib } from '@/data/payment';
import { DEPOSIT_TYPES } from '@/data/rules/orderTables';
import { getTHSRUpsellingCheckOrderDetails } from '@/data/rules/rail';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { clearRooms } from '@/data/store/bnb';
import { clearOrderPayment, type PaymentErrorType } from '@/data/store/order';
import { useCheckStore } from '@/data/store/useCheckStore';
import { useAppLoading } from '@/data/useAppLoading';
import type { OrderDetailParams } from '@/features/checkout/blocks/orderDetailParams';
import { Summary } from '@/features/checkout/blocks/Summary';
import { THSRUpsellingSummary } from '@/features/orders/blocks/THSRUpsellingSummary';
import { UPSELLING_TYPE } from '@/features/orders/blocks/upsellingOffers';
import {
  navigate,
  ROUTE_NAME_MAP,
  type RouteName,
  useCloseScreens,
  useDeed,
  useFinishWith,
  useReplace,
  useRouteParams,
  useScreen,
  useSetRouteParams,
} from '@/navigation';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { Announcement } from '@/ui/widgets/Announcement';
import { Button } from '@/ui/widgets/Button';
import { OVModal } from '@/ui/widgets/OVModal';
import { ApplePayButton } from '../ApplePayButton';
import { useCardForm } from '../card/useCardForm';
import { DepositChoice, getDepositObstacle } from '../DepositChoice';
import { PaymentNotice } from '../PaymentNotice';
import {
  AnnouncementWrap,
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
import { CREDIT_CARD, getPaymentOptions } from '../paymentMethods';
import { PAYMENT_STEPS } from '../paymentParams';
import { useBackKey } from '../useBackKey';
import { useDialog } from '../useDialog';
import { usePaying } from '../usePaying';
import { usePaymentOrder } from '../usePaymentOrder';

const PAYMENT_MINUTES = 15;

/** The last step of a booking: the guest sees once more what it is and pays, within the time that the order is held. */
export function Payment() {
  const params = useRouteParams('Payment');
  const appLoading = useAppLoading();
  const { bnb = {}, room = {}, ratePlan = {}, isFromProperty = false, upsellingType, prevState } = params;
  const { t, currency } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const setRouteParams = useSetRouteParams();
  const screen = useScreen();
  const replace = useReplace();
  const closeScreens = useCloseScreens();
  const finishWith = useFinishWith(PAYMENT_STEPS);
  const { isActivity } = useCheckStore();
  const activityStartDate = useAppSelector(
    (state) => state[isFromProperty ? 'propertySearch' : 'search'].criteria.activityStartDate,
  );

  const [method, setMethod] = useState(prevState?.paymentType ?? CREDIT_CARD);
  const [depositType, setDepositType] = useState<number | null>(null);
  const [hasApplePay, setHasApplePay] = useState(false);
  const dialog = useDialog();
  const page = useRef<ScrollViewInstance>(null);
  const [failure, setFailure] = useState<PaymentErrorType | null>(null);

  const order = usePaymentOrder(params, depositType);
  const { payment, detail, amount, isTwoStage, cardChannel } = order;
  const form = useCardForm(
    cardChannel,
    prevState && { fields: prevState.cardInfo, warnings: prevState.warningMessage },
  );
  const isRailAddOn = upsellingType === UPSELLING_TYPE.THSR;
  const productType = bnb.type?.id ?? bnb.bnbType;
  const { isCruise, isTHSRBnb } = getBnbTypeFlags(productType);
  const isPackageMode = detail.bnb?.isPackageMode === true;
  const isPayBlocked = isTwoStage && depositType === null;
  const isBraintree = cardChannel === PAYMENT_METHOD_BRAINTREE;

  function clearActions() {
    dispatch(clearOrderPayment());
    dispatch(clearRooms());
  }

  function showSuccess() {
    appLoading.handOver();
    clearActions();
    finishWith(ROUTE_NAME_MAP.SUCCESS, { orderPayment: payment, isFromProperty });
  }

  const paying = usePaying({
    params,
    order,
    form,
    page,
    method,
    depositType,
    dialog,
    onPaid: showSuccess,
    onFailure: setFailure,
  });
  const { isBusy } = paying;

  function openProduct(open: (name: RouteName, params: Record<string, unknown>) => void) {
    const product = getBnbTypeFlags(productType, bnb.isActivity);
    const isTour = bnb.isGroup || product.isGroup;
    if (product.isActivity || isTour) {
      open(getActivityScreenText(productType), { activityId: bnb.id, isGroup: isTour, activityStartDate });
    } else open(ROUTE_NAME_MAP.BNB, { bnbId: bnb.id });
  }

  const [handleBackToView] = useDeed(async () => {
    setFailure(null);
    dialog.close();
    if ((await paying.giveUp()) === 'paid') return;
    if (!(await screen.whenInFront())) return;
    clearActions();
    // No product page lies below a screen that a wallet's link has built anew.
    if (prevState && bnb.id !== undefined) openProduct(replace);
    else closeScreens(isTHSRBnb ? 3 : 2);
  });

  function handleNavToOrder() {
    setFailure(null);
    markOrdersStale();
    clearActions();
    navigate(ROUTE_NAME_MAP.ORDER, { screen: ROUTE_NAME_MAP.ORDER_LIST });
  }

  const explanation = handlePaymentErrors(failure, t);
  function answerFailure() {
    if (explanation.isNeedReturn) handleBackToView();
    else if (explanation.isNavToOrder) handleNavToOrder();
    else setFailure(null);
  }

  function changeDepositType(type: number) {
    if (isBusy) return;
    setDepositType(type);
    if (type === DEPOSIT_TYPES.PARTIAL) setMethod(CREDIT_CARD);
  }

  function pay() {
    if (order.isPayable) paying.pay();
    else if (!order.isAsking) {
      order.reload();
      dialog.tell(t('alert.wording.busy_connection_please_try_again'));
    }
  }

  const askToLeave = useEffectEvent(() => dialog.askToLeave(handleBackToView));
  const isHeaderReady = params.handleCancelOrderPress !== undefined;
  useEffect(() => {
    if (!isHeaderReady) setRouteParams({ handleCancelOrderPress: () => askToLeave() });
  }, [isHeaderReady, setRouteParams]);
  useBackKey(() => dialog.askToLeave(handleBackToView));

  useEffect(() => TappayLib.isApplePayAvailable(setHasApplePay), []);

  const hasNoDeposit = isTwoStage && getDepositObstacle(order) !== undefined;
  if (hasNoDeposit && depositType !== DEPOSIT_TYPES.FULL) setDepositType(DEPOSIT_TYPES.FULL);

  useDeadline(order.paymentExpireAt, async () => {
    if ((await paying.stop()) === 'paid') return;
    paying.end();
    dialog.show({
      title: t('alert.wording.headsup'),
      message: t('alert.wording.time_out'),
      positiveButton: { text: t('global.button.back'), onPress: handleBackToView },
    });
  });

  function openOrderDetail() {
    const { child: childTickets = 0 } = detail.thsr?.outbound?.tickets ?? {};
    const freeChildCount = (detail.childCount ?? 0) + (detail.childNotOccupyBed ?? 0) - childTickets;
    const thsrInfo = { ...detail.thsr, freeChildCount } as OrderDetailParams['thsrInfo'];
    navigate(ROUTE_NAME_MAP.ORDER_DETAIL, {
      orderId: payment.id,
      page: 'payment',
      isActivity,
      isCruise,
      isTHSRBnb,
      thsrInfo,
    });
  }

  function openAddOnDetail() {
    const addOn = getTHSRUpsellingCheckOrderDetails({
      ...(detail as OrderPaymentDetail),
      // The sheet shows what is charged, whichever currency the guest reads prices in.
      currency: amount.exchange?.currency?.payment ?? currency,
    });
    if (addOn) navigate(ROUTE_NAME_MAP.THSR_UPSELLING_CHECK_DETAIL, addOn);
    else if (order.isLoaded) {
      dialog.show({
        title: t('error_msg.title.unknown_error'),
        message: t('error_msg.desc.return_to_the_correct_page'),
        positiveButton: { text: t('global.button.back'), onPress: dialog.close },
      });
    } else order.reload();
  }

  function handlePressPreview() {
    ZuRivivere.logEvent('Check_Click_Payment_Preview', { step: 'payment_page' });
    if (isRailAddOn) openAddOnDetail();
    else openOrderDetail();
  }

  function getPaymentTypeSubTitle() {
    // Only the order says when its money is taken. The line stays open for it.
    if (!order.isLoaded) return ' ';
    if (isTwoStage) return t('payment_tsp_method_block_des');
    return t(
      detail.isInstantBooking
        ? 'check.block.inblock.wording.ib_credit_card_payment_note'
        : 'check.block.inblock.wording.credit_card_payment_note',
    );
  }

  return (
    <>
      <Container ref={page} testID="payment" contentContainerStyle={{ paddingBottom: bottom }}>
        <AnnouncementWrap>
          <Announcement
            type="warning"
            icon="exclamation-circle"
            title={t('payment.title.pay_within_15mins')}
            desc={t('payment.title.unpaid_order_will_cancel')}
          />
        </AnnouncementWrap>
        {isRailAddOn ? (
          <THSRUpsellingSummary
            bnbName={bnb.name ?? ''}
            onDetailPress={handlePressPreview}
            navToViewPage={() => openProduct(navigate)}
          />
        ) : (
          <Summary
            bnb={bnb}
            room={room}
            ratePlan={ratePlan}
            checkInDate={detail.checkInDate}
            checkOutDate={detail.checkOutDate}
            nights={countNights(detail.checkInDate, detail.checkOutDate)}
            people={(detail.adultCount ?? 0) + (detail.childCount ?? 0) + (detail.childNotOccupyBed ?? 0)}
            orderId={payment.id}
            roomCount={detail.room?.count}
            currency={amount.exchange?.currency}
            finalPrice={amount.final}
            tax={amount.tax}
            inCash={amount.inCash}
            packageInfo={detail.package}
            combinationOption={{ ...detail.combinationOption, ...amount.combinationOption }}
            isPackageMode={isPackageMode}
            isLoading={isPackageMode ? !detail.package : !detail.room?.count}
            onPressDetail={handlePressPreview}
          />
        )}
        {!!isTwoStage && <DepositChoice order={order} depositType={depositType} onChange={changeDepositType} />}
        {!isPayBlocked && (
          <PaymentChannel testID="payment-methods">
            <SectionTitle>{t('payment.payment_method.title')}</SectionTitle>
            <SectionSubTitle>{getPaymentTypeSubTitle()}</SectionSubTitle>
            <PaymentTypeList>
              <RadioButtonGroup
                selectedValue={method}
                onChange={(chosen) => {
                  if (!isBusy) setMethod(chosen);
                }}
                radioButtons={getPaymentOptions({
                  form,
                  channel: cardChannel,
                  // A wallet would take the whole amount.
                  methods: depositType === DEPOSIT_TYPES.PARTIAL ? [] : order.methods,
                  allMethods: order.allMethods,
                  hasApplePay,
                })}
              />
            </PaymentTypeList>
          </PaymentChannel>
        )}
        <PaymentNotice paymentType={method} isBraintree={isBraintree} />
        <NoticeUnPayWordingWrapper>
          <NoticeUnPayWording>{t('check.block.wording.emergency')}</NoticeUnPayWording>
        </NoticeUnPayWordingWrapper>
        <CheckoutButtonWrap>
          {method === thirdPartyPayment.APPLE_PAY && !order.isAsking ? (
            <ApplePayButton onPress={pay} />
          ) : (
            <Button
              testID="payment-submit"
              size="large"
              isFluid
              isLoading={isBusy || order.isAsking}
              disabled={isPayBlocked}
              onPress={pay}
            >
              {t(isPayBlocked ? 'check.block.error_wording.choose_payment' : 'check.button.checkout')}
            </Button>
          )}
        </CheckoutButtonWrap>
        <CancelButtonWrap>
          <Button
            testID="payment-cancel"
            type="outline"
            level="secondary"
            size="large"
            isFluid
            disabled={isBusy}
            onPress={() => dialog.askToLeave(handleBackToView)}
          >
            {t('check.button.cancel')}
          </Button>
        </CancelButtonWrap>
      </Container>
      {explanation.isModalVisible ? (
        <OVModal
          isVisible
          title={explanation.errorMessageTitle}
          message={explanation.errorMessage}
          positiveButton={{ text: explanation.returnButtonText, onPress: answerFailure }}
        />
      ) : (
        <OVModal {...dialog.props} />
      )}
    </>
  );
}

/** Calls back when the time for which the order is held has run out. `expireAt` is in unix seconds. */
function useDeadline(expireAt: number | undefined, onExpired: () => void) {
  const expire = useEffectEvent(onExpired);
  useEffect(() => {
    const leftMs = expireAt === undefined ? PAYMENT_MINUTES * 60_000 : expireAt * 1000 - getServerTime();
    const timer = setTimeout(() => expire(), Math.max(0, leftMs));
    return () => clearTimeout(timer);
  }, [expireAt]);
}
