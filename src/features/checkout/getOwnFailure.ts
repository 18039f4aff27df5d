import type { UseQueryResult } from '@tanstack/react-query';

export type Load = Pick<UseQueryResult, 'error' | 'isFetching' | 'isFetchedAfterMount'>;

/** Why this screen's own load failed. The cache also keeps the failure of an earlier visit, until a new answer comes. */
export const getOwnFailure = ({ error, isFetching, isFetchedAfterMount }: Load): Error | null =>
  isFetchedAfterMount && !isFetching ? error : null;
