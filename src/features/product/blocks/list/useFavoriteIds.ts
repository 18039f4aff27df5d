import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { api, type StayListItem } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/data/store';
import { addFavoriteBnb, removeFavoriteBnb } from '@/data/store/bnb';

/** Brings the hearts of these stays in step with the server. */
const reconcileFavorites =
  (stayIds: number[], favoriteIds: number[]): AppThunk =>
  (dispatch, getState) => {
    const known = getState().bnb.favoriteListByBnbId;
    for (const id of favoriteIds) if (!known.includes(id)) dispatch(addFavoriteBnb(id));
    for (const id of stayIds) if (known.includes(id) && !favoriteIds.includes(id)) dispatch(removeFavoriteBnb(id));
  };

/** Asks which of the newest stays are the member's favourites. */
export function useFavoriteIds(stays: StayListItem[] = []): void {
  const dispatch = useAppDispatch();
  const token = useAppSelector(({ user }) => user.token);
  const bnbIds = stays.map(({ id }) => id).join(',');

  const { data, dataUpdatedAt } = useQuery({
    queryKey: ['FavoriteList', token, bnbIds],
    queryFn: async () => {
      const reply = await api.favorite.fetchFavoriteIds({ bnbIds }, asMember(token));
      return { stayIds: bnbIds.split(',').map(Number), favoriteIds: reply.data.bnbIds };
    },
    enabled: !!token && bnbIds !== '',
    // An answer from the cache may be older than a heart that the guest has pressed since.
    gcTime: 0,
  });

  useEffect(() => {
    if (data && dataUpdatedAt) dispatch(reconcileFavorites(data.stayIds, data.favoriteIds));
  }, [data, dataUpdatedAt, dispatch]);
}
