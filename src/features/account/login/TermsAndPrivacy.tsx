import { LOCALE_EN_US, useLocale } from '@/core/locale';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { colors } from '@/ui/tokens';
import { TouchableText } from '@/ui/widgets/TouchableText';
import { linkStyle, Part, Sentence } from './TermsAndPrivacy.styles';

function TermsAndPrivacy({ type }: { type: 'login' | 'register' }) {
  const { t, locale } = useLocale();
  const blank = locale === LOCALE_EN_US ? ' ' : '';
  const when = t(type === 'login' ? 'member.block.inblock_text.login' : 'member.block.inblock_text.registartion');
  const consent = `${when}${t('member.block.inblock_text.email_suggestion_1')} `;
  const and = `${blank}${t('member.block.inblock_text.email_suggestion_3')}${blank}`;

  return (
    <Sentence>
      <Part>{consent}</Part>
      <TouchableText
        testID="terms-link"
        color={colors.primary[5]}
        tintColor={colors.primary[7]}
        style={linkStyle}
        onPress={() => navigate(ROUTE_NAME_MAP.ABOUT_STACK, { screen: ROUTE_NAME_MAP.TERMS })}
      >
        {t('member.block.inblock_text.email_suggestion_2')}
      </TouchableText>
      <Part>{and}</Part>
      <TouchableText
        testID="privacy-link"
        color={colors.primary[5]}
        tintColor={colors.primary[7]}
        style={linkStyle}
        onPress={() => navigate(ROUTE_NAME_MAP.ABOUT_STACK, { screen: ROUTE_NAME_MAP.PRIVACY_POLICY })}
      >
        {t('member.block.inblock_text.email_suggestion_4')}
      </TouchableText>
    </Sentence>
  );
}

export const LoginTermsAndPrivacy = () => <TermsAndPrivacy type="login" />;

export const RegisterTermsAndPrivacy = () => <TermsAndPrivacy type="register" />;
