import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isIOS } from '@/core/config';
import { useLocale } from '@/core/locale';
import { inDays } from '@/core/time';
import { trackLoginSuccessFrom, ZuRivivere } from '@/core/tracking';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { useAuthFeatureSourceStore } from '@/data/store/useAuthFeatureSourceStore';
import { closeStack, navigate, ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';
import { OVModal } from '@/ui/widgets/OVModal';
import { type AfterLogin, continueAfterLogin } from '../login/afterLogin';
import { LoginView } from '../login/LoginView';

export type LoginParams = AfterLogin & {
  /** The popup's header with its two tabs. */
  authHeader?: boolean;
  featureSource?: string | null;
  /** The account that must log in: an add-on belongs to the buyer of its order. */
  email?: string | null;
};

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Login: LoginParams;
  }
}

export function Login() {
  const { t, locale } = useLocale();
  const screen = useScreen();
  const dispatch = useAppDispatch();
  const { authHeader = false, featureSource, email, ...next } = useRouteParams(ROUTE_NAME_MAP.LOGIN);
  const { isLoggedIn, isRegistered, loginType, member, token } = useAppSelector((state) => state.user);
  const setAuthFeatureSource = useAuthFeatureSourceStore((state) => state.setAuthFeatureSource);
  const [isOtherAccount, setIsOtherAccount] = useState(false);

  useEffect(() => {
    if (featureSource) setAuthFeatureSource(featureSource);
  }, [featureSource, setAuthFeatureSource]);

  const answerLogin = useEffectEvent(async () => {
    if (member) {
      ZuRivivere.identify({
        userId: member.id,
        properties: {
          ov_id: member.id,
          login_type: loginType,
          login_time: inDays(0),
          user_email: member.email,
          user_country: member.countryNameEn || null,
          register_date: member.registerDate,
          locale,
        },
      });
      ZuRivivere.logEvent('Member_Click_Login', {
        device_type: 'App',
        register_method: loginType === 'facebook' ? 'Facebook' : 'OV',
      });
    }
    // The registration screen has its own notice and event.
    if (!isRegistered) {
      FlashNoticeWithButton.show({ title: t('login.alert_successful'), onRemove: () => {} });
      trackLoginSuccessFrom(loginType);
    }
    if (!(await screen.whenInFront())) return;
    if (email && email !== member?.email) setIsOtherAccount(true);
    else continueAfterLogin(dispatch, token, next);
  });

  // One screen answers one login: the tabs below check the new token at once, which changes the store again.
  const isAnswered = useRef(false);
  useEffect(() => {
    if (!isLoggedIn || isAnswered.current) return;
    isAnswered.current = true;
    answerLogin();
  }, [isLoggedIn]);

  return (
    <>
      <LoginView
        navToForgetPage={() =>
          navigate(ROUTE_NAME_MAP.FORGET, {
            modal: authHeader,
            isBack: authHeader,
            hasGrabber: authHeader && isIOS,
          })
        }
      />
      <OVModal
        isVisible={isOtherAccount}
        title={t('success_upselling_member_err_alert_title')}
        message={t('success_upselling_member_err_alert_des')}
        positiveButton={{
          text: t('common_confirm'),
          onPress: () => {
            setIsOtherAccount(false);
            closeStack(ROUTE_NAME_MAP.LOGIN_STACK);
          },
        }}
      />
    </>
  );
}
