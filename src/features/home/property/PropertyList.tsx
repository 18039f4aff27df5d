import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { useLocale } from '@/core/locale';
import { usePushNotificationTracking } from '@/core/tracking';
import type { StayListItem, Tag } from '@/data/http';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store';
import { ListFailure } from '@/features/product/blocks/list/ListFailure';
import { listSkeletonAnimation } from '@/features/product/blocks/list/listSkeletonAnimation';
import { OfflineCover } from '@/features/product/blocks/list/OfflineCover';
import { useFavoriteIds } from '@/features/product/blocks/list/useFavoriteIds';
import { Wrapper } from '@/features/product/blocks/list/Wrapper';
import { BnbCard } from '@/features/stay-list/blocks/BnbCard';
import { EmptyResult } from '@/features/stay-list/blocks/EmptyResult';
import { getStayTracking } from '@/features/stay-list/blocks/listTracking';
import { useStayPages } from '@/features/stay-list/blocks/useStayPages';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { useIsConnected } from '@/platform/reachability';
import { useListPlace } from '@/ui/useListPlace';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { getTagCode } from './propertyPlace';
import { reportPropertyPage } from './propertyTracking';

type PropertyListProps = {
  /** Whether the search stands where the page wants it. */
  isInPlace: boolean;
  /** Told the tags of every answer. */
  getTitleFromTag: (tags: Tag[]) => void;
};

/** The stays with the page's tag. */
export function PropertyList({ isInPlace, getTitleFromTag }: PropertyListProps) {
  const { locale } = useLocale();
  const { tagString, countryCode = '', trackingObject } = useRouteParams('PropertyPage');
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isConnected = useIsConnected();
  const hasCountry = useAppSelector(({ propertySearch }) => !!propertySearch.criteria.countryCode);
  const { stays, answer, offset, round, isFetching, isFailed, fetchNextPage } = useStayPages(
    isInPlace && hasCountry,
    true,
  );
  const list = useListPlace<StayListItem>();
  useFavoriteIds(answer?.rows);
  usePushNotificationTracking();

  useEffect(() => {
    if (answer) getTitleFromTag(answer.tags ?? []);
  }, [answer, getTitleFromTag]);

  const isReported = useRef(false);
  useEffect(() => {
    if (!answer || isFetching || isReported.current) return;
    isReported.current = true;
    const { criteria } = store.getState().propertySearch;
    const path = `property/${getTagCode(tagString)}/country/${countryCode}`;
    dispatch(reportPropertyPage({ criteria, answer, trackingObject, locale, path }));
  }, [answer, isFetching, tagString, countryCode, trackingObject, locale, store, dispatch]);

  function openStay({ id, name }: StayListItem) {
    const { criteria } = store.getState().propertySearch;
    navigate(ROUTE_NAME_MAP.BNB, { bnbId: id, bnbName: name, criteria, isFromProperty: true });
  }

  function getFavoriteTrackingData(stay: StayListItem) {
    const { criteria } = store.getState().propertySearch;
    return getStayTracking({ criteria, answer, trackingObject }, stay);
  }

  const renderStay: ListRenderItem<StayListItem> = ({ item, index }) => (
    <BnbCard
      bnb={item}
      onBnbCardPress={openStay}
      getFavoriteTrackingData={getFavoriteTrackingData}
      isFromPropertyFirst={index === 0}
    />
  );

  if (!isInPlace || (isFetching && offset === 0)) return <SkeletonLoading source={listSkeletonAnimation} />;
  if (!isConnected && (isFailed || stays.length === 0)) {
    return (
      <Wrapper>
        <ListFailure isOffline />
      </Wrapper>
    );
  }
  if (isFailed) {
    return (
      <Wrapper>
        <ListFailure />
      </Wrapper>
    );
  }
  if (answer?.totalBnbs === 0 && !isFetching) {
    return (
      <Wrapper>
        <EmptyResult bnbList={answer} isFromProperty />
      </Wrapper>
    );
  }
  return (
    <>
      <FlashList
        // A new search begins at its first stay.
        key={round}
        ref={list}
        testID="property-list"
        data={stays}
        keyExtractor={({ id }) => `bnb-${id}`}
        renderItem={renderStay}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={0.2}
        aria-hidden={!isConnected}
        ListFooterComponent={<ListFooter isLoading={isFetching} />}
      />
      {!isConnected && <OfflineCover />}
    </>
  );
}
