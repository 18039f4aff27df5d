import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { type ApiError, getErrorCode } from '@/data/http';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { deleteMember, getDeleteMemberVerification, proveWithApple, proveWithFacebook } from '@/data/store/user';
import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { facebookLogin } from '@/platform/facebookLogin';
import { Notify } from '@/ui/widgets/Notify';
import { DeleteVerifyPageModal } from '../deleteAccount/DeleteVerifyPageModal';
import { FlexKeyboardAvoidingView } from '../deleteAccount/deleteAccount.styles';
import { LOGIN_TYPES, STATUS, type Status } from '../deleteAccount/deleteAccountSteps';
import type { DeleteReasonType } from '../deleteAccount/deleteReasons';
import { OvDeleteAccountVerifyContent } from '../deleteAccount/OvDeleteAccountVerifyContent';
import { ThirdPartDeleteAccountVerifyContent } from '../deleteAccount/ThirdPartDeleteAccountVerifyContent';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    DeleteAccountVerify: { deleteType: DeleteReasonType; deleteReason: string; suggestion: string };
  }
}

/** The member proves once more who it is that leaves, and confirms it. */
export function DeleteAccountVerify() {
  const { t } = useLocale();
  const { deleteType, deleteReason, suggestion } = useRouteParams(ROUTE_NAME_MAP.DELETE_ACCOUNT_VERIFY);
  const screen = useScreen();
  const dispatch = useAppDispatch();
  const { token: memberToken, member } = useAppSelector((state) => state.user);
  // The step stays as it is behind the last dialog, when the member's record is gone.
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

  const verifyBy = (signIn: Promise<string | undefined>) =>
    signIn.then((token) => (token ? handleVerify({ token }) : undefined), setError);

  async function handleVerifyFB() {
    const accessToken = await facebookLogin.getAccessToken().catch(() => null);
    if (accessToken) await verifyBy(dispatch(proveWithFacebook({ token: accessToken })));
  }

  const handleVerifyApple = () => verifyBy(dispatch(proveWithApple()));

  const [handleDeleteMember, isDeleting] = useDeed(async () => {
    try {
      const deleteData = { deleteType, deleteReason, suggestion, deleteToken };
      await dispatch(deleteMember({ token: memberToken, deleteData }));
      if (screen.isOpen()) setStatus(STATUS.IS_DELETED);
      else Notify.show({ title: t('deleted_account.alert_success_title') });
    } catch (failure) {
      if (screen.isOpen()) setError(failure as ApiError);
      else Notify.show({ title: t('deleted_account.alert_fail_title') });
    }
  });

  return (
    <FlexKeyboardAvoidingView>
      {loginType === LOGIN_TYPES.OV ? (
        <OvDeleteAccountVerifyContent
          email={email}
          hasError={getErrorCode(error) === API_ERROR_CODES.MEMBER_VERIFY_INVALID}
          handleVerify={handleVerify}
        />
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
        error={error}
        setStatus={setStatus}
        setError={setError}
        handleDeleteMember={handleDeleteMember}
        isDeleting={isDeleting}
      />
    </FlexKeyboardAvoidingView>
  );
}
