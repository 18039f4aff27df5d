/*
 * Shows the cruises of a search as a list of cards that loads more pages as the guest nears its
 * end, with survey rows mixed in. The outer component waits for the page language and the Taiwan
 * dollar, and only then mounts the inner one, whose hooks do the loading. The inner one passes the
 * route's `updateAt` to the paging hook and chooses one view from the answer: skeleton, failure,
 * empty result or list. A press on a card opens the cruise with the start date held in the shared
 * criteria store.
 */
import { FlashList } from '@shopify/flash-list';
import { useEffect } from 'react';

import { CURRENCY_TWD, useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE } from '@/core/utils';
import type { CruiseListItem } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import { HUMAN_TOUCH_PAGE_TYPE } from '@/data/rules/customerService';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { usePageLanguage } from '@/features/activities/blocks/usePageLanguage';
import { EmptyResult } from '@/features/group-tours/blocks/EmptyResult';
import { ResultText } from '@/features/group-tours/blocks/ResultText';
import { HumanTouchActionButton } from '@/features/product/blocks/HumanTouchActionButton';
import { hasSurveyAfter } from '@/features/product/blocks/list/hasSurveyAfter';
import { ListFailure } from '@/features/product/blocks/list/ListFailure';
import { listSkeletonAnimation } from '@/features/product/blocks/list/listSkeletonAnimation';
import { SurveyPopup } from '@/features/product/blocks/list/SurveyPopup';
import { SurveySection } from '@/features/product/blocks/list/SurveySection';
import { useSurveyPopup } from '@/features/product/blocks/list/useSurveyPopup';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { useIsConnected } from '@/platform/reachability';
import { useListPlace } from '@/ui/useListPlace';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { CruiseCard } from '../CruiseCard';
import { useCruiseListReports } from '../useCruiseListReports';
import { useCruisePages } from '../useCruisePages';
import { Wrapper } from './CruiseList.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    CruiseList: {
      /** When the search was started, in milliseconds: each start searches anew. */
      updateAt?: number;
      cruiseIds?: string | null;
      page?: number | string | null;
      trackingObject?: TrackingObject;
      /** Where the header's way back leads. */
      nextPage?: string;
    };
  }
}

/** The cruises that the current search finds. They are sold in Chinese and Taiwan dollars alone. */
export function CruiseList() {
  const isReady = usePageLanguage({ currency: CURRENCY_TWD });
  return isReady ? <Content /> : <SkeletonLoading source={listSkeletonAnimation} />;
}

/**
 * Hooks all run before the first early return, because React needs the same hooks in the same
 * order on every render, whichever view is chosen below.
 */
function Content() {
  const { updateAt } = useRouteParams('CruiseList');
  const setIsEmptyResult = useCruiseCriteriaStore((state) => state.setIsEmptyResult);
  const pages = useCruisePages(updateAt);
  const { cruises, total, round, isLoading, fetchNextPage } = pages;
  const survey = useSurveyPopup();
  const list = useListPlace<Row>();
  const isConnected = useIsConnected();
  useCruiseListReports(pages);

  // A total of 0 counts as empty only once loading is over. An undefined total is not empty: it
  // falls through to the failure view.
  const isEmpty = !isLoading && total === 0;
  // The store is told in an effect, after the render, since setting it while rendering would
  // update its other readers in the middle of this one.
  useEffect(() => setIsEmptyResult(isEmpty), [isEmpty, setIsEmptyResult]);

  // This check has to come before the one on `total`, which may still be undefined during the
  // first load; in the other order the failure view would flash up. While a further page loads,
  // `cruises` is not empty, so the list stays and its footer shows the progress.
  if (isLoading && cruises.length === 0) return <SkeletonLoading source={listSkeletonAnimation} />;
  // Loading has ended or some cruises are there, yet no total came, which is treated as a failed
  // search. The connection state only changes what the failure view is told.
  if (total === undefined) {
    return (
      <Wrapper>
        <ListFailure isOffline={!isConnected} />
      </Wrapper>
    );
  }
  if (isEmpty) {
    return (
      <Wrapper>
        <NoCruises />
      </Wrapper>
    );
  }
  // The item type keeps FlashList from recycling a survey row into a cruise card or the reverse.
  // The threshold of 0.2 asks for the next page when about a fifth of the visible height is left
  // below.
  return (
    <Wrapper>
      <FlashList
        // A new search begins at its first cruise.
        key={round}
        ref={list}
        testID="cruise-list"
        data={toRows(cruises)}
        keyExtractor={({ key }) => key}
        getItemType={({ cruise }) => (cruise ? 'cruise' : 'survey')}
        renderItem={({ item: { cruise } }) =>
          cruise ? (
            <CruiseCard cruise={cruise} onCardPress={openCruise} />
          ) : (
            <SurveySection bnbTypeId={BNB_TYPE.CRUISE} />
          )
        }
        onEndReached={fetchNextPage}
        onEndReachedThreshold={0.2}
        ListHeaderComponent={<ResultText totalActivities={total} bnbTypeId={BNB_TYPE.CRUISE} />}
        ListFooterComponent={<ListFooter isLoading={isLoading} />}
      />
      <HumanTouchActionButton pageType={HUMAN_TOUCH_PAGE_TYPE.LIST} bnbTypeId={BNB_TYPE.CRUISE} />
      {!!survey.isOpen && <SurveyPopup bnbTypeId={BNB_TYPE.CRUISE} onClose={survey.close} />}
    </Wrapper>
  );
}

/**
 * It stands outside the components, so its identity stays the same between renders, and it reads
 * the store through `getState` instead of the hook. The date is therefore the one in the store at
 * the moment of the press.
 */
function openCruise({ id }: CruiseListItem) {
  const { startDate } = useCruiseCriteriaStore.getState().criteria;
  navigate(ROUTE_NAME_MAP.MAIN_STACK, {
    screen: ROUTE_NAME_MAP.CRUISE_VIEW,
    params: { isGroup: false, activityId: id, activityStartDate: startDate },
  });
  ZuRivivere.logEvent(TRACKING_EVENT.VIEW_ITEM_CRUISE, { bnb_id: id });
}

/**
 * A row without a cruise is a survey; both the item type and the renderer tell the two apart by
 * that alone.
 */
type Row = { key: string; cruise?: CruiseListItem };

/**
 * The index in the key keeps rows distinct if a cruise comes twice: id 7 at indexes 0 and 5 gives
 * `7-0` and `7-5`. `hasSurveyAfter` is asked with a position counted from 1, while the survey key
 * counts from 0, so a survey after the third card is `survey-2`.
 */
const toRows = (cruises: CruiseListItem[]): Row[] =>
  cruises.flatMap((cruise, index) => [
    { key: `${cruise.id}-${index}`, cruise },
    ...(hasSurveyAfter(index + 1, cruises.length) ? [{ key: `survey-${index}` }] : []),
  ]);

/** Ways on when nothing is found: other dates, and all ships. */
function NoCruises() {
  const { t } = useLocale();
  const { criteria, setCriteria } = useCruiseCriteriaStore();
  // Either id list is enough to count as narrowed. Only then does the empty view get a text for
  // the button that clears companies and ships; otherwise that text is undefined.
  const isNarrowed = !!criteria.companyIds || !!criteria.cruiseIds;
  return (
    <EmptyResult
      image={require('../../../../assets/images/no_result.png')}
      title={t('cruise_list_page_empty_title')}
      description={t('cruise_list_page_empty_des')}
      filterSearchButtonText={isNarrowed ? t('cruise_list_filter_no_result_cta') : undefined}
      onFilterSearchPress={() => setCriteria({ companyIds: null, cruiseIds: null })}
      changeDateTitle={t('cruise_list_page_empty_change_date')}
      changeDateButtonText={t('cruise_list_page_empty_change_date_btn')}
      onChangeDatePress={() =>
        navigate(ROUTE_NAME_MAP.CRUISE_SEARCH_STACK, { screen: ROUTE_NAME_MAP.DATE_PICKER, params: { criteria } })
      }
    />
  );
}
