import { useLocale } from '@/core/locale';
import { MEMBER_ENTER_LOGIN_FROM, trackEnteredLoginFrom, ZuRivivere } from '@/core/tracking';
import type { StayListItem } from '@/data/http';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP, useDeed } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';
import { LoadingDots } from '@/ui/widgets/LoadingDots';
import { Notify } from '@/ui/widgets/Notify';
import { Square } from './FavoriteButton.styles';
import { changeHeart, useAddFavoriteBnb, useDeleteFavoriteBnb } from './useFavoriteRequests';

export type FavoriteButtonProps<Stay extends Pick<StayListItem, 'id'> = StayListItem> = {
  bnb: Stay;
  getFavoriteTrackingData: (bnb: Stay) => Record<string, unknown>;
  isFromMap?: boolean;
  /** In the list of favourites a removal waits a few seconds, during which it can be undone. */
  isFromFavorite?: boolean;
  onDeletePress?: (bnb: Stay) => void;
  onRecovery?: (bnb: Stay) => void;
};

/** The heart of a stay. It changes only once the server has agreed. */
export function FavoriteButton<Stay extends Pick<StayListItem, 'id'>>({
  bnb,
  getFavoriteTrackingData,
  isFromMap = false,
  isFromFavorite = false,
  onDeletePress,
  onRecovery,
}: FavoriteButtonProps<Stay>) {
  const { id } = bnb;
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const token = useAppSelector(({ user }) => user.token);
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const isFavorite = useAppSelector((state) => state.bnb.favoriteListByBnbId.includes(id));
  const { addFavoriteBnb, isPending: isAdding } = useAddFavoriteBnb({ bnbId: id });
  const { deleteFavoriteBnb, isPending: isDeleting } = useDeleteFavoriteBnb({ bnbId: id });
  const isPending = isAdding || isDeleting;

  const report = (event: string) =>
    ZuRivivere.logEvent(`${isFromMap ? 'map_' : ''}${event}`, getFavoriteTrackingData(bnb));

  function logIn() {
    report('login_fav');
    trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.LIST_ADD_FAV);
    navigate(ROUTE_NAME_MAP.LOGIN_STACK, {
      screen: ROUTE_NAME_MAP.LOGIN,
      params: {
        authHeader: true,
        nextPage: 'bnbList',
        // The login screen saves the stay with the token that it gets.
        favoriteInfo: {
          actionPayload: { bnbId: id },
          tracking: getFavoriteTrackingData(bnb),
          wording: {
            title: t('view.add_to_wishlist_success'),
            description: t('view.add_to_wishlist_success_saved'),
          },
        },
      },
    });
  }

  function add() {
    const onSuccess = () => {
      dispatch(changeHeart({ id, isFavorite: true, token }));
      report('add_fav');
      Notify.show({
        title: t('view.add_to_wishlist_success'),
        description: t('view.add_to_wishlist_success_saved'),
        isFromMap,
      });
    };
    addFavoriteBnb({ id, token }, { onSuccess });
  }

  function remove(onRemoved?: () => void) {
    const onSuccess = () => {
      dispatch(changeHeart({ id, isFavorite: false, token }));
      onRemoved?.();
    };
    deleteFavoriteBnb({ id, token }, { onSuccess });
  }

  // The deed ends only when it is undone; otherwise this heart goes with its card.
  const [removeWithUndo] = useDeed(
    () =>
      new Promise<void>((end) => {
        onDeletePress?.(bnb);
        FlashNoticeWithButton.show({
          title: t('member.remove_from_wishlist'),
          backBtn: () => {
            onRecovery?.(bnb);
            end();
          },
          onRemove: () => remove(),
        });
      }),
  );

  function removeAtOnce() {
    remove(() => {
      report('remove_fav');
      Notify.show({
        title: t('view.remove_from_wishlist'),
        description: t('view.remove_from_wishlist_success'),
        isFromMap,
      });
    });
  }

  function handlePress() {
    if (isPending) return;
    if (!isLoggedIn) logIn();
    else if (!isFavorite) add();
    else if (isFromFavorite) removeWithUndo();
    else removeAtOnce();
  }

  return (
    <Square
      testID={`favorite-${id}`}
      accessibilityRole="button"
      aria-label={t('menu.tab.favorite')}
      aria-selected={isFavorite}
      onPress={handlePress}
    >
      {isPending ? (
        <LoadingDots color={colors.neutral[7]} />
      ) : (
        <Icon
          type={isFavorite ? 'solid' : 'line'}
          name="heart"
          size={24}
          color={isFavorite ? colors.danger[5] : '#757575'}
          gapWidth={0}
        />
      )}
    </Square>
  );
}
