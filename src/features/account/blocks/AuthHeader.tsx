/*
 * Puts a row with a login tab and a registration tab under the common header. The selected tab
 * follows from the route name the screen passes in, not from the last press. A press records where
 * the visitor came from and then switches to the other screen, handing it the authHeader
 * parameter.
 */
import type { ComponentProps } from 'react';

import { useLocale } from '@/core/locale';
import {
  MEMBER_ENTER_LOGIN_FROM,
  MEMBER_ENTER_REGISTER_FROM,
  trackEnteredLoginFrom,
  trackEnteredRegisterFrom,
} from '@/core/tracking';
import { ROUTE_NAME_MAP, switchTo } from '@/navigation';
import { Header } from '@/ui/widgets/Header';
import { Label, Tab, Tabs } from './AuthHeader.styles';

type AuthHeaderProps = ComponentProps<typeof Header> & {
  /** The route below the header, "Login" or "Register". */
  selectedNav: string;
};

/** Makes the login and registration screens look like one popup with two tabs. */
export function AuthHeader({ selectedNav, ...headerProps }: AuthHeaderProps) {
  const { t } = useLocale();

  // The tracked origin is the popup being left, not the one being opened: the login tab reports
  // the registration popup, and openRegister reports the login popup.
  function openLogin() {
    trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.REGISTER_POPUP_TAB);
    switchTo(ROUTE_NAME_MAP.LOGIN, { authHeader: true });
  }

  function openRegister() {
    trackEnteredRegisterFrom(MEMBER_ENTER_REGISTER_FROM.LOGIN_POPUP_TAB);
    switchTo(ROUTE_NAME_MAP.REGISTER, { authHeader: true });
  }

  // Compared separately, so a route name that is neither of the two leaves both tabs unselected.
  const isLogin = selectedNav === ROUTE_NAME_MAP.LOGIN;
  const isRegister = selectedNav === ROUTE_NAME_MAP.REGISTER;
  return (
    <>
      <Header {...headerProps} />
      <Tabs>
        <Tab testID="auth-tab-login" role="tab" aria-selected={isLogin} onPress={openLogin} $isSelected={isLogin}>
          <Label $isSelected={isLogin}>{t('login.popup.tab')}</Label>
        </Tab>
        <Tab
          testID="auth-tab-register"
          role="tab"
          aria-selected={isRegister}
          onPress={openRegister}
          $isSelected={isRegister}
        >
          <Label $isSelected={isRegister}>{t('register.popup.tab')}</Label>
        </Tab>
      </Tabs>
    </>
  );
}
