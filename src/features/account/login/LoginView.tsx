import { useLocale } from '@/core/locale';
import { MEMBER_ENTER_REGISTER_FROM, trackEnteredRegisterFrom } from '@/core/tracking';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { colors } from '@/ui/tokens';
import { TouchableText } from '@/ui/widgets/TouchableText';
import { CompanyNotice, UpsellingNotice } from './AuthNotices';
import { Content, scrollStyle, TabLinkText, TabLinkWrap, tabLinkStyle } from './authForm.styles';
import { MailLogin } from './MailLogin';
import { AppleLoginButton, FacebookLoginButton, OauthWrapper } from './SocialLogin';
import { LoginTermsAndPrivacy } from './TermsAndPrivacy';

export function LoginView({ navToForgetPage }: { navToForgetPage: () => void }) {
  const { t } = useLocale();

  function openRegister() {
    trackEnteredRegisterFrom(MEMBER_ENTER_REGISTER_FROM.LOGIN_POPUP_REGISTER);
    navigate(ROUTE_NAME_MAP.REGISTER, { authHeader: true });
  }

  return (
    <FormScrollView style={scrollStyle}>
      <Content>
        <CompanyNotice textKey="login.subtitle" />
        <OauthWrapper>
          <FacebookLoginButton />
          <AppleLoginButton />
        </OauthWrapper>
        <UpsellingNotice />
        <MailLogin navToForgetPage={navToForgetPage} />
        <TabLinkWrap>
          <TabLinkText>{t('login.popup.create_new_account_text_1')}</TabLinkText>
          <TouchableText
            testID="login-register-link"
            color={colors.primary[5]}
            tintColor={colors.primary[7]}
            style={tabLinkStyle}
            onPress={openRegister}
          >
            {t('login.popup.create_new_account_text_2')}
          </TouchableText>
        </TabLinkWrap>
        <LoginTermsAndPrivacy />
      </Content>
    </FormScrollView>
  );
}
