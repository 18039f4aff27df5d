import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import { useLocale } from '@/core/locale';
import { useAppSelector } from '@/data/store';
import { TouchableText } from '@/ui/widgets/TouchableText';
import { AuthError } from './AuthError';
import { AuthField } from './AuthField';
import { forgetPasswordStyle, SubmitButton, SubmitButtonText } from './authForm.styles';
import { useMailLoginForm } from './useMailLoginForm';

export function MailLogin({ navToForgetPage }: { navToForgetPage: () => void }) {
  const { t } = useLocale();
  const { loginEmail, loginType, loginError } = useAppSelector((state) => state.user);
  const { control, isSubmitting, submit } = useMailLoginForm({ email: loginType === 'email' ? loginEmail : '' });
  const passwordBox = useRef<TextInputInstance>(null);

  return (
    <>
      <AuthField
        control={control}
        name="email"
        isTrimmed
        testID="login-email"
        labelTitle={t('menu.placeholder.title.email')}
        placeholder={t('menu.placeholder.desc.enter_email')}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="next"
        onSubmitEditing={() => passwordBox.current?.focus()}
      />
      <AuthField
        control={control}
        name="password"
        testID="login-password"
        id="password"
        labelTitle={t('menu.placeholder.title.password')}
        placeholder={t('menu.placeholder.desc.enter_password')}
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="done"
        blurOnSubmit
        refInput={passwordBox}
      />
      <TouchableText testID="login-forget" style={forgetPasswordStyle} onPress={navToForgetPage}>
        {t('menu.button.forget_password')}
      </TouchableText>
      {loginError ? <AuthError error={loginError} /> : null}
      <SubmitButton testID="login-submit" role="button" disabled={isSubmitting} onPress={submit}>
        <SubmitButtonText>{t('login.popup.button')}</SubmitButtonText>
      </SubmitButton>
    </>
  );
}
