/*
 * Fetches the price of the tickets and then runs the checkout as a stack of three screens over one
 * shared form. The outer component builds the price request, shows a dead end if no price comes,
 * and otherwise hands the facts to the provider and to Steps. Steps creates the form above the
 * navigator, so that its values outlive a change of screen and both steps and the coupons modal
 * share them. Ordering is set up there too, and its failure dialog is drawn beside the navigator,
 * whichever screen is open.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useId, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { isIOS } from '@/core/config';
import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { hasFailed } from '@/data/queryClient';
import { useAppLoadingWhile } from '@/data/useAppLoading';
import { CheckProgressBar } from '@/features/checkout/blocks/CheckProgressBar';
import { ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { Header } from '@/ui/widgets/Header';
import { OVModal } from '@/ui/widgets/OVModal';
import { BookingInfo } from './BookingInfo';
import { type CheckFormValues, checkFormSchema } from './checkFormSchema';
import { getDefaultCheckFormValues, prepareSubOrderPreviewRequest } from './checkRecords';
import { useTrackingTHSRUpsellingCheck } from './checkReports';
import { DeadEnd } from './DeadEnd';
import { type CheckoutFacts, THSRUpsellingCheckProvider } from './THSRUpsellingCheckContext';
import { THSRUpsellingContactInfo } from './THSRUpsellingContactInfo';
import { THSRUpsellingCouponsModal } from './THSRUpsellingCouponsModal';
import { useCreateAddOnOrder } from './useCreateAddOnOrder';

/**
 * Created once for the module: a navigator made during render would be a new component each time
 * and would remount its screens.
 */
const Stack = createNativeStackNavigator();

/** The steps of the header; the third is the payment. */
const THSR_CHECK_STEP = { CONTACT_INFO: 1, BOOKING_INFO: 2 } as const;

/**
 * What must be loaded before this form is shown; the two facts left out are produced here.
 */
type LoadedFacts = Omit<CheckoutFacts, 'previewRequest' | 'firstPreview'>;

/** Asks for the price of the tickets, and then for everything else. */
export function THSRUpsellingCheckForm(facts: LoadedFacts) {
  const { thsrUpsellingInfo } = useRouteParams(ROUTE_NAME_MAP.THSR_UPSELLING_CHECK);
  const { locale, currency } = useLocale();
  // Keeps this mounted form apart from others in the query key, even when their requests are
  // equal.
  const visitId = useId();
  // Fixed at the first render. A later change of language or currency would otherwise alter the
  // query key and fetch another price under a form that is being filled in.
  const [previewRequest] = useState(() =>
    prepareSubOrderPreviewRequest({
      coupon: null,
      currency,
      locale,
      memberOrder: facts.memberOrder,
      thsrUpsellingInfo,
    }),
  );
  const preview = useQuery({
    // Asked for once a visit: an order is made of this very answer.
    queryKey: ['SubOrderPreview', visitId, previewRequest],
    // Without a retry, a failure shows at once. The infinite staleTime keeps a good answer from
    // being fetched again because of its age, and gcTime 0 drops it once the form is gone.
    queryFn: async () => (await api.thsr.postSubOrderPreviewTHSRCheck(previewRequest)).data,
    retry: false,
    refetchOnReconnect: hasFailed,
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });

  // `isLoading` is true only while a fetch runs with no data yet, so a later refetch doesn't raise
  // the loading state. During the first fetch the error is null, and nothing is drawn below.
  useAppLoadingWhile(preview.isLoading);

  // A price that is asked for anew may fail without closing the form.
  if (!preview.data) return preview.error && <DeadEnd error={preview.error} />;
  const checkout: CheckoutFacts = { ...facts, previewRequest, firstPreview: preview.data };
  return (
    <THSRUpsellingCheckProvider {...checkout}>
      <Steps {...checkout} />
    </THSRUpsellingCheckProvider>
  );
}

function Steps(facts: CheckoutFacts) {
  useTrackingTHSRUpsellingCheck(facts);
  // The default values count at the first render only, so the facts must be complete by then. With
  // 'onTouched' a field is first validated when it is left, and from then on at each change.
  const form = useForm<CheckFormValues>({
    defaultValues: getDefaultCheckFormValues({
      member: facts.member,
      passengerBreakdown: facts.itinerary.passengerBreakdown,
    }),
    resolver: zodResolver(checkFormSchema),
    mode: 'onTouched',
  });
  // This component renders the FormProvider itself and so can't read the form from context; the
  // hook gets it as an argument.
  const { order, isOrdering, failureDialog } = useCreateAddOnOrder(form);

  // The booking step is a render callback instead of a `component`, because it needs `order` and
  // `isOrdering` as props. The other two screens take none from here.
  return (
    <FormProvider {...form}>
      <Stack.Navigator>
        <Stack.Screen
          name={ROUTE_NAME_MAP.THSR_UPSELLING_CHECK_CONTACT_INFO}
          component={THSRUpsellingContactInfo}
          options={{ header: () => <StepHeader step={THSR_CHECK_STEP.CONTACT_INFO} /> }}
        />
        <Stack.Screen
          name={ROUTE_NAME_MAP.THSR_UPSELLING_CHECK_BOOKING_INFO}
          options={{ header: () => <StepHeader step={THSR_CHECK_STEP.BOOKING_INFO} /> }}
        >
          {() => <BookingInfo onOrder={order} isOrdering={isOrdering} />}
        </Stack.Screen>
        <Stack.Screen
          name={ROUTE_NAME_MAP.THSR_UPSELLING_COUPONS_MODAL}
          component={THSRUpsellingCouponsModal}
          options={{
            presentation: 'modal',
            // The header option is called as a plain function, so the hooks for locale and screen
            // sit in a component of their own.
            header: () => <CouponsHeader />,
          }}
        />
      </Stack.Navigator>
      <OVModal {...failureDialog} />
    </FormProvider>
  );
}

function StepHeader({ step }: { step: number }) {
  const screen = useScreen();
  return (
    <Header
      isAndroidCenterHeader
      titleComponent={<CheckProgressBar step={step} />}
      onLeftButtonPressed={screen.close}
    />
  );
}

function CouponsHeader() {
  const { t } = useLocale();
  const screen = useScreen();
  return (
    <Header
      isModal
      isBack={false}
      hasGrabber={isIOS}
      title={t('check.coupon.title.apply_coupon')}
      onLeftButtonPressed={screen.close}
    />
  );
}
