import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { isIOS } from '@/core/config';
import { useLocale } from '@/core/locale';
import { useAppDispatch } from '@/data/store';
import { useAuthFeatureSourceStore } from '@/data/store/useAuthFeatureSourceStore';
import { loginWithApple, loginWithAppleAndroid, loginWithFacebook } from '@/data/store/user';
import { facebookLogin } from '@/platform/facebookLogin';
import { isRunningInTestLab } from '@/platform/testLab';
import { AppleLogoSvg } from './AppleLogoSvg';
import { Hr } from './Hr';
import {
  AppleButton,
  AppleButtonText,
  AppleLogo,
  AppleLogoWrap,
  ButtonBox,
  FacebookButton,
  FacebookButtonText,
  FacebookIcon,
  Wrapper,
} from './SocialLogin.styles';

/** A sign the fonts of iOS draw as the logo. */
const APPLE_LOGO = '\uF8FF';

type SocialLoginProps = {
  mode?: 'login' | 'register';
  style?: StyleProp<ViewStyle>;
  /** Runs in place of the login, for members who prove who they are. */
  onLogin?: () => void;
};

/** Holds the buttons above an e-mail form, and says "or" below them. */
export function OauthWrapper({ children }: { children: ReactNode }) {
  const { t } = useLocale();
  return (
    <>
      <Wrapper>{children}</Wrapper>
      <Hr
        text={t('login.popup.character_appear_in_line')}
        fontSize={16}
        lineColor="#BDBDBD"
        textPadding={28}
        hrStyles={{ marginTop: 16 }}
        textStyles={{ color: '#BDBDBD' }}
      />
    </>
  );
}

const useButtonText = (mode: SocialLoginProps['mode']) => {
  const { t } = useLocale();
  return t(mode === 'login' ? 'login.popup.button' : 'register.popup.button');
};

export function FacebookLoginButton({ mode = 'login', style, onLogin }: SocialLoginProps) {
  const dispatch = useAppDispatch();
  const clearAuthFeatureSource = useAuthFeatureSourceStore((state) => state.clearAuthFeatureSource);
  const text = useButtonText(mode);

  async function logIn() {
    clearAuthFeatureSource();
    const { isCancelled } = await facebookLogin.logIn(['public_profile', 'email']);
    const token = isCancelled ? null : await facebookLogin.getAccessToken();
    if (!token) return;
    if (onLogin) onLogin();
    else dispatch(loginWithFacebook({ token, isRegistered: mode === 'register' }));
  }

  return (
    <ButtonBox style={style}>
      <FacebookButton testID="facebook-login" role="button" onPress={() => logIn().catch(() => undefined)}>
        <FacebookIcon source={require('../../../../assets/images/facebook.png')} />
        <FacebookButtonText>{text}</FacebookButtonText>
      </FacebookButton>
    </ButtonBox>
  );
}

/** The robots of the test lab would get stuck on Apple's pages. */
export const showAppleAuth = () => !isRunningInTestLab();

/** Signs in with Apple the way this phone can. */
export const startAppleLogin = isIOS ? loginWithApple : loginWithAppleAndroid;

export function AppleLoginButton({ mode = 'login', style, onLogin }: SocialLoginProps) {
  const dispatch = useAppDispatch();
  const clearAuthFeatureSource = useAuthFeatureSourceStore((state) => state.clearAuthFeatureSource);
  const text = useButtonText(mode);
  if (!showAppleAuth()) return null;

  function logIn() {
    clearAuthFeatureSource();
    if (onLogin) onLogin();
    // Who closes Apple's sheet wants no message about it.
    else dispatch(startAppleLogin({ isRegistered: mode === 'register' })).catch(() => undefined);
  }

  return (
    <ButtonBox style={style}>
      <AppleButton testID="apple-login" role="button" onPress={logIn}>
        <AppleLogoWrap>
          {isIOS ? <AppleLogo>{APPLE_LOGO}</AppleLogo> : <AppleLogoSvg width={32} height={32} />}
        </AppleLogoWrap>
        <AppleButtonText>{text}</AppleButtonText>
      </AppleButton>
    </ButtonBox>
  );
}
