import { useQueries } from '@tanstack/react-query';
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { useAppSelector } from '@/data/store';
import { normalizeListItem } from '../normalizeOrder';
import { getAskedStatus } from './orderTabs';

const ORDER_LIST_LIMIT = 20;

/** The orders of one tab, page after page. */
export function useOrderPages(status: string, isEnabled: boolean) {
  const { locale } = useLocale();
  const token = useAppSelector(({ user }) => user.token);
  const [pageCount, setPageCount] = useState(1);

  const pages = useQueries({
    queries: Array.from({ length: pageCount }, (_, page) => {
      const query = {
        locale,
        orderStatus: getAskedStatus(status),
        offset: page * ORDER_LIST_LIMIT,
        limit: ORDER_LIST_LIMIT,
      };
      return {
        // Without the language: a product's page above may switch it, and the list is to keep its place.
        queryKey: ['OrderList', query.offset, status, token],
        queryFn: async () => {
          const { orders, totalCount } = (await api.member.fetchOrderList(query, asMember(token))).data;
          return { orders: orders.map(normalizeListItem), totalCount };
        },
        enabled: isEnabled,
      };
    }),
  });

  const last = pages.at(-1);
  // An order made meanwhile moves the others down, so a page may begin with one that is shown already.
  const orders = new Map(pages.flatMap(({ data }) => data?.orders ?? []).map((item) => [item.order.id, item]));
  return {
    orders: [...orders.values()],
    isFetchingFirst: pages[0]?.isFetching ?? false,
    isFetchingMore: pageCount > 1 && last?.isFetching === true,
    isError: pages[0]?.isError ?? false,
    retry: () => pages[0]?.refetch(),
    fetchNext: () => {
      if (last?.isError) last.refetch();
      else if ((last?.data?.totalCount ?? 0) > pageCount * ORDER_LIST_LIMIT) setPageCount(pageCount + 1);
    },
  };
}
