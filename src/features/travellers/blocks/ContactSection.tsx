import { type RefObject, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import { useLocale } from '@/core/locale';
import { isEmailValid } from '@/core/utils';
import { Wrapper } from '@/ui/form/checkPage.styles';
import { InputField } from '@/ui/form/InputField';
import { PhoneNumberInput } from '@/ui/form/PhoneNumberInput';
import { Note, ValidIcon, ValidRow, ValidText } from './ContactSection.styles';
import { isFreeEmail } from './isFreeEmail';

/** What the caller's form calls the fields. */
export type ContactColumns = {
  firstName: string;
  lastName: string;
  country: string;
  callingCode: string;
  phoneNumber: string;
  email: string;
  emailConfirm?: string;
};

export type ContactSectionProps = {
  columns: ContactColumns;
  values: Record<string, unknown>;
  touched: Record<string, unknown>;
  errors: Record<string, unknown>;
  /** A chosen country arrives as its id; the calling code that goes with it is the caller's to set. */
  onChange: (value: string, fieldName: string) => void;
  onBlur: (fieldName: string) => void;
  onFocus?: (fieldName: string) => void;
  /** First name first, in Latin letters as in the passport. */
  reverseNameOrder: boolean;
  emailEditable?: boolean;
  emailConfirmShow?: boolean;
  emailPlaceholder?: string;
  isFirst?: boolean;
  /** The field that follows the block. */
  nextRef?: RefObject<TextInputInstance | null> | null;
  showEmailSecondWording?: boolean;
};

/** Name, mobile phone and e-mail of one person. */
export function ContactSection({
  columns,
  values,
  touched,
  errors,
  onChange,
  onBlur,
  onFocus,
  reverseNameOrder,
  emailEditable = false,
  emailConfirmShow = false,
  emailPlaceholder,
  isFirst = false,
  nextRef = null,
  showEmailSecondWording = false,
}: ContactSectionProps) {
  const { t } = useLocale();
  const lowerNameBox = useRef<TextInputInstance>(null);
  const phoneBox = useRef<TextInputInstance>(null);
  const emailBox = useRef<TextInputInstance>(null);
  const confirmBox = useRef<TextInputInstance>(null);

  const getText = (name: string) => String(values[name] ?? '');
  const getError = (name: string) => (touched[name] && errors[name] ? String(errors[name]) : '');
  const isShownValid = (name: string) => isEmailValid(getText(name)) && !errors[name] && !isFreeEmail(getText(name));
  const isWarned = (name: string) => !errors[name] && isFreeEmail(getText(name));

  const bind = (name: string) => ({
    testID: `contact-${name}`,
    fieldName: name,
    value: getText(name),
    onChange: (text: string) => onChange(text, name),
    onBlur: () => onBlur(name),
    onFocus: () => onFocus?.(name),
    showErrorMessage: getError(name) !== '',
    errorMessage: getError(name),
  });

  const firstNameTexts = reverseNameOrder
    ? { labelTitle: t('check.subtitle.first_name_in_english'), placeholder: t('check.subtitle.same_as_passport') }
    : { labelTitle: t('check.subtitle.first_name'), placeholder: t('check.form_wording.input_first_name') };
  const lastNameTexts = reverseNameOrder
    ? { labelTitle: t('check.subtitle.last_name_in_english'), placeholder: t('check.subtitle.same_as_passport') }
    : { labelTitle: t('check.subtitle.last_name'), placeholder: t('check.form_wording.input_last_name') };
  const firstName = { ...bind(columns.firstName), ...firstNameTexts };
  const lastName = { ...bind(columns.lastName), ...lastNameTexts };

  const { emailConfirm } = columns;
  const hasConfirm = emailConfirmShow && emailConfirm !== undefined;

  function leavePhone() {
    if (emailEditable) emailBox.current?.focus();
    else if (nextRef?.current) nextRef.current.focus();
    else phoneBox.current?.blur();
  }

  return (
    <>
      <Wrapper $isFirst={isFirst}>
        <InputField
          {...(reverseNameOrder ? firstName : lastName)}
          returnKeyType="next"
          onSubmitEditing={() => lowerNameBox.current?.focus()}
        />
      </Wrapper>
      <Wrapper>
        <InputField
          {...(reverseNameOrder ? lastName : firstName)}
          refInput={lowerNameBox}
          returnKeyType="next"
          onSubmitEditing={() => phoneBox.current?.focus()}
        />
      </Wrapper>

      <Wrapper>
        <PhoneNumberInput
          testID={`contact-${columns.phoneNumber}`}
          fieldName={columns.phoneNumber}
          ref={phoneBox}
          labelTitle={t('check.subtitle.cell_phone_number')}
          phoneNumber={getText(columns.phoneNumber)}
          callingCode={getText(columns.callingCode)}
          onPhoneNumberChange={(text) => onChange(text, columns.phoneNumber)}
          onPhoneCountryIdChange={(countryId) => onChange(countryId, columns.country)}
          showErrorMessage={getError(columns.phoneNumber) !== ''}
          errorMessage={getError(columns.phoneNumber)}
          onBlur={() => onBlur(columns.phoneNumber)}
          onFocus={() => onFocus?.(columns.phoneNumber)}
          onSubmitEditing={leavePhone}
        />
      </Wrapper>

      <Wrapper>
        <InputField
          {...bind(columns.email)}
          labelTitle={t('check.subtitle.email')}
          placeholder={emailPlaceholder ?? t('check.form_wording.please_enter_email')}
          keyboardType="email-address"
          editable={emailEditable}
          showErrorMessage={emailEditable && getError(columns.email) !== ''}
          showWarningMessage={emailEditable && isWarned(columns.email)}
          warningMessage={t('alert.wording.email_notice')}
          refInput={emailBox}
          returnKeyType={hasConfirm ? 'next' : 'done'}
          blurOnSubmit={!nextRef}
          onSubmitEditing={() => (hasConfirm ? confirmBox : nextRef)?.current?.focus()}
        />
        {!!emailEditable && isShownValid(columns.email) && <EmailIsValid />}
        {!!showEmailSecondWording && <Note>{t('check.form_wording.email_second_wording')}</Note>}
      </Wrapper>

      {!!hasConfirm && (
        <Wrapper>
          <InputField
            {...bind(emailConfirm)}
            labelTitle={t('check.subtitle.confirm_email')}
            placeholder={t('check.form_wording.please_enter_email_again')}
            keyboardType="email-address"
            // Typing it again is the point.
            contextMenuHidden
            showWarningMessage={isWarned(emailConfirm)}
            warningMessage={t('alert.wording.email_notice')}
            refInput={confirmBox}
            returnKeyType="next"
            onSubmitEditing={() => nextRef?.current?.focus()}
          />
          {isShownValid(emailConfirm) && <EmailIsValid />}
        </Wrapper>
      )}
    </>
  );
}

export function EmailIsValid() {
  const { t } = useLocale();
  return (
    <ValidRow>
      <ValidIcon />
      <ValidText>{t('check.form_wording.email_is_valid')}</ValidText>
    </ValidRow>
  );
}
