import { useState } from 'react';

import type { ApiError } from '@/data/http';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { clearFavoriteBnbList } from '@/data/store/bnb';
import { deleteMember, getDeleteMemberVerification, loginWithFacebook } from '@/data/store/user';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { facebookLogin } from '@/platform/facebookLogin';
import { startAppleLogin } from '../blocks/SocialLogin';
import type { DeleteReasonType } from '../deleteReasons';
import { DeleteVerifyPageModal } from './DeleteVerifyPageModal';
import { FlexKeyboardAvoidingView } from './deleteAccount.styles';
import { LOGIN_TYPES, STATUS, type Status } from './deleteAccountSteps';
import { OvDeleteAccountVerifyContent } from './OvDeleteAccountVerifyContent';
import { ThirdPartDeleteAccountVerifyContent } from './ThirdPartDeleteAccountVerifyContent';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    DeleteAccountVerify: { deleteType: DeleteReasonType; deleteReason: string; suggestion: string };
  }
}

/** The member proves once more who it is that leaves, and confirms it. */
export function DeleteAccountVerify() {
  const { deleteType, deleteReason, suggestion } = useRouteParams(ROUTE_NAME_MAP.DELETE_ACCOUNT_VERIFY);
  const dispatch = useAppDispatch();
  const { token: memberToken, member } = useAppSelector((state) => state.user);
  // The proof may log somebody else in. It must never end with that account being deleted.
  const [{ email, loginType }] = useState({ email: member?.email ?? '', loginType: member?.loginMethod ?? '' });
  const [status, setStatus] = useState<Status>(STATUS.INIT);
  const [error, setError] = useState<ApiError | null>(null);
  const [deleteToken, setDeleteToken] = useState('');

  async function handleVerify({
    token = memberToken,
    memberPassword,
  }: {
    token?: string | null;
    memberPassword?: string;
  }) {
    try {
      const proof = await dispatch(getDeleteMemberVerification({ token, email, loginType, password: memberPassword }));
      if (!proof.deleteToken) return;
      setError(null);
      setStatus(STATUS.IS_VERIFIED);
      setDeleteToken(proof.deleteToken);
    } catch (failure) {
      setError(failure as ApiError);
    }
  }

  async function handleVerifyFB() {
    const accessToken = await facebookLogin.getAccessToken().catch(() => null);
    const reply = accessToken ? await dispatch(loginWithFacebook({ token: accessToken })) : undefined;
    if (reply) await handleVerify({ token: reply.data.token });
  }

  async function handleVerifyApple() {
    // Who closes Apple's sheet wants no message about it.
    const reply = await dispatch(startAppleLogin({})).catch(() => undefined);
    if (reply?.data.token) await handleVerify({ token: reply.data.token });
  }

  async function handleDeleteMember() {
    try {
      const deleteData = { deleteType, deleteReason, suggestion, deleteToken };
      await dispatch(deleteMember({ token: memberToken, deleteData }));
      dispatch(clearFavoriteBnbList());
      setStatus(STATUS.IS_DELETED);
    } catch (failure) {
      setError(failure as ApiError);
    }
  }

  return (
    <FlexKeyboardAvoidingView>
      {loginType === LOGIN_TYPES.OV ? (
        <OvDeleteAccountVerifyContent email={email} hasError={error !== null} handleVerify={handleVerify} />
      ) : (
        <ThirdPartDeleteAccountVerifyContent
          email={email}
          isFBLogin={loginType === LOGIN_TYPES.FACEBOOK}
          handleVerifyFB={handleVerifyFB}
          handleVerifyApple={handleVerifyApple}
        />
      )}
      <DeleteVerifyPageModal
        memberToken={memberToken}
        loginType={loginType}
        status={status}
        // A second press on "Delete" is refused once the first has done it.
        error={status === STATUS.IS_DELETED ? null : error}
        setStatus={setStatus}
        setError={setError}
        handleDeleteMember={handleDeleteMember}
      />
    </FlexKeyboardAvoidingView>
  );
}
