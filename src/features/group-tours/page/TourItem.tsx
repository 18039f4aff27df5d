import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import type { GroupTour } from '@/data/http';
import { useAppDispatch } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { PriceInfo } from '@/features/activities/blocks/PriceInfo';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { GuaranteedTag } from '../GuaranteedTag';
import {
  BoldText,
  FlightInfo,
  FlightInfoText,
  FlightInfoWrapper,
  InnerWrapper,
  StyledText,
  Title,
  Wrapper,
} from './TourItem.styles';

/** One departure of a group tour. */
export function TourItem({ tour, isSubProduct }: { tour: GroupTour; isSubProduct: boolean }) {
  const { t, formatDate } = useLocale();
  const { activityId, parentOrderId } = useRouteParams('GroupView');
  const dispatch = useAppDispatch();
  const { id, date, ratePlan, totalSeat, guaranteeStatus, flightInfo } = tour;
  const isSoldOut = ratePlan.inventory === 0;

  function openFlights() {
    ZuRivivere.logEvent(TRACKING_EVENT.FLIGHT_DETAIL_GIT, { room_id: id });
    navigate(ROUTE_NAME_MAP.ACTIVITY_VIEW_PAGE_STACK, {
      screen: ROUTE_NAME_MAP.FLIGHT_INFO,
      params: { tour, isSecondModal: false },
    });
  }

  function choose() {
    ZuRivivere.logEvent('choose_package_git');
    // The screens that follow book the chosen date.
    dispatch(setCriteriaByTemp({ activityStartDate: date }));
    navigate(ROUTE_NAME_MAP.ACTIVITY_VIEW_PAGE_STACK, {
      screen: ROUTE_NAME_MAP.PACKAGE_INFO,
      // A departure belongs to a tour.
      params: { activityId: activityId!, room: tour, ratePlan, isSubProduct, parentOrderId },
    });
  }

  return (
    <Wrapper testID={`tour-${id}-${date}`}>
      <InnerWrapper>
        <Title>{formatDate(date, 'YYYY/MM/DD (dd)')}</Title>
        {!isSoldOut && (
          <>
            <StyledText>
              {t('view.git.block.inblock_inventory')} <BoldText>{ratePlan.inventory}</BoldText>
              {` | ${t('view.git.block.inblock_total.seat')} ${totalSeat}`}
            </StyledText>
            {!!flightInfo?.length && (
              <FlightInfo testID="tour-flights" role="link" onPress={openFlights}>
                <FlightInfoWrapper>
                  <Icon type="solid" name="flight" size={16} color={colors.neutral[7]} />
                  <FlightInfoText>{t('view_git_block_inblock_flight_check')}</FlightInfoText>
                </FlightInfoWrapper>
              </FlightInfo>
            )}
            <GuaranteedTag guaranteeStatus={guaranteeStatus} />
          </>
        )}
      </InnerWrapper>
      <PriceInfo
        room={tour}
        ratePlan={ratePlan}
        isAllSoldOut={isSoldOut}
        handleSelectClick={choose}
        showInventory={false}
        align="vertical"
      />
    </Wrapper>
  );
}
