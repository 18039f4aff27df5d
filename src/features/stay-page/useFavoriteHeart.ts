import { useLocale } from '@/core/locale';
import { MEMBER_ENTER_LOGIN_FROM, trackEnteredLoginFrom, ZuRivivere } from '@/core/tracking';
import { useAppDispatch, useAppSelector } from '@/data/store';
import {
  changeHeart,
  useAddFavoriteBnb,
  useDeleteFavoriteBnb,
} from '@/features/product/blocks/list/useFavoriteRequests';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Notify } from '@/ui/widgets/Notify';
import { type FavoriteTrackingInput, getFavoriteTracking } from './getFavoriteTracking';
import { useBnbIsFavorite } from './useBnbIsFavorite';

type HeartInput = FavoriteTrackingInput & { userLoggedIn: boolean };

/** The heart of the stay page. It changes only once the server has agreed. */
export function useFavoriteHeart({ userLoggedIn, ...input }: HeartInput) {
  const { id, name } = input.bnb;
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const { isFromProperty } = useRouteParams('Bnb');
  const token = useAppSelector(({ user }) => user.token);
  const { isFavorite, isRefetching } = useBnbIsFavorite({ bnbId: id });
  const { addFavoriteBnb, isPending: isAdding } = useAddFavoriteBnb({ bnbId: id });
  const { deleteFavoriteBnb, isPending: isDeleting } = useDeleteFavoriteBnb({ bnbId: id });
  const isPending = isAdding || isDeleting || isRefetching;

  function logIn() {
    trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.VIEW_ADD_FAV);
    navigate(ROUTE_NAME_MAP.LOGIN_STACK, {
      screen: ROUTE_NAME_MAP.LOGIN,
      params: {
        authHeader: true,
        nextPage: 'bnb',
        currentBnbId: id,
        currentBnbName: name,
        isFromProperty,
        // The login screen saves the stay and comes back here.
        favoriteInfo: {
          actionPayload: { bnbId: id },
          tracking: getFavoriteTracking(input),
          wording: {
            title: t('view.add_to_wishlist_success'),
            description: t('view.add_to_wishlist_success_saved'),
          },
        },
      },
    });
  }

  function finish(event: string, title: string, description: string) {
    ZuRivivere.logEvent(event, getFavoriteTracking(input));
    Notify.show({ title, description });
  }

  function toggle() {
    if (isPending) return;
    if (!userLoggedIn) {
      logIn();
    } else if (isFavorite) {
      const onSuccess = () => {
        dispatch(changeHeart({ id, isFavorite: false, token }));
        finish('remove_fav', t('view.remove_from_wishlist'), t('view.remove_from_wishlist_success'));
      };
      deleteFavoriteBnb({ id, token }, { onSuccess });
    } else {
      const onSuccess = () => {
        dispatch(changeHeart({ id, isFavorite: true, token }));
        finish('add_fav', t('view.add_to_wishlist_success'), t('view.add_to_wishlist_success_saved'));
      };
      addFavoriteBnb({ id, token }, { onSuccess });
    }
  }

  return { isFavorite, isPending, toggle };
}
