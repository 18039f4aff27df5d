import { useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api, type MemberOrderDetail, type OrderPaymentDetail } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { hasFailed } from '@/data/queryClient';
import { useAppSelector } from '@/data/store';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { normalizeOrder } from '../normalizeOrder';

/** What the sections of an order draw: the member's own order, or one that was just paid. */
export type ShownOrder = MemberOrderDetail | OrderPaymentDetail;

/** What the screen of a member's order is opened with. Its route has a namesake outside the order stack. */
export type MemberOrderParams = {
  orderId?: string;
  /** The tab of the order list, or another place, that it was opened from. */
  from?: string;
  /** Selects a tab of the order list. */
  setOrderStatus?: (status: string) => void;
};

export const useMemberOrderParams = () => useRouteParams(ROUTE_NAME_MAP.ORDER_DETAIL) as MemberOrderParams;

// An offer's page may switch language and currency while the order lies below it, so neither key holds them.

/**
 * One order of the member, in full. `isKnown` takes it as the order's own page has read it, which would lose the guest's
 * place if it were read anew.
 */
export function useMemberOrder(orderId: string | undefined, { isKnown = false } = {}) {
  const { locale } = useLocale();
  const token = useAppSelector(({ user }) => user.token);
  return useQuery({
    queryKey: ['OrderDetail', orderId, token],
    queryFn: async () =>
      normalizeOrder((await api.member.fetchOrderDetail(orderId!, { locale }, asMember(token))).data),
    enabled: Boolean(orderId),
    staleTime: isKnown ? Number.POSITIVE_INFINITY : 0,
    // An order that can't be read anew shows as it last was, which may no longer be true.
    refetchOnReconnect: hasFailed,
  });
}

/** What can still be added to an order. */
export function useMemberOffers(orderId: string | undefined) {
  const { locale, currency } = useLocale();
  const token = useAppSelector(({ user }) => user.token);
  return useQuery({
    queryKey: ['MemberUpselling', orderId, token],
    queryFn: () => api.member.fetchMemberUpselling(orderId!, { locale, currency }, asMember(token)),
    select: ({ data }) => data.upselling,
    enabled: Boolean(orderId),
  });
}
