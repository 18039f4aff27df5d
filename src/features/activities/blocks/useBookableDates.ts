import { type UseQueryOptions, useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';
import { keepProduct } from '@/data/queries/keepProduct';
import type { BookableDatesResponse } from './bookableDates';

type BookableDatesInput = Omit<UseQueryOptions<BookableDatesResponse>, 'queryKey' | 'queryFn'> & {
  packageIds?: readonly number[] | number;
  couponCode?: string | null;
};

/** The days on which each of the packages can be booked. One id alone is asked for only when the caller enables it. */
export function useBookableDates({ packageIds = [], couponCode, ...options }: BookableDatesInput) {
  const ids = String(packageIds);
  return useQuery({
    queryKey: ['BookableDates', ids, couponCode],
    queryFn: async () => (await api.activity.fetchBookableDates(ids, { couponCode })).data,
    // A cruise's coupon may end during checkout. Without any days its page would then choose the first one anew.
    placeholderData: keepProduct(ids),
    enabled: typeof packageIds === 'object' && packageIds.length > 0,
    ...options,
  });
}
