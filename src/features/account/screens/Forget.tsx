import { useState } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import { isEmailValid } from '@/core/utils';
import { store, useAppDispatch } from '@/data/store';
import { forget } from '@/data/store/user';
import { useDeed, useScreen } from '@/navigation';
import { showAlert } from '@/platform/showAlert';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { InputField } from '@/ui/form/InputField';
import { announce } from '@/ui/widgets/announce';
import { Content, Explanation, Field, SendButton, SendButtonText, scrollStyle } from './Forget.styles';

const MEMBER_NOT_FOUND = 'Member not found.';

/** Sends the mail with which a member chooses a new password. */
export function Forget() {
  const { t, tServer } = useLocale();
  const screen = useScreen();
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [errorKey, setErrorKey] = useState('');
  const [isSent, setIsSent] = useState(false);

  function refuse(reason: MessageKey) {
    setErrorKey(reason);
    announce(t(reason));
  }

  const [send, isProcessing] = useDeed(async () => {
    if (!isEmailValid(email)) {
      refuse('alert.wording.input_email_or_wrong_format');
      setIsSent(false);
      return;
    }
    setErrorKey('');
    await dispatch(forget({ email: email.toLowerCase() }));

    const { isForgetProcessing, forgetFailed, forgetFailedMessage } = store.getState().user;
    // Without an answer nobody knows whether a mail is on its way.
    if (isForgetProcessing || !(await screen.whenInFront())) return;
    setIsSent(!forgetFailed);
    if (!forgetFailed) showAlert(t('alert.wording.email_sent'));
    else if (forgetFailedMessage === MEMBER_NOT_FOUND) refuse('alert.wording.no_email');
    else showAlert(t('alert.wording.resend_fail'));
  });

  return (
    <FormScrollView style={scrollStyle} bounces={false}>
      <Content>
        <Explanation>{t('menu.wording.forget_password')}</Explanation>
        <Field>
          <InputField
            testID="forget-email"
            labelTitle={t('menu.placeholder.title.email')}
            placeholder={t('menu.placeholder.desc.enter_email')}
            keyboardType="email-address"
            returnKeyType="done"
            blurOnSubmit
            value={email}
            onChange={(text) => setEmail(text.trim())}
            showErrorMessage={errorKey !== ''}
            errorMessage={tServer(errorKey)}
          />
        </Field>
        <SendButton
          testID="forget-submit"
          role="button"
          disabled={isProcessing}
          onPress={send}
          style={({ pressed }) => ({ backgroundColor: pressed ? '#1B91C1' : '#1EA1D6' })}
        >
          <SendButtonText>{t(isSent ? 'menu.button.already_send' : 'menu.button.send')}</SendButtonText>
        </SendButton>
      </Content>
    </FormScrollView>
  );
}
