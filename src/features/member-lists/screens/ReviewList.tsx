/*
 * Shows the member's stays under two tabs, those waiting for a review and those that have one. The
 * order counts are fetched first; they supply the number on the waiting tab and decide whether the
 * orders of the selected tab are needed at all. ReviewList owns the counts and the choice of tab,
 * and Content loads and draws the list for one tab. Waiting stays appear as cards, reviewed ones
 * as rows.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import type { OrderCount } from '@/data/http';
import { REVIEW_TYPES } from '@/data/rules/reviewCodes';
import { useAppSelector } from '@/data/store';
import { useOrderCount } from '@/features/account/blocks/useOrderCount';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { useListPlace } from '@/ui/useListPlace';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { LoadFailure } from '@/ui/widgets/LoadFailure';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { TabBar } from '@/ui/widgets/TabBar';
import { ReviewCard } from '../ReviewCard';
import { ReviewItem } from '../ReviewItem';
import { useReviewOrders } from '../useReviewOrders';
import { Area, EmptyFrame, Wrapper } from './ReviewList.styles';

/**
 * Merges the params of this screen into the shared RouteParams interface.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The tab to open, one of REVIEW_TYPES. */
    ReviewList: { initialStatus?: string };
  }
}

/** The member's stays that wait for a review, and those that have one. */
export function ReviewList() {
  const { t } = useLocale();
  const { initialStatus = '' } = useRouteParams(ROUTE_NAME_MAP.REVIEW_LIST);
  const token = useAppSelector(({ user }) => user.token);
  // Counts of its own: what other screens have counted may be old by now, since a review has just been sent, for one.
  const count = useOrderCount({ token, queryKeys: ['reviews', initialStatus] });
  // Stores the pressed tab together with the initialStatus it was pressed under, so that a press
  // can be recognised as outdated once the route asks for another tab.
  const [pressed, setPressed] = useState({ initialStatus, tab: '' });
  // Resets during render, which React allows for a component's own state: it renders again at
  // once, before the old tab reaches the screen. The condition is needed, as setting state without
  // it would loop forever.
  if (pressed.initialStatus !== initialStatus) setPressed({ initialStatus, tab: '' });

  // A pressed tab comes first. Without one, the route's tab is selected only after the counts have
  // arrived; until then the value is '', and Content has no count to start a load with.
  const selectedTab = pressed.tab || (count.isSuccess ? initialStatus : '');
  // The key makes Content mount anew for each tab, so nothing kept by one list carries over to the
  // other. The tabs are disabled during a fetch of the counts. LoadFailure needs both no fetch and
  // no data, so counts from an earlier load keep the list on screen when a later one fails.
  return (
    <Wrapper>
      <TabBar
        tabList={[
          {
            label: t('member.navigator.title.review_waiting'),
            value: REVIEW_TYPES.UNREVIEWED,
            count: count.data?.unreviewed?.count,
          },
          { label: t('member.navigator.title.review_done'), value: REVIEW_TYPES.REVIEWED },
        ]}
        selectedTab={selectedTab}
        handleSelect={(tab) => setPressed({ initialStatus, tab })}
        disabled={count.isFetching}
        isEvenlyDistributed
      />
      {count.isFetching || count.data ? (
        <Content
          key={selectedTab}
          reviewStatus={selectedTab}
          orderCount={count.data ?? {}}
          isFetchingOrderCount={count.isFetching}
        />
      ) : (
        <LoadFailure onRetry={count.refetch} />
      )}
    </Wrapper>
  );
}

/**
 * orderCount is partial because an empty object stands in until the counts are there.
 */
type ContentProps = { reviewStatus: string; orderCount: Partial<OrderCount>; isFetchingOrderCount: boolean };

function Content({ reviewStatus, orderCount, isFetchingOrderCount }: ContentProps) {
  // The cast only satisfies the compiler. A status that is not a key of the counts, such as '',
  // gives undefined at run time, hence the optional access.
  const count = orderCount[reviewStatus as keyof OrderCount]?.count;
  // The second argument is true only for a positive count: Number(undefined) is NaN, and NaN > 0
  // is false, so an unknown count is treated like 0 here.
  const { orders, isFetching, isFetchingFirstPage, hasFailed, retry, fetchNextPage } = useReviewOrders(
    reviewStatus,
    Number(count) > 0,
  );
  const list = useListPlace<(typeof orders)[number]>();
  const isWaiting = reviewStatus === REVIEW_TYPES.UNREVIEWED;

  // Waits for the counts as well as for the first page, since the checks below rely on both.
  if (isFetchingOrderCount || isFetchingFirstPage) {
    return (
      <Area>
        <NativeLoading />
      </Area>
    );
  }
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  // Strictly 0, so an unknown count is not taken as proof that there are no reviews. With 0 the
  // hook was told that there is nothing to load, and the answer comes from the count alone.
  if (count === 0) return <NoReviewsYet isWaiting={isWaiting} />;
  // The key joins reviewType and orderId, so two entries of one order stay distinct if their types
  // differ. Only the cards get padding around them; the rows run from edge to edge and bring their
  // own.
  return (
    <FlashList
      ref={list}
      testID="member-reviews"
      data={orders}
      keyExtractor={({ order }) => `order-${order.reviewType}-${order.orderId}`}
      renderItem={({ item }) => (isWaiting ? <ReviewCard data={item} /> : <ReviewItem data={item} />)}
      contentContainerStyle={isWaiting ? { paddingHorizontal: 8, paddingBottom: 8 } : undefined}
      ListFooterComponent={<ListFooter isLoading={isFetching} />}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={0.5}
    />
  );
}

/**
 * One picture serves both tabs; isWaiting picks the title and subtitle.
 */
function NoReviewsYet({ isWaiting }: { isWaiting: boolean }) {
  const { t } = useLocale();
  return (
    <EmptyFrame testID="no-member-reviews">
      <NoResultPage
        image={require('../../../../assets/images/no_review_result.png')}
        title={isWaiting ? t('member.review_waiting_review_none') : t('member.review.review_none')}
        subtitle={isWaiting ? t('member.review_waiting_review_none_note') : t('member.review_waiting_review_note2')}
      />
    </EmptyFrame>
  );
}
