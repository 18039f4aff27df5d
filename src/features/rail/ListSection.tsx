import { FlashList } from '@shopify/flash-list';

import { useLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import type { StayListItem } from '@/data/http';
import { BNB_LIST_LIMIT } from '@/data/rules/orderTables';
import { useTHSRBnbListFilterStore } from '@/data/store/useTHSRBnbListFilterStore';
import { ListFailure } from '@/features/product/blocks/list/ListFailure';
import { listSkeletonAnimation } from '@/features/product/blocks/list/listSkeletonAnimation';
import { SurveySection } from '@/features/product/blocks/list/SurveySection';
import { useFavoriteIds } from '@/features/product/blocks/list/useFavoriteIds';
import { BnbCard } from '@/features/stay-list/blocks/BnbCard';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { useListPlace } from '@/ui/useListPlace';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { Count, Heading, Subtitle, Title } from './ListSection.styles';
import { formatCityString, type RailListRow, toRailListRows } from './railListQuery';
import { useCityLabel } from './useCityLabel';
import { useRailListReports } from './useRailListReports';
import { useRailStays } from './useRailStays';

/** The stays that the filters find. */
export function ListSection() {
  const { trackingObject } = useRouteParams(ROUTE_NAME_MAP.THSR_BNB_LIST);
  const city = useTHSRBnbListFilterStore(({ searchCriteria }) => searchCriteria.city);
  const { stays, totalBnbs, totalRooms, answer, answeredAt, offset, isFetching, isFailed, fetchNextPage } =
    useRailStays();
  const list = useListPlace<RailListRow>();
  useFavoriteIds(answer?.rows);
  useRailListReports(answer, answeredAt);

  if (isFetching && offset === 0) return <SkeletonLoading source={listSkeletonAnimation} />;
  if (isFailed) return <ListFailure />;

  function openStay({ id, name }: StayListItem) {
    navigate(ROUTE_NAME_MAP.BNB, { bnbId: id, bnbName: name });
  }

  const getFavoriteTrackingData = (stay: StayListItem) => ({
    ...trackingObject,
    page_type: 'auto_complete',
    search_term: city,
    city: formatCityString(city),
    country: 'tw',
    people: 1,
    checkin_date: '',
    checkout_date: '',
    match_count: totalBnbs,
    match_page: Math.ceil(totalBnbs / BNB_LIST_LIMIT),
    bnb_id: stay.id,
    rating: stay.overallRating,
    total_review: stay.numberOfReviews,
    is_instant: stay.instantBooking,
    date_diff: 0,
  });

  function renderRow({ item }: { item: RailListRow }) {
    if (item.kind === 'survey') return <SurveySection bnbTypeId={BNB_TYPE.THSR_BNB} />;
    return <BnbCard bnb={item.stay} onBnbCardPress={openStay} getFavoriteTrackingData={getFavoriteTrackingData} />;
  }

  return (
    <FlashList
      ref={list}
      testID="thsr-bnb-list"
      data={toRailListRows(stays)}
      keyExtractor={({ key }) => key}
      getItemType={({ kind }) => kind}
      renderItem={renderRow}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={0.2}
      ListHeaderComponent={<ListHeading totalBnbs={totalBnbs} totalRooms={totalRooms} />}
      ListFooterComponent={<ListFooter isLoading={isFetching} />}
    />
  );
}

function ListHeading({ totalBnbs, totalRooms }: { totalBnbs: number; totalRooms: number }) {
  const { t } = useLocale();
  const cityLabel = useCityLabel();
  const [before, between, after] = t('list.search_result.wording').split(/TOTALBNBS|TOTALROOMS/);
  return (
    <Heading>
      <Title>{`${cityLabel} | ${t('thsr.hotel_index')}`}</Title>
      <Subtitle testID="thsr-list-counts">
        {`${cityLabel} ${before}`}
        <Count>{totalBnbs}</Count>
        {between}
        <Count>{totalRooms}</Count>
        {after}
      </Subtitle>
    </Heading>
  );
}
