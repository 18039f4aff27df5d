import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { OffersFailure } from '../blocks/OffersFailure';
import { PriceInfo } from '../blocks/PriceInfo';
import { GuestPicker } from '../packageBooking/GuestPicker';
import { DEFAULT_EXTRA_ADULT, DEFAULT_EXTRA_CHILDAGES, DEFAULT_QUANTITY } from '../packageBooking/guestLimits';
import type { ShownPackage } from '../packageBooking/shownPackage';
import { useBookPackage } from '../packageBooking/useBookPackage';
import { usePackageChoice } from '../packageBooking/usePackageChoice';
import { useProduct } from '../useProduct';
import { Container, Content, Divider, FlightCount, FlightRow, PackageTitle, Row, RowText } from './PackageInfo.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PackageInfo: Pick<ShownPackage, 'room' | 'ratePlan'> & {
      activityId: number | string;
      bnbTypeId?: number;
      /** The package is added to the order `parentOrderId`. */
      isSubProduct?: boolean;
      parentOrderId?: string | null;
      /** One unit an order. */
      isSeaware?: boolean;
      coupon?: string;
    };
  }
}

/** The last step before checkout: how many of a package, for whom, at what price. */
export function PackageInfo() {
  const { t, formatDate } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { activityId, room, ratePlan, bnbTypeId, isSeaware } = useRouteParams('PackageInfo');
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const { isGroup, isCruise, product, query: productQuery } = useProduct(activityId);

  const [quantity, setQuantity] = useState(DEFAULT_QUANTITY);
  const [extraAdult, setExtraAdult] = useState(DEFAULT_EXTRA_ADULT);
  const [extraChildAges, setExtraChildAges] = useState(DEFAULT_EXTRA_CHILDAGES);

  const guests = { quantity, adult: (room.people ?? 1) * quantity + extraAdult, childAges: extraChildAges };
  const { shown, hasPrice, query, isLoading, isSoldOut } = usePackageChoice({
    opened: { room, ratePlan },
    isGroup,
    isCruise,
    product,
    ...guests,
    isChanged: quantity !== DEFAULT_QUANTITY || extraAdult !== DEFAULT_EXTRA_ADULT || extraChildAges.length > 0,
  });
  const handleBookClick = useBookPackage({ isGroup, isCruise, product, shown, ...guests });
  const { flightInfo = [] } = room;

  function openFlights() {
    ZuRivivere.logEvent(TRACKING_EVENT.FLIGHT_DETAIL_APP_GIT, { room_id: room.id });
    navigate(ROUTE_NAME_MAP.ACTIVITY_VIEW_PAGE_STACK, {
      screen: ROUTE_NAME_MAP.FLIGHT_INFO,
      params: { tour: room, isSecondModal: true },
    });
  }

  return (
    <Container testID="package-info">
      <Content $bottom={bottom}>
        {!isGroup && <PackageTitle>{ratePlan.isDefault ? room.name : `${room.name} - ${ratePlan.name}`}</PackageTitle>}
        <Row>
          <RowText>{t('view.activity.block.title_date')}</RowText>
          <RowText>{startDate ? formatDate(startDate, 'YYYY/MM/DD (dd)') : ''}</RowText>
        </Row>
        {flightInfo.length > 0 && (
          <FlightRow testID="package-flights" onPress={openFlights}>
            <RowText>{t('view_git_block_inblock_flight_title')}</RowText>
            <FlightCount>
              <RowText>{t('view_git_block_inblock_flight_count', { number: flightInfo.length })}</RowText>
              <Icon name="chevron-right" size={16} color={colors.neutral[6]} gapWidth={0} />
            </FlightCount>
          </FlightRow>
        )}
        <Divider />
        {hasPrice ? (
          <>
            <GuestPicker
              room={shown.room}
              ratePlan={shown.ratePlan}
              packageLoading={isLoading}
              quantity={quantity}
              setQuantity={setQuantity}
              extraAdult={extraAdult}
              setExtraAdult={setExtraAdult}
              extraChildAges={extraChildAges}
              setExtraChildAges={setExtraChildAges}
              bnbTypeId={bnbTypeId}
              isSeaware={isSeaware}
            />
            <Divider />
            <PriceInfo
              room={room}
              ratePlan={shown.ratePlan}
              isModal
              showBookButton
              handleBookClick={handleBookClick}
              isLoading={isLoading}
              isBookDisabled={isSoldOut}
              bnbTypeId={bnbTypeId}
            />
          </>
        ) : (
          <>
            {!!(productQuery.isFetching || query.isFetching) && <DotLoading />}
            <OffersFailure query={productQuery} />
            <OffersFailure query={query} />
          </>
        )}
      </Content>
    </Container>
  );
}
