import { FlashList } from '@shopify/flash-list';
import type { ReactNode } from 'react';

import { CURRENCY_TWD, useLocale } from '@/core/locale';
import { TRACKING_EVENT, usePushNotificationTracking, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE } from '@/core/utils';
import type { GroupListItem } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import { HUMAN_TOUCH_PAGE_TYPE } from '@/data/rules/customerService';
import { GROUP_LIST_LIMIT, type GroupFilters, type GroupSort, SORT_BY, SORTS } from '@/data/rules/groupAndCruise';
import { useAppDispatch } from '@/data/store';
import { clearTempCriteria } from '@/data/store/search';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { usePageLanguage } from '@/features/activities/blocks/usePageLanguage';
import { HumanTouchActionButton } from '@/features/product/blocks/HumanTouchActionButton';
import { hasSurveyAfter } from '@/features/product/blocks/list/hasSurveyAfter';
import { ListFailure } from '@/features/product/blocks/list/ListFailure';
import { listSkeletonAnimation } from '@/features/product/blocks/list/listSkeletonAnimation';
import { OfflineCover } from '@/features/product/blocks/list/OfflineCover';
import { SurveyPopup } from '@/features/product/blocks/list/SurveyPopup';
import { SurveySection } from '@/features/product/blocks/list/SurveySection';
import { useSurveyPopup } from '@/features/product/blocks/list/useSurveyPopup';
import { useRegions } from '@/features/search/blocks/useRegions';
import { navigate, ROUTE_NAME_MAP, useRouteParams, useSetRouteParams } from '@/navigation';
import { useIsConnected } from '@/platform/reachability';
import { useListPlace } from '@/ui/useListPlace';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { EmptyResult } from '../blocks/EmptyResult';
import { ResultText } from '../blocks/ResultText';
import { FilterSection } from '../list/FilterSection';
import { GroupCard } from '../list/GroupCard';
import { useGroupListReports } from '../list/useGroupListReports';
import { useGroupPages } from '../list/useGroupPages';
import { Area, Screen } from './GroupList.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    GroupList: {
      filters?: GroupFilters;
      /** Any other text than a known order means the recommended one. */
      sortBy?: string;
      trackingObject?: TrackingObject;
      /** Where the header's way back leads. */
      nextPage?: string;
    };
  }
}

const NO_FILTERS: GroupFilters = {};

/** The group tours that the search finds. They are sold in Chinese and Taiwan dollars only. */
export function GroupList() {
  usePushNotificationTracking();
  const isInPlace = usePageLanguage({ currency: CURRENCY_TWD });
  return <Screen>{isInPlace ? <Content /> : <SkeletonLoading source={listSkeletonAnimation} />}</Screen>;
}

function Content() {
  const params = useRouteParams(ROUTE_NAME_MAP.GROUP_LIST);
  const setRouteParams = useSetRouteParams();
  const criteria = useGroupCriteriaStore((state) => state.criteria);
  const isConnected = useIsConnected();
  const { data, isPending: isLoadingRegions } = useRegions();
  const survey = useSurveyPopup();
  const list = useListPlace<GroupListItem | string>();

  const filters = params.filters ?? NO_FILTERS;
  const sortBy = SORTS.find((sort) => sort === params.sortBy) ?? SORT_BY.RECOMMEND;
  const { gitName, departureFrom, departureTo } = criteria;
  const pages = useGroupPages({ criteria, filters, sortBy });
  const { groups, total, isFetching, round } = pages;
  useGroupListReports({ ...pages, criteria, sortBy, regions: data?.regions ?? [], isLoadingRegions });

  function changeSort(chosen: GroupSort) {
    setRouteParams({ sortBy: chosen });
    ZuRivivere.logEvent(TRACKING_EVENT.LIST_CHANGE_SORTING_GIT, { group: chosen });
  }

  function showMore() {
    if (!pages.fetchNextPage()) return;
    ZuRivivere.logEvent(TRACKING_EVENT.LIST_OFFSET_CHANGE_GIT, {
      group: groups.length % GROUP_LIST_LIMIT,
      git_poi: gitName,
    });
  }

  function openGroup({ id }: GroupListItem) {
    ZuRivivere.logEvent(TRACKING_EVENT.CLICK_GIT_LIST_PAGE_CARD, { bnb_id: id, git_poi: gitName });
    navigate(ROUTE_NAME_MAP.GROUP_VIEW, { isGroup: true, activityId: id, activityStartDate: departureFrom });
  }

  const withFilterBar = (content: ReactNode, isPlain = false) => (
    <>
      {isConnected && (
        <FilterSection
          values={filters}
          isFetchingGroupList={isFetching}
          gitName={gitName}
          currentSort={sortBy}
          onSortByChange={changeSort}
          onGuaranteeStatusChange={(chosen) => setRouteParams({ filters: chosen })}
        />
      )}
      <Area $isPlain={isPlain}>{content}</Area>
    </>
  );

  if (isFetching && groups.length === 0) return withFilterBar(<SkeletonLoading source={listSkeletonAnimation} />);
  if ((!isConnected && groups.length === 0) || pages.isFailed) {
    return (
      <Area $isPlain>
        <ListFailure isOffline={!isConnected} />
      </Area>
    );
  }
  if (groups.length === 0) return withFilterBar(<NothingFound />, true);

  return withFilterBar(
    <>
      <FlashList
        // A new search begins at its first tour.
        key={round}
        ref={list}
        testID="group-list"
        data={toRows(groups)}
        keyExtractor={(row) => (typeof row === 'string' ? row : String(row.id))}
        getItemType={(row) => (typeof row === 'string' ? 'survey' : 'group')}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <SurveySection bnbTypeId={BNB_TYPE.GROUP} />
          ) : (
            <GroupCard group={item} onCardPress={openGroup} departureFrom={departureFrom} departureTo={departureTo} />
          )
        }
        onEndReached={showMore}
        onEndReachedThreshold={0.2}
        ListHeaderComponent={<ResultText totalActivities={total} bnbTypeId={BNB_TYPE.GROUP} />}
        ListFooterComponent={<ListFooter isLoading={isFetching} />}
      />
      {!isConnected && <OfflineCover />}
      {!!survey.isOpen && isConnected && <SurveyPopup bnbTypeId={BNB_TYPE.GROUP} onClose={survey.close} />}
      <HumanTouchActionButton pageType={HUMAN_TOUCH_PAGE_TYPE.LIST} bnbTypeId={BNB_TYPE.GROUP} />
    </>,
  );
}

/** The tours, and the key of the survey wherever it stands between them. */
const toRows = (groups: GroupListItem[]): (GroupListItem | string)[] =>
  groups.flatMap((group, index) => (hasSurveyAfter(index + 1, groups.length) ? [group, `survey-${index}`] : [group]));

function NothingFound() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const setCriteria = useGroupCriteriaStore((state) => state.setCriteria);

  function handleChangeDate() {
    navigate(ROUTE_NAME_MAP.GROUP_SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.GROUP_DATE_PICKER,
      params: { initial: false, onChange: setCriteria },
    });
  }

  return (
    <EmptyResult
      image={require('../../../../assets/images/no_result.png')}
      title={t('git_list_page_empty_title')}
      description={t('git_list_page_empty_des')}
      changeDateTitle={t('git_list_page_empty_change_date')}
      changeDateButtonText={t('git_list_page_empty_change_date_btn')}
      onChangeDatePress={handleChangeDate}
      dispatchFunc={() => dispatch(clearTempCriteria())}
    />
  );
}
