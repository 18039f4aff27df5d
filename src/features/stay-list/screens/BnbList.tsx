import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { useStore } from 'react-redux';

import { usePushNotificationTracking } from '@/core/tracking';
import { BNB_TYPE, PROMOTION_APPEARANCE } from '@/core/utils';
import type { StayListItem } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import type { RootState } from '@/data/store';
import { ListFailure } from '@/features/product/blocks/list/ListFailure';
import { listSkeletonAnimation } from '@/features/product/blocks/list/listSkeletonAnimation';
import { OfflineCover } from '@/features/product/blocks/list/OfflineCover';
import { SurveyPopup } from '@/features/product/blocks/list/SurveyPopup';
import { SurveySection } from '@/features/product/blocks/list/SurveySection';
import { useFavoriteIds } from '@/features/product/blocks/list/useFavoriteIds';
import { useSurveyPopup } from '@/features/product/blocks/list/useSurveyPopup';
import { Wrapper } from '@/features/product/blocks/list/Wrapper';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { useIsConnected } from '@/platform/reachability';
import { useListPlace } from '@/ui/useListPlace';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { BnbCard } from '../blocks/BnbCard';
import { EmptyResult } from '../blocks/EmptyResult';
import { getPromotionTracking, getStayTracking } from '../blocks/listTracking';
import { useStayPages } from '../blocks/useStayPages';
import { type ListRow, toListRows } from '../list/listRows';
import { MapButton } from '../list/MapButton';
import { Promotion } from '../list/Promotion';
import { ResultText } from '../list/ResultText';
import { useCurrentListPage, useListPageView } from '../list/useListReports';
import { usePromotions } from '../list/usePromotions';
import { useSearchedPlace } from '../list/useSearchedPlace';
import { Screen } from './BnbList.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** Empty for the search that the guest has made; a link names its place. */
    BnbList: {
      identifier?: string;
      type?: string;
      countryCode?: string;
      cityIdentifier?: string;
      /** Tag codes joined by "_". */
      tagString?: string;
      trackingObject?: TrackingObject;
      /** Where the header's way back leads. */
      nextPage?: string;
    };
  }
}

/** The stays that the committed search finds. */
export function BnbList() {
  usePushNotificationTracking();
  return (
    <Screen>
      <Content />
    </Screen>
  );
}

function Content() {
  const params = useRouteParams('BnbList');
  const isConnected = useIsConnected();
  const { isInPlace, isNowhere } = useSearchedPlace(params);
  const promotions = usePromotions(isInPlace);
  const { stays, answer, offset, round, isFetching, fetchNextPage, ...pages } = useStayPages(isInPlace);
  const isFailed = isNowhere || pages.isFailed;
  const survey = useSurveyPopup();
  const list = useListPlace<ListRow>();
  useFavoriteIds(answer?.rows);
  useListPageView({ answer, isFetching, offset, round, trackingObject: params.trackingObject });
  useCurrentListPage(params, isInPlace);
  const { renderRow, getTracking } = useRows(params.trackingObject);

  const isLookingUp = !isInPlace && !isNowhere;
  if (isLookingUp || (isFetching && stays.length === 0)) return <SkeletonLoading source={listSkeletonAnimation} />;
  if (!isConnected && (isFailed || stays.length === 0)) {
    return (
      <Wrapper>
        <ListFailure isOffline />
        <MapButton />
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
  if (stays.length === 0) {
    return (
      <Wrapper>
        <EmptyResult bnbList={answer ?? {}} />
        <MapButton />
      </Wrapper>
    );
  }

  const banner = promotions?.find(({ appearance }) => appearance === PROMOTION_APPEARANCE.BANNER);
  return (
    <>
      <FlashList
        // A new search begins at its first stay.
        key={round}
        ref={list}
        testID="stay-list"
        data={toListRows(stays, promotions)}
        keyExtractor={({ key }) => key}
        getItemType={({ kind }) => kind}
        renderItem={renderRow}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={0.2}
        scrollIndicatorInsets={{ right: 1 }}
        aria-hidden={!isConnected}
        ListHeaderComponent={
          <>
            {!!banner && <Promotion promotion={banner} getTracking={getTracking} />}
            <ResultText totalBnbs={answer?.totalBnbs ?? 0} totalRooms={answer?.totalRooms ?? 0} />
          </>
        }
        ListFooterComponent={<ListFooter isLoading={isFetching} />}
      />
      {!!survey.isOpen && isConnected && <SurveyPopup bnbTypeId={BNB_TYPE.BNB} onClose={survey.close} />}
      {!isConnected && <OfflineCover />}
      <MapButton />
    </>
  );
}

/** Rows read the search when they are pressed: while it changes, hundreds of them need not be drawn anew. */
function useRows(trackingObject: TrackingObject | undefined) {
  const store = useStore<RootState>();

  function getSearch() {
    const { criteria, bnbList } = store.getState().search;
    return { criteria, answer: bnbList.listExtraInfo, trackingObject };
  }
  const getTracking = () => getPromotionTracking(getSearch());
  const getFavoriteTrackingData = (stay: StayListItem) => getStayTracking(getSearch(), stay);

  function openStay({ id, name }: StayListItem) {
    navigate(ROUTE_NAME_MAP.BNB, { bnbId: id, bnbName: name, criteria: getSearch().criteria });
  }

  const renderRow: ListRenderItem<ListRow> = ({ item, index }) => {
    if (item.kind === 'survey') return <SurveySection bnbTypeId={BNB_TYPE.BNB} />;
    if (item.kind === 'cta') return <Promotion promotion={item.promotion} getTracking={getTracking} position={index} />;
    return <BnbCard bnb={item.stay} onBnbCardPress={openStay} getFavoriteTrackingData={getFavoriteTrackingData} />;
  };

  return { renderRow, getTracking };
}
