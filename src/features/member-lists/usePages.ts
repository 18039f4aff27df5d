import { type QueryKey, useInfiniteQuery } from '@tanstack/react-query';

const PAGE_LIMIT = 20;

type PagesInput<Row> = {
  queryKey: QueryKey;
  fetchPage: (range: { offset: number; limit: number }) => Promise<{ rows: Row[]; totalCount: number }>;
  limit?: number;
  enabled?: boolean;
};

/** A list that the server gives page by page. Each visit reads it anew. */
export function usePages<Row>({ queryKey, fetchPage, limit = PAGE_LIMIT, enabled }: PagesInput<Row>) {
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => fetchPage({ offset: pageParam, limit }),
    initialPageParam: 0,
    getNextPageParam: ({ totalCount }, _pages, lastOffset) => {
      const offset = lastOffset + limit;
      return totalCount > offset ? offset : undefined;
    },
    enabled,
    gcTime: 0,
  });

  return {
    rows: query.data?.pages.flatMap(({ rows }) => rows) ?? [],
    totalCount: query.data?.pages.at(-1)?.totalCount ?? 0,
    isPending: query.isPending,
    isFetching: query.isFetching,
    isFetchingFirstPage: query.isFetching && !query.isFetchingNextPage,
    /** Not even the first page is there. */
    hasFailed: query.isLoadingError,
    retry: () => query.refetch(),
    fetchNextPage: () => {
      if (query.hasNextPage && !query.isFetching && !query.isFetchNextPageError) query.fetchNextPage();
    },
  };
}
