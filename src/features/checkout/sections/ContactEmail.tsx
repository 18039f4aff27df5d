import { View } from 'react-native';
import { useStore } from 'zustand';

import { useLocale } from '@/core/locale';
import { EmailIsValid } from '@/features/travellers/blocks/ContactSection';
import { isFreeEmail } from '@/features/travellers/blocks/isFreeEmail';
import { useCheckForm, useCheckValues } from '../form/CheckFormContext';
import { CheckTextField } from './CheckTextField';

const NAME = 'contactInformation.email';

/** Says of a finished address whether mail will arrive there. */
export function ContactEmail() {
  const { t } = useLocale();
  const email = useCheckValues(({ contactInformation }) => contactInformation?.email ?? '');
  const isRight = useStore(
    useCheckForm().store,
    ({ errors, touched, isAllTouched }) => (touched[NAME] ?? isAllTouched) && !errors[NAME],
  );
  const isFree = isFreeEmail(email);
  return (
    <View>
      <CheckTextField
        name={NAME}
        labelTitle={t('check.subtitle.email')}
        placeholder={t('check.form_wording.please_enter_email')}
        keyboardType="email-address"
        showWarningMessage={isRight && isFree}
        warningMessage={t('alert.wording.email_notice')}
      />
      {!!isRight && !isFree && <EmailIsValid />}
    </View>
  );
}
