import { type UseQueryOptions, useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { type ActivitySchedule, api } from '@/data/http';
import { useAppSelector } from '@/data/store';

type ScheduleInput = Omit<UseQueryOptions<ActivitySchedule>, 'queryKey' | 'queryFn'> & {
  id?: number | string;
  couponCode?: string | null;
};

/** The calendar of a product, with the lowest price of each day. */
export function useActivitySchedule({ id, couponCode, ...options }: ScheduleInput) {
  const { currency } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  return useQuery({
    queryKey: ['ActivitySchedule', id, currency, isLoggedIn, couponCode],
    queryFn: async () => {
      const query = couponCode ? { currency, couponCode } : { currency };
      return (await api.activity.fetchActivitySchedule(id!, query)).data;
    },
    enabled: !!id,
    ...options,
  });
}
