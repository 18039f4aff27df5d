/*
 * Asks for two things by one order id: the order itself, and a pre-check that gives a token,
 * station ids and the tickets remaining each way. The form mounts once both are in and there is a
 * station. Its key is the token, so a new token starts it afresh with no earlier choices kept, and
 * a direction absent from the answer gets a limit of 0. A failure or an empty station list opens a
 * modal once nothing is being fetched.
 */
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { rereadRefusedOrder } from '@/data/markOrdersStale';
import { useAppLoadingWhile } from '@/data/useAppLoading';
import { useMemberOrder } from '@/features/orders/blocks/memberOrder';
import { THSRUpsellingSummary } from '@/features/orders/blocks/THSRUpsellingSummary';
import { navigate, ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { OVModal } from '@/ui/widgets/OVModal';
import { getFailureTitle } from '../getFailureTitle';
import { openProperty } from '../openProperty';
import { THSRUpsellingPreCheckForm } from '../preCheck/THSRUpsellingPreCheckForm';
import { pageStyle } from './THSRUpsellingPreCheck.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    THSRUpsellingPreCheck: { orderId: string; title?: string };
  }
}

/** Where a member begins to add rail tickets to an order. */
export function THSRUpsellingPreCheck() {
  const { orderId } = useRouteParams(ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK);
  const { t } = useLocale();
  const screen = useScreen();
  const { bottom } = useSafeAreaInsets();
  // Shared with the form below, which can scroll the page that holds it.
  const scrollView = useRef<ScrollViewInstance>(null);
  const order = useMemberOrder(orderId, { isKnown: true });
  const preCheck = useQuery({
    queryKey: ['SubOrderTHSRPreCheck', orderId],
    // A failed request goes through rereadRefusedOrder first, so what that throws is what ends up
    // in preCheck.error.
    queryFn: async () => (await api.thsr.postSubOrderTHSRPreCheck({ orderId }).catch(rereadRefusedOrder)).data,
    // Chosen trains are bound to its token, and each visit may find fewer tickets left: it is asked for once a visit.
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });

  // Covers later fetches as well as the first. The modal is held back meanwhile, while a form that
  // already has its data stays mounted.
  const isFetching = order.isFetching || preCheck.isFetching;
  useAppLoadingWhile(isFetching);

  // The order is asked for anew on another day, and that may fail without closing the form.
  const error = preCheck.error ?? (order.data ? null : order.error);
  // Ids become strings for the form: [1, 2] gives ['1', '2']. Before the pre-check answers the
  // list is empty too, which is why the modal also waits for isFetching to end.
  const bnbStations = preCheck.data?.bnbStationIds.map(String) ?? [];
  // Undefined until the order arrives; until then the summary shows an empty name and its two
  // presses do nothing.
  const bnb = order.data?.bnb;
  // Given to both buttons of the modal, so either one closes the screen.
  const back = { text: t('global.button.back'), onPress: screen.close };

  return (
    <>
      <FormScrollView
        ref={scrollView}
        testID="thsr-upselling-precheck"
        style={pageStyle}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <THSRUpsellingSummary
          bnbName={bnb?.name ?? ''}
          navToViewPage={() => bnb && openProperty(bnb)}
          onDetailPress={() =>
            order.data && navigate(ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK_DETAIL, { orderDetail: order.data })
          }
        />
        {!!order.data && !!preCheck.data && bnbStations.length > 0 && (
          <THSRUpsellingPreCheckForm
            key={preCheck.data.token}
            ticketLimit={{
              inbound: preCheck.data.inbound?.remaining ?? 0,
              outbound: preCheck.data.outbound?.remaining ?? 0,
            }}
            bnbStations={bnbStations}
            mainOrderStartDate={order.data.checkInDate ?? ''}
            mainOrderEndDate={order.data.checkOutDate ?? ''}
            preCheckApiToken={preCheck.data.token ?? ''}
            bnbId={order.data.bnb.id}
            orderId={order.data.orderId ?? ''}
            scrollView={scrollView}
          />
        )}
      </FormScrollView>
      <OVModal
        // Without a station no train can be chosen.
        isVisible={!isFetching && (Boolean(error) || bnbStations.length === 0)}
        title={getFailureTitle(error, t)}
        message={t('alert.wording.unexpected_error')}
        negativeButton={back}
        positiveButton={back}
      />
    </>
  );
}
