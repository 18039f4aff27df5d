import { useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';
import { asMember } from '@/data/memberToken';
import type { StayId } from '@/data/queries/useBnb';
import { useAppSelector } from '@/data/store';

/** Whether a stay is among the favourites of the member who is logged in. */
export function useBnbIsFavorite({ bnbId }: { bnbId?: StayId }) {
  const token = useAppSelector(({ user }) => user.token);
  const { data, ...state } = useQuery({
    queryKey: ['getBnbIsFavorite', token, bnbId],
    queryFn: async () => (await api.favorite.fetchFavoriteIds({ bnbIds: String(bnbId) }, asMember(token))).data,
    enabled: !!token && !!bnbId,
  });
  return { ...state, isFavorite: (data?.bnbIds?.length ?? 0) > 0 };
}
