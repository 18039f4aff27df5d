import { useEffect, useEffectEvent, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/data/store';
import { changeHeart, useDeleteFavoriteBnb } from '@/features/product/blocks/list/useFavoriteRequests';
import { useIsFocused } from '@/navigation';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';

type Stay = { id: number };

/**
 * Stays that the member takes out of the list. The undo bar holds the last removal back for some seconds; when the
 * member leaves the screen before that, it is sent at once.
 */
export function useHeldRemoval({ isListPending, onReturn }: { isListPending: boolean; onReturn: () => void }) {
  const dispatch = useAppDispatch();
  const token = useAppSelector(({ user }) => user.token);
  const isFocused = useIsFocused();
  const [takenOut, setTakenOut] = useState<number[]>([]);
  const [heldId, setHeldId] = useState(0);
  const isSaved = useAppSelector(({ bnb }) => bnb.favoriteListByBnbId.includes(heldId));
  const { deleteFavoriteBnb, isPending: isOnItsWay } = useDeleteFavoriteBnb({ bnbId: heldId });

  // A list that is read anew holds what is still saved.
  if (isListPending && takenOut.length > 0) setTakenOut([]);
  // The bar has sent the removal itself. Kept here, it would also undo a heart that is pressed later.
  if (heldId !== 0 && !isSaved) setHeldId(0);

  const sendHeld = useEffectEvent(() => {
    if (heldId === 0 || isOnItsWay) return;
    const onSuccess = () => dispatch(changeHeart({ id: heldId, isFavorite: false, token }));
    FlashNoticeWithButton.onBlankPress({ onRemove: () => deleteFavoriteBnb({ id: heldId }, { onSuccess }) });
  });

  const comeBack = useEffectEvent(onReturn);

  useEffect(() => {
    if (!isFocused) return;
    comeBack();
    return () => sendHeld();
  }, [isFocused]);

  return {
    takenOut,
    takeOut: ({ id }: Stay) => {
      setTakenOut((ids) => [...ids, id]);
      setHeldId(id);
    },
    putBack: ({ id }: Stay) => {
      setTakenOut((ids) => ids.filter((takenId) => takenId !== id));
      setHeldId(0);
    },
  };
}
