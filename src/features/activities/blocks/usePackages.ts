import { useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { useAppSelector } from '@/data/store';

type PackagesInput = {
  /** Ids joined by ",". */
  packageIds: string;
  /** "YYYY-MM-DD", empty while there is no day. */
  activityStartDate: string;
  staleTime?: number;
  [furtherField: string]: unknown;
};

/** The packages of a day, in the order in which the server offers them. */
export function usePackages({ packageIds, activityStartDate, staleTime = 30_000, ...furtherFields }: PackagesInput) {
  const { locale, currency } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  return useQuery({
    queryKey: ['getPackages', locale, currency, packageIds, activityStartDate, isLoggedIn],
    queryFn: () => api.packageMode.fetchPackages({ packageIds, activityStartDate, locale, currency, ...furtherFields }),
    enabled: !!packageIds && !!activityStartDate,
    staleTime,
  });
}
