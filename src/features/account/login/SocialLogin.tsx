import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { isIOS } from '@/core/config';
import { useLocale } from '@/core/locale';
import { useAppDispatch } from '@/data/store';
import { useAuthFeatureSourceStore } from '@/data/store/useAuthFeatureSourceStore';
import { loginWithApple, loginWithAppleAndroid, loginWithFacebook } from '@/data/store/user';
import { useDeed } from '@/navigation';
import { facebookLogin } from '@/platform/facebookLogin';
import { isRunningInTestLab } from '@/platform/testLab';
import { Hr } from '../blocks/Hr';
import { AppleLogoSvg } from './AppleLogoSvg';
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
  onLogin?: () => Promise<void>;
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

  const [logIn] = useDeed(async () => {
    clearAuthFeatureSource();
    const { isCancelled } = await facebookLogin.logIn(['public_profile', 'email']);
    const token = isCancelled ? null : await facebookLogin.getAccessToken();
    if (!token) return;
    if (onLogin) await onLogin();
    else await dispatch(loginWithFacebook({ token, isRegistered: mode === 'register' }));
  });

  return (
    <ButtonBox style={style}>
      <FacebookButton testID="facebook-login" role="button" onPress={() => logIn().catch(() => undefined)}>
        <FacebookIcon source={require('../../../../assets/images/facebook.png')} accessibilityLabel="Facebook" />
        <FacebookButtonText>{text}</FacebookButtonText>
      </FacebookButton>
    </ButtonBox>
  );
}

/** The robots of the test lab would get stuck on Apple's pages. */
export const showAppleAuth = () => !isRunningInTestLab();

/** Signs in with Apple the way this phone can. */
const startAppleLogin = isIOS ? loginWithApple : loginWithAppleAndroid;

export function AppleLoginButton({ mode = 'login', style, onLogin }: SocialLoginProps) {
  const dispatch = useAppDispatch();
  const clearAuthFeatureSource = useAuthFeatureSourceStore((state) => state.clearAuthFeatureSource);
  const text = useButtonText(mode);

  const [logIn] = useDeed(() => {
    clearAuthFeatureSource();
    return onLogin ? onLogin() : dispatch(startAppleLogin({ isRegistered: mode === 'register' }));
  });

  if (!showAppleAuth()) return null;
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
