import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { getErrorCode } from '@/data/http';
import { useCountries } from '@/data/queries/useCountries';
import {
  getLocationType,
  hasAnswersToConfirm,
  processCheckCustomerFields,
  processOrderFields,
  processShowGuestInformationField,
} from '@/data/rules/customerFields';
import { getNoBedAgeRanges, getRemainingPeople } from '@/data/rules/roomDistribution';
import { useAppSelector } from '@/data/store';
import { useCheckStore } from '@/data/store/useCheckStore';
import { useAppLoading } from '@/data/useAppLoading';
import { ROUTE_NAME_MAP, useRouteParams, useScreen, useWhenInFront } from '@/navigation';
import { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import { Header } from '@/ui/widgets/Header';
import { OVModal } from '@/ui/widgets/OVModal';
import { CheckProgressBar } from '../blocks/CheckProgressBar';
import { isSubsidyUsable } from '../checkoutFacts';
import { getOwnFailure } from '../getOwnFailure';
import { openPersonalInfo } from '../openPersonalInfo';
import { CheckinInfo } from '../sections/CheckinInfo';
import { PersonalInfo } from '../sections/PersonalInfo';
import { CheckFormProvider, useCheckValues } from './CheckFormContext';
import type { CheckProduct, CheckRatePlan, CheckRoom } from './checkRecords';
import type { CheckinInfoProps, CheckStep, OrderPreviewInput } from './checkSteps';
import { createCheckForm } from './createCheckForm';
import { getCheckFacts } from './getCheckFacts';
import { createPassengers, getInitialValues, type Shopper } from './getInitialValues';
import { getPreviewInput, pickPricedValues } from './getPreviewInput';
import { getStepRules } from './getStepRules';
import { getPreviewFailure } from './orderFailures';
import { useChangeCheck } from './useChangeCheck';
import { useCheckAlert } from './useCheckAlert';
import { useCheckCustomerFields } from './useCheckCustomerFields';
import { useCreateOrder } from './useCreateOrder';
import { useOrderPreview } from './useOrderPreview';
import { useOwnCoupon } from './useOwnCoupon';
import { useStepSubmit } from './useStepSubmit';
import { generateValidate } from './validation';

const Stack = createNativeStackNavigator();

const NO_PREVIEW = {};

type CheckFormProps = {
  /** Empty records while they load. */
  bnb: CheckProduct;
  room: CheckRoom;
  ratePlan: CheckRatePlan;
  isFetching: boolean;
  isFromProperty?: boolean;
};

/** The two steps from a chosen product to an order, over one form. */
export function CheckForm({ bnb, room, ratePlan, isFetching, isFromProperty = false }: CheckFormProps) {
  const params = useRouteParams('Check');
  const appLoading = useAppLoading();
  const screen = useScreen();
  const { bnbId, criteria, thsrInfo } = params;
  const { t, locale, currency } = useLocale();
  const kind = useCheckStore();
  const member = useAppSelector(({ user }) => user.member);
  const shopper = useShopper();
  const [step, setStep] = useState<CheckStep>('personalInfo');
  const { registerFieldRef, scrollToFirstError } = useFormErrorScroll();

  const facts = getCheckFacts({ bnb, kind, params, locale });
  const { isActivity, isCheckCustomer, isSubProduct } = facts;
  const alerts = useCheckAlert(facts, bnbId);
  const { showDeadEnd } = alerts;
  const customerFields = useCheckCustomerFields({ bnbId, isCheckCustomer });
  const guestInfo = processCheckCustomerFields(customerFields.data?.guestFields);
  const checkCustomerInfo = {
    ...processOrderFields(customerFields.data?.orderFields),
    ...guestInfo,
    ...processShowGuestInformationField(guestInfo.guestInformationField?.options),
  };
  const hasCustomerFields = isCheckCustomer && hasAnswersToConfirm(customerFields.data);

  const { ownCoupon, rememberRefusal } = useOwnCoupon(bnb, shopper.member?.id, params);
  const [passengers] = useState(() => createPassengers(thsrInfo));
  const initialValues = getInitialValues({
    facts,
    shopper,
    bnb,
    ownCoupon,
    room,
    params,
    passengers,
    checkCustomerInfo,
    hasCustomerFields,
  });
  const [form] = useState(() => createCheckForm(initialValues));
  const isProductKnown = bnb.id !== undefined;
  useEffect(() => {
    if (isProductKnown) form.restart(initialValues);
  }, [form, initialValues, isProductKnown]);

  // The form keeps the answers all the same, for a guest who changes the language or the currency back.
  const isSubsidyInReach = facts.hasSubsidy && locale === LOCALE_ZH_TW && currency === 'TWD';
  const getInput = (values: ReturnType<typeof pickPricedValues>): OrderPreviewInput =>
    getPreviewInput({
      values: isSubsidyInReach ? values : { ...values, withMoonSubsidy: '' },
      facts,
      bnb,
      room,
      params,
      member,
      currency,
    });

  const { preview, refetchOrderPreview } = useOrderPreview({
    form,
    facts,
    params,
    subsidyAnswers: useStore(
      form.store,
      useShallow(({ values }) => [
        values.withMoonSubsidy,
        values.isVaccinated,
        values.acceptVaccinatedAnnouncement,
        values.acceptMoonSubsidyAnnouncement,
      ]),
    ),
    memberId: shopper.member?.id,
    step,
    isReady: !isFetching && isProductKnown,
    getInput: () => getInput(pickPricedValues(form.getValues())),
  });
  const orderPreview = preview.data ?? NO_PREVIEW;
  const { lastPrice, isRefundPolicyChanged } = useChangeCheck({
    preview: preview.data,
    facts,
    params,
    alerts,
    rememberRefusal,
  });

  const getRules = (step: CheckStep) => getStepRules({ step, facts, params, checkCustomerInfo, hasCustomerFields });
  const validate = generateValidate(getRules(step), {
    isLoggedIn: shopper.isLoggedIn,
    isEnglishOnly: facts.isEnglishOnly,
    isMotel: room.isMotel,
    isShortStay: room.isShortStay,
    isLodgingVoucher: preview.data?.coupon?.isLodgingVoucher,
    adult: criteria.adult,
    child: criteria.child,
    shouldValidateMoonSubsidy: isSubsidyInReach && isSubsidyUsable(orderPreview, currency),
    isActivity,
    isCruise: facts.isCruise,
    isTlLincoln: facts.isTlLincoln,
    isHalcyra: facts.isHalcyra,
    isDisclaimerRequired: facts.isCruise || facts.isGroup,
    isTHSRHoliday: facts.isTHSRBnb,
    pickUpLocationType: getLocationType(checkCustomerInfo.pickUpLocationField),
    dropOffLocationType: getLocationType(checkCustomerInfo.dropOffLocationField),
    hotelFees: preview.data?.rtx?.hotelFees?.map(({ name }) => name),
    parentOrderId: isSubProduct ? (params.parentOrderId ?? '') : undefined,
  });
  useEffect(() => form.setRules(validate), [form, validate]);

  const createOrder = useCreateOrder({
    facts,
    params,
    bnb,
    room,
    ratePlan,
    lastPrice,
    isFromProperty,
    alerts,
  });
  const { isSubmitting } = useStepSubmit({
    form,
    step,
    isSubProduct,
    params,
    orderPreview: preview.isFetching || preview.isError ? undefined : preview.data,
    createOrder,
    alerts,
  });

  const countries = useCountries();

  const isPreparing = isFetching || preview.isFetching || customerFields.isFetching;
  useEffect(() => {
    if (!isPreparing) appLoading.lower();
  }, [isPreparing, appLoading]);

  useWhenInFront(preview.error, (error) => {
    const code = getErrorCode(error);
    const { title, message, showsCode } = getPreviewFailure(code);
    showDeadEnd(t(title), showsCode ? `${t(message)} (${code})` : t(message));
  });
  useWhenInFront(getOwnFailure(customerFields), () =>
    showDeadEnd(t('alert.wording.headsup'), t('alert.wording.unexpected_error')),
  );

  const stepProps = {
    form,
    facts,
    bnb,
    room,
    ratePlan,
    lastPrice,
    orderPreview,
    isLoading: isPreparing || isSubmitting,
    checkCustomerInfo,
    setStep,
    setModalVisible: alerts.setIsVisible,
    setModalMessage: alerts.setMessage,
    scrollToFirstError,
    registerFieldRef,
  };
  const dialog = <OVModal isVisible={alerts.isVisible} {...alerts.message} />;

  return (
    <CheckFormProvider form={form}>
      <Stack.Navigator>
        <Stack.Screen
          name={ROUTE_NAME_MAP.PERSONAL_INFO}
          initialParams={params}
          options={{ header: () => <StepHeader step={1} onBackPress={screen.close} /> }}
        >
          {() => (
            <>
              <PersonalInfo {...stepProps} partnerNameHash={bnb.partnerNameHash ?? ''} countries={countries} />
              {dialog}
            </>
          )}
        </Stack.Screen>
        <Stack.Screen
          name={ROUTE_NAME_MAP.CHECKIN_INFO}
          initialParams={params}
          options={{ header: () => <StepHeader step={2} onBackPress={openPersonalInfo} /> }}
        >
          {() => (
            <>
              <CheckinStep
                {...stepProps}
                ownCoupon={ownCoupon}
                isRefundPolicyChanged={isRefundPolicyChanged}
                personalInfoFields={Object.keys(getRules('personalInfo'))}
                childOptions={getChildOptions(criteria.child, room, facts.isTlLincoln)}
                capacity={room.maxPeopleCapacity}
                parentOrderId={params.parentOrderId}
                refetchOrderPreview={refetchOrderPreview}
                criteria={criteria}
                getInput={getInput}
              />
              {dialog}
            </>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </CheckFormProvider>
  );
}

function StepHeader({ step, onBackPress }: { step: number; onBackPress: () => void }) {
  return (
    <Header isAndroidCenterHeader titleComponent={<CheckProgressBar step={step} />} onLeftButtonPressed={onBackPress} />
  );
}

/** Follows the answers that the second step's rooms and coupons depend on. */
function CheckinStep({
  criteria: { adult = 0, child = [] },
  getInput,
  ...props
}: Omit<CheckinInfoProps, 'order' | 'remainingPeople'> & {
  criteria: { adult?: number; child?: (number | string)[] };
  getInput: (values: ReturnType<typeof pickPricedValues>) => OrderPreviewInput;
}) {
  const values = useCheckValues(pickPricedValues);
  return (
    <CheckinInfo
      {...props}
      order={getInput(values)}
      remainingPeople={getRemainingPeople(adult, child.map(String), values.orderRoom)}
    />
  );
}

/** The children to be placed in rooms, the youngest first. Some stay in their parents' bed. */
function getChildOptions(ages: (number | string)[] = [], room: CheckRoom, isTlLincoln: boolean) {
  const noBedAges = isTlLincoln ? getNoBedAgeRanges(room.extraPeople?.rawAgeSetting) : [];
  return ages
    .map(Number)
    .sort((a, b) => a - b)
    .map((age) => ({
      age: String(age),
      selectedRoom: null,
      isNoBed: noBedAges.some(({ from, to }) => from <= age && age <= to),
    }));
}

/** The member as known at the login. A record that is loaded again later must not change what the guest typed. */
function useShopper(): Shopper {
  const { isLoggedIn, member, isSupportContactEmail } = useAppSelector(({ user }) => user);
  const [shopper, setShopper] = useState<Shopper>({ isLoggedIn, member, isSupportContactEmail });
  // Under two other pages the checkout isn't drawn, and misses that one member goes before the next one comes.
  if (shopper.isLoggedIn !== isLoggedIn || shopper.member?.id !== member?.id) {
    setShopper({ isLoggedIn, member, isSupportContactEmail });
  }
  return shopper;
}
