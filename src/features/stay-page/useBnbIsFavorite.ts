import { useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { useAppSelector } from '@/data/store';
import type { StayId } from './blocks/useBnb';

/** Whether a stay is among the favourites of the member with this token, or of the one who is logged in. */
export function useBnbIsFavorite({ bnbId, token }: { bnbId?: StayId; token?: string | null }) {
  const storedToken = useAppSelector(({ user }) => user.token);
  const memberToken = token || storedToken;
  const { data, ...state } = useQuery({
    queryKey: ['getBnbIsFavorite', token, bnbId],
    queryFn: async () =>
      (await api.favorite.fetchFavoriteIds({ bnbIds: String(bnbId) }, asMember(memberToken))).data ?? { bnbIds: [] },
    enabled: !!memberToken && !!bnbId,
  });
  return { ...state, isFavorite: !!memberToken && (data?.bnbIds?.length ?? 0) > 0 };
}
