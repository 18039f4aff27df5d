import { useIsMutating, useQueryClient } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { asMember, isCurrentMemberToken } from '@/data/memberToken';
import { selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import { addFavoriteBnb } from '@/data/store/bnb';
import { usePages } from './usePages';

/** The member's saved stays of a city, with what they cost for the search of the app. */
export function useFavoriteStays(cityId: number) {
  const { locale, currency } = useLocale();
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const token = useAppSelector(({ user }) => user.token);
  const { criteria } = useAppSelector(selectSearch(false));
  const isRemoving = useIsMutating({ mutationKey: ['DeleteFavoriteBnb'] }) > 0;
  const queryKey = ['FavoriteDetailList', token, cityId, criteria, locale, currency] as const;

  const { rows: stays, ...state } = usePages({
    queryKey,
    fetchPage: async (range) => {
      const wish = {
        locale,
        ...range,
        currency,
        cityId,
        adult: criteria.adult,
        childAges: criteria.child.join(','),
        quantity: criteria.roomQuantity,
        checkInDate: criteria.checkinDate,
        checkOutDate: criteria.checkoutDate,
      };
      const { data } = await api.favorite.fetchFavoriteDetailList(wish, asMember(token));
      const { rows } = data;
      if (isCurrentMemberToken(token)) for (const { id } of rows) dispatch(addFavoriteBnb(id));
      return { rows, totalCount: data.totalBnbs ?? 0 };
    },
    // An answer that crosses a removal would bring the stay back, so the list is read after it.
    enabled: !isRemoving,
  });

  /** Begins again with the first page, unless the list has only just been asked for. */
  function startAnew() {
    if (!state.isPending || !state.isFetching) queryClient.resetQueries({ queryKey, exact: true });
  }

  return { stays, criteria, startAnew, ...state };
}
