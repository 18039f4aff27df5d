import { useLocale } from '@/core/locale';
import { type ApiError, getErrorCode } from '@/data/http';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { useAppDispatch } from '@/data/store';
import { logout } from '@/data/store/user';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { OVModal, type OVModalProps } from '@/ui/widgets/OVModal';
import { LOGIN_TYPES, STATUS, type Status } from './deleteAccountSteps';

type DeleteVerifyPageModalProps = {
  memberToken?: string | null;
  loginType: string;
  status: Status;
  setStatus: (status: Status) => void;
  error?: ApiError | null;
  setError: (error: ApiError | null) => void;
  handleDeleteMember: () => void;
  isDeleting: boolean;
};

/** What the last step has to ask or to say. */
export function DeleteVerifyPageModal({
  memberToken = null,
  loginType,
  status,
  setStatus,
  error,
  setError,
  handleDeleteMember,
  isDeleting,
}: DeleteVerifyPageModalProps) {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const openMenu = () => navigate(ROUTE_NAME_MAP.MENU);

  function startAnew() {
    setStatus(STATUS.INIT);
    setError(null);
  }

  function endLogin() {
    dispatch(logout({ token: memberToken }));
    openMenu();
  }

  function explain(code: number | string | undefined): OVModalProps {
    const title = t('alert.wording.headsup');
    const positiveButton = { text: t('common_confirm'), onPress: startAnew };
    switch (code) {
      case API_ERROR_CODES.WRONG_TOKEN:
        return {
          title,
          message: t('alert.wording.logout_error'),
          positiveButton: { ...positiveButton, onPress: endLogin },
        };
      case API_ERROR_CODES.MEMBER_VERIFY_INVALID:
        return {
          title: t('deleted_account.alert_fail_title'),
          message: t('deleted_account.alert_3rd_fail_content'),
          positiveButton,
        };
      case API_ERROR_CODES.MEMBER_DELETE_TOKEN_INVALID:
      case API_ERROR_CODES.MEMBER_DELETE_TOKEN_NOT_FOUND:
        return { title, message: t('alert.wording.long_error'), positiveButton };
      default:
        return { title, message: t('alert.wording.unexpected_error') + (code ? ` (${code})` : ''), positiveButton };
    }
  }

  function getDialog(): OVModalProps | null {
    if (error) {
      const code = getErrorCode(error);
      // The password field says this itself.
      const isWrongPassword = loginType === LOGIN_TYPES.OV && code === API_ERROR_CODES.MEMBER_VERIFY_INVALID;
      return isWrongPassword ? null : explain(code);
    }
    if (status === STATUS.IS_VERIFIED) {
      return {
        title: t('deleted_account.alert_confirm_title'),
        message: t('deleted_account.alert_confirm_content'),
        negativeButton: { text: t('common_cancel'), onPress: () => setStatus(STATUS.INIT) },
        positiveButton: {
          text: t('common_delete'),
          isDanger: true,
          isLoading: isDeleting,
          onPress: handleDeleteMember,
        },
      };
    }
    if (status === STATUS.IS_DELETED) {
      return {
        title: t('deleted_account.alert_success_title'),
        message: t('deleted_account.alert_success_content'),
        positiveButton: { text: t('common_confirm'), onPress: openMenu },
      };
    }
    return null;
  }

  const dialog = getDialog();
  return <OVModal {...dialog} isVisible={dialog !== null} />;
}
