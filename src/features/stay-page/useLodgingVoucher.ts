import { type UseQueryOptions, useQuery } from '@tanstack/react-query';

import { api, type LodgingVoucher } from '@/data/http';
import type { StayId } from '@/data/queries/useBnb';

type VoucherInput = Omit<UseQueryOptions<LodgingVoucher>, 'queryKey' | 'queryFn'> & { bnbId?: StayId; lv?: StayId };

/** The lodging voucher that a link may carry. */
export function useLodgingVoucher({ bnbId, lv, ...options }: VoucherInput) {
  const state = useQuery({
    ...options,
    queryKey: ['getLodgingVoucher', bnbId, lv],
    queryFn: async () => (await api.bnb.fetchLodgingVoucher(lv!, { bnbId: bnbId! })).data,
    enabled: options.enabled !== false && !!bnbId && !!lv,
  });
  return { ...state, rooms: state.data?.rooms ?? [], rtxSessionId: state.data?.rtxSessionId ?? null };
}
