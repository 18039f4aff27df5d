import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import { useLocale } from '@/core/locale';
import { useAppSelector } from '@/data/store';
import { AuthError } from './AuthError';
import { AuthField } from './AuthField';
import { SubmitButton, SubmitButtonText } from './authForm.styles';
import { useMailRegisterForm } from './useMailRegisterForm';

export function MailRegister() {
  const { t } = useLocale();
  const registerError = useAppSelector((state) => state.user.registerError);
  const { control, isSubmitting, submit } = useMailRegisterForm();
  const confirmBox = useRef<TextInputInstance>(null);
  const passwordBox = useRef<TextInputInstance>(null);

  return (
    <>
      <AuthField
        control={control}
        name="email"
        deps={['emailConfirm']}
        isTrimmed
        testID="register-email"
        labelTitle={t('menu.placeholder.title.email')}
        placeholder={t('menu.placeholder.desc.enter_email')}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="next"
        onSubmitEditing={() => confirmBox.current?.focus()}
      />
      <AuthField
        control={control}
        name="emailConfirm"
        isTrimmed
        testID="register-email-confirm"
        labelTitle={t('menu.placeholder.title.confirm_email')}
        placeholder={t('check.form_wording.please_enter_email_again')}
        keyboardType="email-address"
        // Otherwise the phone fills in the address it should be compared with.
        textContentType="oneTimeCode"
        returnKeyType="next"
        refInput={confirmBox}
        onSubmitEditing={() => passwordBox.current?.focus()}
      />
      <AuthField
        control={control}
        name="password"
        testID="register-password"
        id="password"
        labelTitle={t('menu.placeholder.title.password')}
        placeholder={t('menu.placeholder.desc.enter_password')}
        secureTextEntry
        textContentType="oneTimeCode"
        returnKeyType="done"
        blurOnSubmit
        refInput={passwordBox}
      />
      {registerError ? <AuthError error={registerError} /> : null}
      <SubmitButton testID="register-submit" role="button" disabled={isSubmitting} onPress={submit}>
        <SubmitButtonText>{t('register.popup.button')}</SubmitButtonText>
      </SubmitButton>
    </>
  );
}
