import { type UseQueryOptions, useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { type ActivityRecord, type ActivityReply, type ApiResponse, api } from '@/data/http';
import { queryClient } from '@/data/queryClient';
import { toImageLists } from '@/data/store/bnb';
import { useRouteParams } from '@/navigation';
import { keepProduct } from './keepProduct';

type Id = number | string;

type RecordInput = Omit<UseQueryOptions<ActivityRecord>, 'queryKey' | 'queryFn'> & {
  id?: Id;
  /** "YYYY-MM-DD" */
  activityStartDate?: string | null;
};

/** So long, what is drawn later on a page takes the record that is there. */
const FRESH_MS = 30_000;

function toRecord(id: Id, { data }: ApiResponse<ActivityReply>): ActivityRecord {
  // What is chosen on its page is booked as the kind of product that it is, also while that question is on its way.
  queryClient.setQueryData(['getBnbType', id], { type: data.type.id });
  return { ...data, images: toImageLists(data.images) };
}

/** A group tour. Checkout asks anew, since it names the booked day; so it is with the two kinds below. */
export function useGroup({ id, activityStartDate, ...options }: RecordInput) {
  const { locale, currency } = useLocale();
  const query = { locale, currency, activityStartDate: activityStartDate ?? '' };
  return useQuery({
    queryKey: ['getGroup', id, locale, currency, query.activityStartDate],
    queryFn: async () => toRecord(id!, await api.group.fetchData(id!, query)),
    staleTime: FRESH_MS,
    enabled: !!id,
    placeholderData: keepProduct(id),
    ...options,
  });
}

export function useActivity({ id, activityStartDate, ...options }: RecordInput) {
  const { locale, currency } = useLocale();
  const query = { locale, currency, activityStartDate: activityStartDate ?? '' };
  return useQuery({
    queryKey: ['getActivity', id, locale, currency, query.activityStartDate],
    queryFn: async () => toRecord(id!, await api.activity.fetchData(id!, query)),
    staleTime: FRESH_MS,
    enabled: !!id,
    placeholderData: keepProduct(id),
    ...options,
  });
}

/** A cruise, with the coupon that its page was opened with. Each part that is drawn later asks anew. */
export function useCruise({ id, activityStartDate, ...options }: RecordInput) {
  const { locale, currency } = useLocale();
  const { coupon } = useRouteParams('CruiseView');
  const query = {
    locale,
    currency,
    activityStartDate: activityStartDate ?? '',
    ...(coupon && { couponCode: coupon }),
  };
  return useQuery({
    queryKey: ['getCruise', id, locale, currency, query.activityStartDate, coupon],
    queryFn: async () => toRecord(id!, await api.cruise.fetchCruise(id!, query)),
    enabled: !!id,
    placeholderData: keepProduct(id),
    ...options,
  });
}
