import { useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { AVAILABLE_COUPON_STATUS_CODE, COUPON_TYPE, type CouponType } from '@/data/rules/coupons';
import { THSROrderNotification } from '@/features/rail-tickets/blocks/THSROrderNotification';
import { THSRTicketPickupMethod } from '@/features/rail-tickets/blocks/THSRTicketPickupMethod';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import * as Check from '@/ui/form/checkPage.styles';
import { Button } from '@/ui/widgets/Button';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import { isSubsidyUsable } from '../checkoutFacts';
import { useCheckForm, useCheckValues } from '../form/CheckFormContext';
import type { CheckinInfoProps } from '../form/checkSteps';
import { FIELD_ORDER } from '../form/fieldOrder';
import { handleSubmitWithScroll } from '../form/handleSubmitWithScroll';
import { openPersonalInfo } from '../openPersonalInfo';
import { ActivityConsumersSection } from './ActivityConsumersSection';
import { CheckCustomersInfoSection } from './CheckCustomersInfoSection';
import { CheckInTimeSection } from './CheckInTimeSection';
import { ConfirmGuestsSection } from './ConfirmGuestsSection';
import { CouponSection } from './CouponSection';
import { reportCheckinInfo } from './checkPageReports';
import { ReceiptSection } from './ReceiptSection';
import { RoomPeopleSection } from './RoomPeopleSection';
import { SpecialRequestSection } from './SpecialRequestSection';
import { StepPage } from './StepPage';
import { TermsSection } from './TermsSection';
import { THSRGuestDistribution } from './THSRGuestDistribution';

/** The second step of checkout: the stay itself, the money and the terms. */
export function CheckinInfo(props: CheckinInfoProps) {
  const { facts, bnb, room, orderPreview, isLoading, checkCustomerInfo, setStep, scrollToFirstError } = props;
  const { t, locale, currency } = useLocale();
  const form = useCheckForm();
  const consumers = useCheckValues((values) => values.consumers) ?? [];
  const hasToConfirm = useCheckValues((values) => values.isConsumerInfoChecked !== undefined);
  // The stack of the two steps starts each with all that checkout was opened with.
  const params = useRouteParams(ROUTE_NAME_MAP.CHECKIN_INFO) as CheckRouteParams;
  const { isActivity, isTHSRBnb, isHalcyra, isCheckCustomer, isRtx } = facts;
  const { amount, coupon, rtx } = orderPreview;

  const scrollView = useRef<ScrollViewInstance>(null);
  const flashMessageRef = useRef<FlashMessageHandle>(null);

  const enter = useEffectEvent(() => {
    setStep('checkinInfo');
    reportCheckinInfo({ bnb, room, orderPreview, facts, params });
  });
  useEffect(() => enter(), []);

  function submit() {
    // What the partner has no words for can't be agreed to.
    if (isRtx && !rtx?.cancellationPolicyRemarks) form.setFieldValue('rtxPolicyRemarks', true, false);
    if (isRtx && !rtx?.checkInInstructions) form.setFieldValue('rtxCheckInInstructions', true, false);
    // A login that has expired since leaves a visitor, of whom the first step asks more.
    if (Object.keys(form.validateForm()).some((name) => props.personalInfoFields.includes(name))) {
      form.touchAll();
      navigate(ROUTE_NAME_MAP.PERSONAL_INFO, { isFromCheckIn: true, hasErrors: true });
      return;
    }
    void handleSubmitWithScroll(form, scrollView, scrollToFirstError, { fieldOrder: FIELD_ORDER });
  }

  function returnToPersonalInfo() {
    if (facts.hasSubsidy && locale === LOCALE_ZH_TW && isSubsidyUsable(orderPreview, currency)) askForSubsidy();
    else openPersonalInfo();
  }

  function askForSubsidy() {
    const { setModalMessage, setModalVisible } = props;
    setModalMessage({
      title: t('check.subsidy.alert.title'),
      message: t('check.alerts.subsidy.'),
      positiveButton: {
        text: t('check.alerts.subsidy.option_1'),
        onPress: () => {
          form.setFieldValue('couponType', props.ownCoupon ? COUPON_TYPE.OV_COUPON : '');
          form.setFieldValue('couponCode', props.ownCoupon?.code ?? '');
          openPersonalInfo();
          setModalVisible(false);
        },
      },
      negativeButton: { text: t('check.alerts.subsidy.option_2'), onPress: () => setModalVisible(false) },
    });
    setModalVisible(true);
  }

  // A price without any coupon can be paid; one whose coupon was refused can't.
  const isPayable = amount !== undefined && (!coupon || coupon.status === AVAILABLE_COUPON_STATUS_CODE);

  return (
    <StepPage
      {...props}
      testID="checkin-info"
      step={2}
      params={params}
      scrollView={scrollView}
      flashMessageRef={flashMessageRef}
      buttons={
        <>
          <Button
            testID="check-submit"
            size="large"
            isFluid
            isLoading={isLoading}
            disabled={isLoading || !isPayable}
            onPress={submit}
          >
            {t(amount?.final.payment === 0 ? 'check.block.btn.go_to_success' : 'check.button.go_to_payment')}
          </Button>
          <Button
            testID="check-previous-step"
            type="outline"
            level="secondary"
            size="large"
            isFluid
            disabled={isLoading}
            onPress={returnToPersonalInfo}
          >
            {t('check.button.back_to_last_step')}
          </Button>
        </>
      }
    >
      {!isActivity && !isHalcyra && <CheckInTimeSection bnb={bnb} isShortStay={room.isShortStay === true} />}
      {!isActivity && !!isTHSRBnb && (
        <>
          <Check.Section>
            <THSRGuestDistribution
              distribution={orderPreview.guestDistribution ?? []}
              roomCount={params.roomCount ?? 1}
              roomType={room.type}
            />
          </Check.Section>
          <Check.Section>
            <THSRTicketPickupMethod />
          </Check.Section>
        </>
      )}
      {!isActivity && !isTHSRBnb && <RoomPeopleSection {...props} params={params} />}
      {!!hasToConfirm && (
        <ConfirmGuestsSection>
          {isCheckCustomer ? (
            <CheckCustomersInfoSection checkCustomerInfo={checkCustomerInfo} />
          ) : (
            <ActivityConsumersSection consumers={consumers} />
          )}
        </ConfirmGuestsSection>
      )}
      <SpecialRequestSection bnb={bnb} facts={facts} />
      {!!coupon && <Coupon {...props} params={params} />}
      <ReceiptSection bnb={bnb} host={orderPreview.host} />
      {!!isTHSRBnb && (
        <Check.THSROrderNotificationWrap>
          <THSROrderNotification />
        </Check.THSROrderNotificationWrap>
      )}
      <TermsSection {...props} />
    </StepPage>
  );
}

/** The coupon of the price, and the way to another one. */
function Coupon({
  bnb,
  orderPreview,
  order,
  isLoading,
  parentOrderId,
  refetchOrderPreview,
  facts,
  params,
}: CheckinInfoProps & { params: CheckRouteParams }) {
  const form = useCheckForm();
  const { couponCode, couponType } = useCheckValues((values) => ({
    couponCode: values.couponCode,
    couponType: values.couponType,
  }));
  const { coupon, rtx, currency, amount } = orderPreview;
  const priceCurrency = currency?.price ?? 'TWD';

  function updateCoupon(chosen: { couponCode?: string; couponType?: string }) {
    form.setFieldValue('couponCode', chosen.couponCode?.trim() ?? '');
    form.setFieldValue('couponType', (chosen.couponType ?? '') as CouponType | '');
  }

  const openCouponsModal = () =>
    navigate(ROUTE_NAME_MAP.COUPONS_MODAL, {
      updateCoupon,
      refetchOrderPreview,
      ovCoupon: bnb.ovCoupon,
      currentCoupon: couponCode ? { code: couponCode, couponType, ...coupon } : undefined,
      order: {
        ...order,
        showAmount: amount?.payable?.show,
        priceCurrency: facts.isRtx ? (rtx?.lowestPriceCurrency ?? priceCurrency) : priceCurrency,
        lowestPrice: facts.isRtx ? rtx?.lowestPrice : undefined,
      },
      parentOrderId,
      isPackageMode: facts.isPackageMode,
      isSubProduct: bnb.isSubProduct ?? false,
      bnbId: params.bnbId,
    });

  return (
    <CouponSection
      coupon={{ code: couponCode, couponType, isVerified: couponCode !== '' && !isLoading, ...coupon }}
      openCouponsModal={openCouponsModal}
    />
  );
}
