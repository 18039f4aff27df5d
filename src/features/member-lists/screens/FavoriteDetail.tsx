/*
 * Shows the saved stays of one city under a bar with the dates and guests of the search. The city
 * comes from the route, while stays and criteria come from useFavoriteStays. A stay whose heart is
 * taken away is hidden through useHeldRemoval and can be put back, so the loaded list itself is
 * left as it is. Loading, failure and an empty result each replace the whole page, bar included.
 */
import { FlatList, useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { StayListItem } from '@/data/http';
import { DateQuantityTrigger } from '@/features/search/blocks/DateQuantityTrigger';
import { MapBnbCard } from '@/features/stay-list/blocks/MapBnbCard';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { LoadFailure } from '@/ui/widgets/LoadFailure';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { useTabletLayout } from '@/ui/widgets/useTabletLayout';
import { getFavoriteTrackingData } from '../getFavoriteTrackingData';
import { OfflineBnbCard } from '../OfflineBnbCard';
import { useFavoriteStays } from '../useFavoriteStays';
import { useHeldRemoval } from '../useHeldRemoval';
import { CardWrapper, Wrapper } from './FavoriteDetail.styles';
import { NoResultPageWrapper, PageLoadingWrapper } from './FavoriteList.styles';

/**
 * Merges this screen's params into the shared RouteParams interface, so the navigation module need
 * not know the screen. Only cityId is required.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    FavoriteDetail: { cityId: number; title?: string; trackingObject?: Record<string, unknown> };
  }
}

/**
 * Params that both pickers receive. onSearch does nothing: this screen takes no result through it
 * and reads the criteria from useFavoriteStays instead.
 */
const fromHere = { from: ROUTE_NAME_MAP.FAVORITE_DETAIL, fromFavoriteDetail: true, onSearch: () => {} };

/** The stays that the member has saved in one city. */
export function FavoriteDetail() {
  const { t } = useLocale();
  const { cityId, trackingObject } = useRouteParams(ROUTE_NAME_MAP.FAVORITE_DETAIL);
  const { stays, criteria, isPending, isFetching, hasFailed, fetchNextPage, startAnew } = useFavoriteStays(cityId);
  // startAnew has two uses: here it is handed over as onReturn, and below it is the retry after a
  // failure.
  const { takenOut, takeOut, putBack } = useHeldRemoval({ isListPending: isPending, onReturn: startAnew });
  const { width: screenWidth } = useWindowDimensions();
  const isTablet = useTabletLayout();
  // Filters at render, so putting a stay back needs no new load: with stays 1, 2, 3 and takenOut
  // [2], the list shows 1 and 3, and 2 regains its old place once its id leaves takenOut.
  const shownStays = stays.filter(({ id }) => !takenOut.includes(id));

  // Adds disableSelectBefore to the common params; the guest picker goes without it.
  function changeDates() {
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.DATE_PICKER,
      params: { ...fromHere, disableSelectBefore: true },
    });
    ZuRivivere.logEvent('Search_Change_Condition', { group: 'date' });
  }

  function changeGuests() {
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, { screen: ROUTE_NAME_MAP.QUANTITY_PICKER, params: fromHere });
    ZuRivivere.logEvent('Search_Change_Condition', { group: 'quantity' });
  }

  // Handed only to MapBnbCard, so a stay that is offline cannot be opened from this list.
  function openStay({ id }: StayListItem) {
    navigate(ROUTE_NAME_MAP.MAIN_STACK, {
      screen: ROUTE_NAME_MAP.BNB,
      params: { bnbId: id, isFromFavorite: true },
    });
  }

  if (isPending) {
    return (
      <PageLoadingWrapper>
        <NativeLoading />
      </PageLoadingWrapper>
    );
  }
  // Must come before the check for an empty list, or a failed load without stays would tell the
  // member that nothing is saved.
  if (hasFailed) return <LoadFailure onRetry={startAnew} />;
  // Tests the filtered list, so taking out the last stay shown brings up the empty page too.
  if (shownStays.length === 0) {
    return (
      <NoResultPageWrapper testID="no-favorites-in-city">
        <NoResultPage
          image={require('../../../../assets/images/no_favorite_city_result.png')}
          title={t('member.favorite.detail_none_title')}
          isSubTitleVisible={false}
        />
      </NoResultPageWrapper>
    );
  }
  // A missing adult count is taken as 1, so no adult value and two children make 3 people.
  // onEndReachedThreshold is a share of the visible length: the next page is asked for when half a
  // screen is left.
  return (
    <Wrapper>
      <DateQuantityTrigger
        type="small"
        place="top"
        people={(criteria.adult ?? 1) + criteria.child.length}
        roomQuantity={criteria.roomQuantity}
        checkinDate={criteria.checkinDate}
        checkoutDate={criteria.checkoutDate}
        onDatePress={changeDates}
        onQuantityPress={changeGuests}
      />
      <FlatList
        testID="favorite-stays"
        data={shownStays}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => {
          // Both kinds of card share these props. On a tablet a card takes two thirds of the
          // screen less 16, so a width of 900 gives 584; on a phone of 390 it is 374.
          const card = {
            bnb: item,
            width: (isTablet ? (screenWidth * 2) / 3 : screenWidth) - 16,
            // Binds the route's trackingObject here, so a card has to pass only its stay.
            getFavoriteTrackingData: (bnb: StayListItem) => getFavoriteTrackingData(bnb, trackingObject),
            onDeletePress: takeOut,
            onRecovery: putBack,
            isFromFavorite: true,
          };
          return (
            <CardWrapper>
              {item.isOffline ? <OfflineBnbCard {...card} /> : <MapBnbCard {...card} onBnbItemPress={openStay} />}
            </CardWrapper>
          );
        }}
        contentContainerStyle={{ paddingTop: 8 }}
        ListFooterComponent={<ListFooter isLoading={isFetching} />}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={0.5}
      />
    </Wrapper>
  );
}
