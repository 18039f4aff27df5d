import { useLocale } from '@/core/locale';
import { AppleLoginButton, FacebookLoginButton } from '../login/SocialLogin';
import { Block, Empty, Text, Title } from './deleteAccount.styles';

type ThirdPartDeleteAccountVerifyContentProps = {
  email: string;
  isFBLogin: boolean;
  handleVerifyFB: () => Promise<void>;
  handleVerifyApple: () => Promise<void>;
};

const buttonStyle = { marginTop: 16 };

export function ThirdPartDeleteAccountVerifyContent({
  email,
  isFBLogin,
  handleVerifyFB,
  handleVerifyApple,
}: ThirdPartDeleteAccountVerifyContentProps) {
  const { t } = useLocale();
  const provider = t(isFBLogin ? 'deleted_account.verify_account_fb' : 'deleted_account.verify_account_apple');
  return (
    <Block>
      <Title>{t('deleted_account.verify_account_title')}</Title>
      <Empty />
      <Text style={{ fontWeight: '500' }}>{`${t('deleted_account.verify_account_content')} `}</Text>
      <Empty />
      <Text>{`${email} ${provider}`}</Text>
      {isFBLogin ? (
        <FacebookLoginButton style={buttonStyle} onLogin={handleVerifyFB} />
      ) : (
        <AppleLoginButton style={buttonStyle} onLogin={handleVerifyApple} />
      )}
    </Block>
  );
}
