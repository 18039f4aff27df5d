import { ZuRivivere } from '@/core/tracking';
import { askFavoritesAgain } from '@/data/askFavoritesAgain';
import type { AppDispatch } from '@/data/store';
import { addFavoriteItem, clearRooms } from '@/data/store/bnb';
import { closeStack, closeTopScreen, navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Notify } from '@/ui/widgets/Notify';

/** A favourite that a visitor wanted to add before the login. */
export type PendingFavorite = {
  actionPayload: { bnbId: number };
  tracking: Record<string, unknown>;
  wording: { title: string; description?: string };
};

/** What a feature that needs a member asks the login screen to do once there is one. */
export type AfterLogin = {
  /** "bnb", "bnbList", "OrderList", "OrderDetail" or "MainStack"; anything else only closes the login. */
  nextPage?: string | null;
  nextPageParams?: { screen: string; params?: object } | null;
  currentBnbId?: number | null;
  currentBnbName?: string | null;
  /** The stay belongs to the search of the property landing page. */
  isFromProperty?: boolean;
  favoriteInfo?: PendingFavorite;
  orderId?: string | number | null;
};

async function addPendingFavorite(dispatch: AppDispatch, favorite: PendingFavorite | undefined, token: string | null) {
  if (!favorite) return;
  const { actionPayload, tracking, wording } = favorite;
  const isStored = await dispatch(addFavoriteItem({ ...actionPayload, token }));
  if (!isStored) return;
  askFavoritesAgain(token);
  ZuRivivere.logEvent('add_fav', tracking);
  Notify.show(wording);
}

/** Closes the login and carries out what it was opened for. */
export function continueAfterLogin(
  dispatch: AppDispatch,
  token: string | null,
  { nextPage, nextPageParams, currentBnbId, currentBnbName, isFromProperty, favoriteInfo, orderId }: AfterLogin,
) {
  if (nextPage === 'bnb' || nextPage === 'bnbList') addPendingFavorite(dispatch, favoriteInfo, token);
  closeStack(ROUTE_NAME_MAP.LOGIN_STACK);

  switch (nextPage) {
    case 'bnb':
      // A stay page opened anew asks for member prices.
      dispatch(clearRooms(currentBnbId));
      closeTopScreen();
      navigate(ROUTE_NAME_MAP.MAIN_STACK, {
        screen: ROUTE_NAME_MAP.BNB,
        params: { bnbId: currentBnbId, bnbName: currentBnbName, ...(isFromProperty && { isFromProperty }) },
      });
      break;
    case 'OrderList':
      // The booking is over, and a map above the orders would return to it.
      closeStack(ROUTE_NAME_MAP.MAIN_STACK);
      navigate(ROUTE_NAME_MAP.ORDER_STACK, {
        screen: ROUTE_NAME_MAP.ORDER_LIST,
        params: { from: 'success', orderId: orderId ?? undefined },
      });
      break;
    case 'OrderDetail':
      navigate(ROUTE_NAME_MAP.ORDER_STACK, { screen: ROUTE_NAME_MAP.ORDER_DETAIL, params: { orderId } });
      break;
    case 'MainStack':
      if (nextPageParams) navigate(ROUTE_NAME_MAP.MAIN_STACK, nextPageParams as never);
      break;
  }
}
