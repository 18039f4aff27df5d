import { useInfiniteQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { useAppSelector } from '@/data/store';
import { REVIEW_TYPES } from '@/features/stay-page/blocks/reviewCodes';

export const REVIEW_LIST_LIMIT = 20;

/** The member's stays of one review state, page by page. Each visit reads them anew. */
export function useReviewOrders(reviewStatus: string, hasOrders: boolean) {
  const { locale } = useLocale();
  const token = useAppSelector(({ user }) => user.token);
  const query = useInfiniteQuery({
    queryKey: ['ReviewList', reviewStatus, locale, token],
    queryFn: async ({ pageParam }) => {
      const isReviewed = reviewStatus === REVIEW_TYPES.REVIEWED ? 1 : 0;
      const wish = { locale, isReviewed, offset: pageParam, limit: REVIEW_LIST_LIMIT } as const;
      return (await api.member.fetchReviewList(wish, asMember(token))).data;
    },
    initialPageParam: 0,
    getNextPageParam: ({ totalCount }, _pages, lastOffset) => {
      const offset = lastOffset + REVIEW_LIST_LIMIT;
      return totalCount > offset ? offset : undefined;
    },
    enabled: hasOrders,
    gcTime: 0,
  });

  return {
    orders: query.data?.pages.flatMap(({ orders }) => orders) ?? [],
    isFetching: query.isFetching,
    isFetchingFirstPage: query.isFetching && !query.isFetchingNextPage,
    fetchNextPage: () => {
      if (query.hasNextPage && !query.isFetching && !query.isFetchNextPageError) query.fetchNextPage();
    },
  };
}
