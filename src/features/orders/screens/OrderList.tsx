import { FlashList } from '@shopify/flash-list';
import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { useAppSelector } from '@/data/store';
import { useOrderCount } from '@/features/account/blocks/useOrderCount';
import { ROUTE_NAME_MAP, useRouteParams, useSetRouteParams } from '@/navigation';
import { useListPlace } from '@/ui/useListPlace';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { LoadFailure } from '@/ui/widgets/LoadFailure';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { TabBar } from '@/ui/widgets/TabBar';
import { orderListSkeleton } from '../list/listSkeleton';
import { OrderCard } from '../list/OrderCard';
import { chooseStatus, countOrders, ORDER_TABS } from '../list/orderTabs';
import { useOrderPages } from '../list/useOrderPages';
import { OrdersLogin } from '../OrdersLogin';
import { EmptyWrapper, Wrapper } from './OrderList.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    OrderList: {
      /** The tab to open on. */
      initialStatus?: string;
      from?: string;
      orderId?: string | number;
    };
  }
}

/** The member's orders, tab by tab. Links lead visitors here too. */
export function OrderList() {
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  if (isLoggedIn) return <MemberOrders />;
  return (
    <Wrapper>
      <OrdersLogin />
    </Wrapper>
  );
}

function MemberOrders() {
  const { t } = useLocale();
  const { initialStatus = '' } = useRouteParams(ROUTE_NAME_MAP.ORDER_LIST);
  const setRouteParams = useSetRouteParams();
  const token = useAppSelector(({ user }) => user.token);
  const [status, setStatus] = useState('');
  const [askedStatus, setAskedStatus] = useState(initialStatus);
  const counts = useOrderCount({
    token,
    queryKeys: [status],
    moreOptions: { placeholderData: keepPreviousData },
  });

  if (askedStatus !== initialStatus) {
    setAskedStatus(initialStatus);
    if (initialStatus) setStatus('');
  } else if (status === '' && counts.data && !counts.isFetching) {
    setStatus(chooseStatus(counts.data, initialStatus));
  }

  function choose(chosen: string) {
    // The list may be sent to the same tab again, from an order that was opened in another.
    if (initialStatus) setRouteParams({ initialStatus: undefined });
    setStatus(chosen);
  }

  const tabs = ORDER_TABS.map(({ key, value, hasCount }) => ({
    label: t(key),
    value,
    count: hasCount ? countOrders(counts.data, value) : undefined,
  }));
  const hasFailed = !counts.isFetching && !counts.data;

  return (
    <Wrapper testID="order-list">
      <TabBar tabList={tabs} selectedTab={status} handleSelect={choose} disabled={counts.isFetching} />
      {hasFailed ? (
        <LoadFailure onRetry={counts.refetch} />
      ) : (
        <Content
          key={status}
          orderStatus={status}
          count={countOrders(counts.data, status)}
          isFetchingOrderCount={counts.isFetching}
          setOrderStatus={choose}
        />
      )}
    </Wrapper>
  );
}

type ContentProps = {
  orderStatus: string;
  count: number;
  isFetchingOrderCount: boolean;
  setOrderStatus: (status: string) => void;
};

function Content({ orderStatus, count, isFetchingOrderCount, setOrderStatus }: ContentProps) {
  const { t } = useLocale();
  const { orders, ...pages } = useOrderPages(orderStatus, orderStatus !== '' && count > 0);
  const list = useListPlace<(typeof orders)[number]>();

  if (isFetchingOrderCount || orderStatus === '' || pages.isFetchingFirst) {
    return <SkeletonLoading source={orderListSkeleton} />;
  }
  if (count === 0) {
    return (
      <EmptyWrapper testID="order-list-empty">
        <NoResultPage
          image={require('../../../../assets/images/no_result.png')}
          title={t('member.mybookings.none_title')}
          isSubTitleVisible={false}
        />
      </EmptyWrapper>
    );
  }
  if (pages.isError && orders.length === 0) return <LoadFailure onRetry={pages.retry} />;
  return (
    <FlashList
      ref={list}
      data={orders}
      keyExtractor={({ order }) => `order-${order.orderStatus}-${order.id}`}
      renderItem={({ item }) => <OrderCard data={item} setOrderStatus={setOrderStatus} />}
      onEndReachedThreshold={0.5}
      onEndReached={pages.fetchNext}
      ListFooterComponent={pages.isFetchingMore ? <DotLoading /> : null}
    />
  );
}
