import type { Member, ProfileChange } from '@/data/http';
import { isCurrentMemberToken } from '@/data/memberToken';
import type { AppThunk } from '@/data/store';
import { updateUser } from '@/data/store/user';

let lastChange = Promise.resolve(true);

/**
 * Changes the member's record as the change before has left it, and resolves with whether that was stored. Changes go
 * out one after the other, also when the member has left a screen and come back: else an older one could arrive last.
 */
export const changeMember =
  (getChange: (member: Member | null | undefined) => ProfileChange): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { token } = getState().user;
    lastChange = lastChange.then(() => {
      // Another member may have logged in while this one's change waited.
      if (!isCurrentMemberToken(token)) return false;
      return dispatch(updateUser({ token, data: getChange(getState().user.member) }));
    });
    return lastChange;
  };
