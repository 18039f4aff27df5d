import { useLocale } from '@/core/locale';
import { Box, Content, Link, Title } from './LoginNotice.styles';

type LoginNoticeProps = { onLoginPress: () => void; onRegisterPress: () => void };

/** Invites a visitor to log in before booking. */
export function LoginNotice({ onLoginPress, onRegisterPress }: LoginNoticeProps) {
  const { t } = useLocale();
  const [before, between, after] = t('check.wording.login_to_mgt_order_content').split(/LOGIN|REGISTER/);
  return (
    <Box testID="check-login-notice">
      <Title>{t('check.wording.login_to_mgt_order_title')}</Title>
      <Content>
        {before}
        <Link testID="check-login" onPress={onLoginPress}>
          {t('menu.button.login')}
        </Link>
        {between}
        <Link testID="check-register" onPress={onRegisterPress}>
          {t('menu.button.sign_up')}
        </Link>
        {after}
      </Content>
    </Box>
  );
}
