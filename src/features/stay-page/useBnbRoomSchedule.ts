import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { OvLocale } from '@/core/locale';
import { api, type BnbRoomSchedule } from '@/data/http';
import { type StayId, useBnb } from '@/data/queries/useBnb';
import { useRouteParams } from '@/navigation';

type ScheduleInput = Omit<UseQueryOptions<BnbRoomSchedule>, 'queryKey' | 'queryFn'> & {
  bnbId?: StayId;
  isFromProperty?: boolean;
};

/** The dates on which no room of the stay can be booked. */
export function useBnbRoomSchedule({ bnbId, isFromProperty, ...options }: ScheduleInput) {
  const { lv, coupon } = useRouteParams('Bnb');
  const { bnb } = useBnb({ bnbId, isFromProperty });
  // Dates read alike in every language, so a change of language needs no new answer.
  const [locale] = useState(() => OvLocale.getLocale());
  const roomIds = bnb?.roomIds.join(',') ?? '';

  const { data, ...state } = useQuery({
    ...options,
    queryKey: ['getBnbRoomSchedule', locale, roomIds],
    queryFn: async () =>
      (await api.bnb.fetchBnbRoomSchedule({ roomIds, ...(lv && { lv }), ...(coupon && { couponCode: coupon }) })).data,
    enabled: options.enabled !== false && roomIds !== '',
  });
  return { ...state, bnbRoomSchedule: data, fullDates: data?.unbookableDates };
}
