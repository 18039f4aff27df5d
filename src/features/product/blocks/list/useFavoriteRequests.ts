import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';

import { askFavoritesAgain } from '@/data/askFavoritesAgain';
import { api, getErrorCode } from '@/data/http';
import { asMember, isCurrentMemberToken } from '@/data/memberToken';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { type AppThunk, useAppSelector } from '@/data/store';
import { addFavoriteBnb, removeFavoriteBnb } from '@/data/store/bnb';

type Id = number | string;

/** Both may be left out: the hook's own stay and the member who is logged in are meant then. */
type FavoriteCall = { id?: Id; token?: string | null };
type Callbacks = { onSuccess?: () => void; onError?: () => void };

function useFavoriteRequest(name: string, bnbId: Id, request: typeof api.favorite.removeFavorite) {
  const memberToken = useAppSelector(({ user }) => user.token);
  const queryClient = useQueryClient();
  const mutationKey = [name, bnbId];
  const mutation = useMutation({
    mutationKey,
    mutationFn: ({ id, token }: FavoriteCall) => request(id ?? bnbId, asMember(token || memberToken)),
  });
  // Rows of a long list are drawn anew for other stays, so the stay itself says whether its request still runs.
  const isPending = useIsMutating({ mutationKey }) > 0;

  // Unlike those that `mutate` takes, these also run when the row that asked shows another stay by now.
  const send = (call: FavoriteCall = {}, { onSuccess, onError }: Callbacks = {}) => {
    // A second press may come before `isPending` is drawn.
    if (queryClient.isMutating({ mutationKey }) > 0) return;
    mutation.mutateAsync(call).then(
      () => onSuccess?.(),
      () => onError?.(),
    );
  };
  return { ...mutation, isPending, send };
}

/** Saves a stay among the member's favourites. The caller dispatches `changeHeart` once the server has agreed. */
export function useAddFavoriteBnb({ bnbId }: { bnbId: Id }) {
  const { send, ...state } = useFavoriteRequest('AddFavoriteBnb', bnbId, addFavorite);
  return { ...state, addFavoriteBnb: send };
}

/** Takes a stay out of the member's favourites. The caller dispatches `changeHeart` once the server has agreed. */
export function useDeleteFavoriteBnb({ bnbId }: { bnbId: Id }) {
  const { send, ...state } = useFavoriteRequest('DeleteFavoriteBnb', bnbId, removeFavorite);
  return { ...state, deleteFavoriteBnb: send };
}

/** Fills or empties a stay's heart on all screens, unless the member who asked for it has logged out since. */
export const changeHeart =
  ({ id, isFavorite, token }: { id: number; isFavorite: boolean; token: string | null }): AppThunk =>
  (dispatch) => {
    if (!isCurrentMemberToken(token)) return;
    dispatch(isFavorite ? addFavoriteBnb(id) : removeFavoriteBnb(id));
    askFavoritesAgain(token);
  };

const addFavorite: typeof api.favorite.removeFavorite = (bnbId, options) =>
  api.favorite.postFavorite({ bnbId }, options).catch(throwUnless(API_ERROR_CODES.FAVORITE_ALREADY_EXIST));

const removeFavorite: typeof api.favorite.removeFavorite = (bnbId, options) =>
  api.favorite.removeFavorite(bnbId, options).catch(throwUnless(API_ERROR_CODES.FAVORITE_NOT_FOUND));

/** Fails unless the server refuses for having it so already: then the heart was behind, and catches up. */
function throwUnless(isSoAlready: string) {
  return (error: unknown) => {
    if (getErrorCode(error) !== isSoAlready) throw error;
  };
}
