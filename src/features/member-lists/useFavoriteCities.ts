import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { asMember } from '@/data/memberToken';
import { useAppSelector } from '@/data/store';
import { usePages } from './usePages';

/** The cities in which the member has saved stays. */
export function useFavoriteCities() {
  const { locale } = useLocale();
  const token = useAppSelector(({ user }) => user.token);
  // A stay saved or removed anywhere in the app starts the list anew.
  const favoriteCount = useAppSelector(({ bnb }) => bnb.favoriteListByBnbId.length);
  return usePages({
    queryKey: ['FavoriteList', token, 'cities', locale, favoriteCount],
    fetchPage: async (range) => {
      const { data } = await api.favorite.fetchFavoriteList({ locale, ...range }, asMember(token));
      return { rows: data.info, totalCount: data.totalCount ?? 0 };
    },
  });
}
