import { useEffect, useEffectEvent, useRef } from 'react';

import { useLocale } from '@/core/locale';
import { inDays } from '@/core/time';
import { MEMBER_ENTER_LOGIN_FROM, trackEnteredLoginFrom, trackRegisterSuccessFrom, ZuRivivere } from '@/core/tracking';
import { useAppSelector } from '@/data/store';
import {
  closeStack,
  navigate,
  ROUTE_NAME_MAP,
  type RouteName,
  useIsFocused,
  useIsInStack,
  useRouteParams,
  useScreen,
} from '@/navigation';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { colors } from '@/ui/tokens';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';
import { TouchableText } from '@/ui/widgets/TouchableText';
import { CompanyNotice, UpsellingNotice } from '../login/AuthNotices';
import { Content, scrollStyle, TabLinkText, TabLinkWrap, tabLinkStyle } from '../login/authForm.styles';
import { MailRegister } from '../login/MailRegister';
import { AppleLoginButton, FacebookLoginButton, OauthWrapper } from '../login/SocialLogin';
import { RegisterTermsAndPrivacy } from '../login/TermsAndPrivacy';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Register: {
      authHeader?: boolean;
      /** Where to go once registered: a route, or one step back for "check" and without a value. */
      from?: string;
    };
  }
}

export function Register() {
  const { t, locale } = useLocale();
  const { from } = useRouteParams(ROUTE_NAME_MAP.REGISTER);
  const screen = useScreen();
  const { isLoggedIn, isRegistered, loginType, member } = useAppSelector((state) => state.user);
  const isFocused = useIsFocused();
  const hasLoginScreen = useIsInStack(ROUTE_NAME_MAP.LOGIN);

  const answerLogin = useEffectEvent(() => {
    // A slow login may end here too, when its visitor has gone on to this tab.
    if (isFocused && isRegistered && member) {
      FlashNoticeWithButton.show({ title: t('alert.wording.signup_success'), onRemove: () => {} });
      ZuRivivere.identify({
        userId: member.id,
        properties: {
          ov_id: member.id,
          login_time: inDays(0),
          user_email: member.email,
          user_country: member.country || null,
          register_date: member.registerDate,
          login_type: 'email',
          locale,
        },
      });
      trackRegisterSuccessFrom(loginType);
    }
    // The login screen in the same stack answers the same login, and knows what it was opened for.
    if (hasLoginScreen) screen.close();
    else if (!from || from === 'check') closeStack(ROUTE_NAME_MAP.LOGIN_STACK);
    else navigate(from as RouteName);
  });

  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current) answerLogin();
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn]);

  function openLogin() {
    trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.REGISTER_POPUP_LOGIN);
    if (hasLoginScreen) screen.close();
    else navigate(ROUTE_NAME_MAP.LOGIN, { authHeader: true });
  }

  return (
    <FormScrollView style={scrollStyle}>
      <Content>
        <CompanyNotice textKey="register.subtitle" />
        <OauthWrapper>
          <FacebookLoginButton mode="register" />
          <AppleLoginButton mode="register" />
        </OauthWrapper>
        <UpsellingNotice />
        <MailRegister />
        <TabLinkWrap>
          <TabLinkText>{t('register.popup.already_have_an_account_text_1')}</TabLinkText>
          <TouchableText
            testID="register-login-link"
            color={colors.primary[5]}
            tintColor={colors.primary[7]}
            style={tabLinkStyle}
            onPress={openLogin}
          >
            {t('register.popup.already_have_an_account_text_2')}
          </TouchableText>
        </TabLinkWrap>
        <RegisterTermsAndPrivacy />
      </Content>
    </FormScrollView>
  );
}
