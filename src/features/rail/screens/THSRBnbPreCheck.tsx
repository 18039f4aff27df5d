import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { api, getErrorCode } from '@/data/http';
import { markOffersStale } from '@/data/markOffersStale';
import { getTHSRPeopleCount } from '@/data/rules/rail';
import { useAppLoadingWhile } from '@/data/useAppLoading';
import { type CheckRouteParams, getThsrCriteria } from '@/features/checkout/blocks/checkRouteParams';
import { THSRRoomSummary } from '@/features/checkout/blocks/THSRRoomSummary';
import { useCheckData } from '@/features/checkout/blocks/useCheckData';
import { navigate, ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { OVModal } from '@/ui/widgets/OVModal';
import { THSRBnbPreCheckForm } from '../THSRBnbPreCheckForm';
import { pageStyle } from './THSRBnbPreCheck.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** All of it goes on to the checkout. */
    THSRBnbPreCheck: CheckRouteParams & { title?: string };
  }
}

/** Between the rooms of a stay and its checkout: the rail tickets that are sold with it. */
export function THSRBnbPreCheck() {
  const params = useRouteParams(ROUTE_NAME_MAP.THSR_BNB_PRE_CHECK);
  const screen = useScreen();
  const { bnbId, roomId, ratePlanId, criteria } = params;
  const thsrCriteria = getThsrCriteria(params);
  const { checkInDate, checkOutDate, thsrGuests } = thsrCriteria;
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const scrollView = useRef<ScrollViewInstance>(null);
  const { bnb, room, ratePlan, isFetching, preCheckOrderDetailsParams, getPreCheckOrderPreviewPayload } =
    useCheckData(params);

  const preCheck = useQuery({
    // The answer is for this booking alone, and chosen trains are bound to its token: it is asked for once a visit.
    queryKey: ['postOrderTHSRPreCheck', bnbId, roomId, ratePlanId, criteria],
    queryFn: async () => (await api.thsr.postOrderTHSRPreCheck(await getPreCheckOrderPreviewPayload())).data,
    retry: false,
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });

  useAppLoadingWhile(isFetching);

  const { adultCount, childCount, childNotOccupyBedCount } = getTHSRPeopleCount(thsrGuests, {
    skipChildNotOccupyBed: true,
  });
  const station = preCheck.data?.bnbStationIds[0];
  const errorCode = getErrorCode(preCheck.error);
  const errorText = t('alert.wording.unexpected_error');

  function returnToStay() {
    markOffersStale();
    screen.close();
  }

  return (
    <>
      <FormScrollView
        ref={scrollView}
        testID="thsr-bnb-precheck"
        style={pageStyle}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <THSRRoomSummary
          bnb={bnb}
          room={room}
          ratePlan={ratePlan}
          roomCount={thsrGuests.length}
          thsrCriteria={thsrCriteria}
          onDetailPress={() =>
            navigate(ROUTE_NAME_MAP.APP_STACK, {
              screen: ROUTE_NAME_MAP.ORDER_DETAIL,
              params: preCheckOrderDetailsParams,
            })
          }
        />
        {!!preCheck.data && station !== undefined && (
          <THSRBnbPreCheckForm
            key={preCheck.data.token}
            people={{ adult: adultCount, child: childCount, childNotOccupyBed: childNotOccupyBedCount }}
            bnbStation={String(station)}
            outBoundDepartureDate={checkInDate}
            inBoundDepartureDate={checkOutDate}
            preCheckApiToken={preCheck.data.token}
            scrollView={scrollView}
          />
        )}
      </FormScrollView>
      <OVModal
        // Without a station no train can be chosen.
        isVisible={preCheck.isError || (preCheck.isSuccess && station === undefined)}
        title={t('alert.wording.headsup')}
        message={errorCode === undefined ? errorText : `${errorText} (${errorCode})`}
        positiveButton={{ text: t('global.button.back'), onPress: returnToStay }}
      />
    </>
  );
}
