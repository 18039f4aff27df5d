import { useEffect, useEffectEvent } from 'react';

import { useLocale } from '@/core/locale';
import { getErrorCode, onRefusal } from '@/data/http';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/data/store';
import { loginWithToken } from '@/data/store/user';
import { closeRoutes, ROUTE_NAME_MAP } from '@/navigation';
import { Notify } from '@/ui/widgets/Notify';

/** They hold nothing but the member's own, passport numbers among it. */
const MEMBER_ROUTES = [
  ROUTE_NAME_MAP.FAVORITE_STACK,
  ROUTE_NAME_MAP.REVIEW_STACK,
  ROUTE_NAME_MAP.USER_INFO,
  ROUTE_NAME_MAP.PASSENGER,
  ROUTE_NAME_MAP.PASSENGER_FORM,
  ROUTE_NAME_MAP.MESSAGE_MANAGEMENT,
  ROUTE_NAME_MAP.DELETE_ACCOUNT_RULE,
  ROUTE_NAME_MAP.DELETE_ACCOUNT_REASON,
];

/** Resolves with whether this has ended the login. */
const verifyLogin = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { token, loginType } = getState().user;
  if (!token) return false;
  await dispatch(loginWithToken({ token, loginType }));
  return !getState().user.isLoggedIn;
};

/**
 * A login may end elsewhere. Whatever is refused for it has it verified at once, so that the member can log in anew, and
 * the member's own screens close.
 */
export function useRefusedLogin(): void {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);

  const verify = useEffectEvent(async () => {
    if (await dispatch(verifyLogin())) Notify.show({ title: t('alert.wording.logout_error') });
  });
  useEffect(
    () =>
      onRefusal((error) => {
        if (getErrorCode(error) === API_ERROR_CODES.WRONG_TOKEN) verify();
      }),
    [],
  );

  useEffect(() => {
    if (!isLoggedIn) closeRoutes(MEMBER_ROUTES);
  }, [isLoggedIn]);
}
