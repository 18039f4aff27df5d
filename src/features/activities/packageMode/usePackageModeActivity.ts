import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { OvLocale } from '@/core/locale';
import { type ActivityRecord, api } from '@/data/http';
import { toImageLists } from '@/data/store/bnb';

type ActivityInput = Omit<UseQueryOptions<ActivityRecord>, 'queryKey' | 'queryFn'> & {
  id?: number | string;
  /** "YYYY-MM-DD" */
  activityStartDate?: string;
};

/**
 * An activity of package mode, in the language and currency that its screen was opened with; `useActivity` follows
 * both. The activity page may have read it already.
 */
export function usePackageModeActivity({ id, activityStartDate = '', ...options }: ActivityInput) {
  const [{ locale, currency }] = useState(() => ({ locale: OvLocale.getLocale(), currency: OvLocale.getCurrency() }));
  return useQuery({
    queryKey: ['getActivity', id, locale, currency, activityStartDate],
    queryFn: async (): Promise<ActivityRecord> => {
      const { data } = await api.packageMode.fetchActivity(id!, { locale, currency, activityStartDate });
      return { ...data, images: toImageLists(data.images) };
    },
    enabled: !!id,
    staleTime: 30_000,
    ...options,
  });
}
