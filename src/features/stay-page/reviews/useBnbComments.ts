import { useInfiniteQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api, type BnbComments } from '@/data/http';
import { mergeBnbComments } from './mergeBnbComments';

type ReviewsWish = { bnbId?: number | string; limit?: number; defaultOffset?: number };

/** A stay's reviews, page by page. The stay page and its reviews screen share what either of them has loaded. */
export function useBnbComments({ bnbId, limit = 10, defaultOffset = 0 }: ReviewsWish) {
  const { locale } = useLocale();
  const query = useInfiniteQuery({
    queryKey: ['bnbComments', locale, { limit, locale }, bnbId],
    queryFn: async ({ pageParam }) =>
      (await api.bnb.fetchBnbComment(bnbId!, { limit, locale, offset: pageParam })).data,
    initialPageParam: defaultOffset,
    getNextPageParam: (lastPage: BnbComments, _pages, lastOffset) => {
      const offset = lastOffset + limit;
      // One answer holds both lists, and the longer one decides whether there is more.
      return offset < Math.max(lastPage.numberOfReviews, lastPage.numberOfPartnerReviews ?? 0) ? offset : undefined;
    },
    enabled: Boolean(bnbId),
    // Opening the reviews must not ask again for what the stay page shows.
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });

  const bnbComments = query.data && mergeBnbComments(query.data.pages);
  return {
    ...query,
    bnbComments,
    reviews: bnbComments?.reviews ?? [],
    /** Loads the next page, unless there is none or one is on its way. A page that failed is asked for again. */
    fetchNextPage: () => {
      if (query.hasNextPage && !query.isFetching) query.fetchNextPage();
    },
  };
}
