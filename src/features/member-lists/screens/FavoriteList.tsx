/*
 * Lists the cities in which the member has saved stays, one FavoriteCard for each, and loads more
 * as the end comes near. Paging, the total and the retry all come from useFavoriteCities. Each
 * time the screen gains focus it reports a page view with the total known at that moment.
 */
import { useEffect, useEffectEvent } from 'react';
import { FlatList } from 'react-native';

import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { useIsFocused } from '@/navigation';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { LoadFailure } from '@/ui/widgets/LoadFailure';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { FavoriteCard } from '../FavoriteCard';
import { useFavoriteCities } from '../useFavoriteCities';
import { NoResultPageWrapper, PageLoadingWrapper } from './FavoriteList.styles';

/** The member's saved stays, city by city. */
export function FavoriteList() {
  const { t } = useLocale();
  const { rows: cities, totalCount, isPending, isFetching, hasFailed, retry, fetchNextPage } = useFavoriteCities();

  const isFocused = useIsFocused();
  // An effect event reads the totalCount of the latest render without being a dependency. Were the
  // count a dependency of the effect, a changed total would be logged as another page view.
  const report = useEffectEvent(() =>
    ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_FAVORITE_LIST_PAGE, { number: totalCount }),
  );
  // isFocused also turns false when the member leaves, hence the check: leaving sends nothing, and
  // coming back reports again.
  useEffect(() => {
    if (isFocused) report();
  }, [isFocused]);

  // These checks go in order: pending, failed, empty. An empty array alone does not prove that
  // nothing is saved, as it may also mean that the load is not finished or has failed.
  if (isPending) {
    return (
      <PageLoadingWrapper>
        <NativeLoading />
      </PageLoadingWrapper>
    );
  }
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  if (cities.length === 0) {
    return (
      <NoResultPageWrapper testID="no-favorites">
        <NoResultPage
          image={require('../../../../assets/images/no_favorite_result.png')}
          title={t('member.favorite.none_title')}
          subtitle={t('member.favorite.none')}
        />
      </NoResultPageWrapper>
    );
  }
  // cityId must be unique among the rows, as it is the key by which the list tells them apart. The
  // footer's loading sign follows isFetching, so it also shows while a further page is loaded.
  return (
    <FlatList
      testID="favorite-cities"
      data={cities}
      keyExtractor={({ cityId }) => String(cityId)}
      renderItem={({ item }) => <FavoriteCard data={item} />}
      ListFooterComponent={<ListFooter isLoading={isFetching} />}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={0.5}
    />
  );
}
