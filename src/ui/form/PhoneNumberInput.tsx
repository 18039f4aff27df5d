import { type CountryCode, getExampleNumber } from 'libphonenumber-js/mobile';
import mobileExamples from 'libphonenumber-js/mobile/examples';
import { type Ref, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';

import { useLocale } from '@/core/locale';
import { COUNTRY_LIST, toCountryCode } from '@/core/utils';
import { keyboard } from '@/platform/keyboard';
import { ErrorIcon, Outline } from './fieldParts.styles';
import { InputField } from './InputField';
import { OVPicker } from './OVPicker';
import {
  InputFieldsMessage,
  InputFieldsMessageText,
  Label,
  LabelText,
  MessageWrap,
  MobileNumberInputWrap,
  PhoneNumberWrap,
  SelectorIcon,
  SelectorText,
  SelectorTouchableWrap,
  ValidIcon,
} from './PhoneNumberInput.styles';
import { phoneValidateByCallingCode, phoneValidateByCountryCode } from './phoneValidators';
import { RemoteFlag } from './RemoteFlag';
import { useSpokenTitle } from './useSpokenTitle';

type PhoneNumberInputProps = {
  phoneNumber?: string;
  /** Only a change from outside counts, such as another member's number: a picked country is shown by itself. */
  callingCode?: string;
  onPhoneNumberChange: (phoneNumber: string) => void;
  onPhoneCountryIdChange: (countryId: string) => void;
  showErrorMessage: boolean;
  errorMessage?: string;
  labelTitle?: string;
  fieldName?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  onEndEditing?: () => void;
  onSubmitEditing?: () => void;
  /** The number's text box. */
  ref?: Ref<TextInputInstance>;
  testID?: string;
};

const DEFAULT_CALLING_CODE = '+886';

const FREQUENT_COUNTRIES = ['Taiwan', 'Hong Kong', 'Malaysia', 'Singapore', 'Macau', 'Japan', 'Korea'];

const isFrequent = ({ nameEn }: { nameEn: string }) => FREQUENT_COUNTRIES.includes(nameEn);

const pickerEntries = [
  ...COUNTRY_LIST.filter(isFrequent),
  ...COUNTRY_LIST.filter((country) => !isFrequent(country)).sort((a, b) => (a.nameEn < b.nameEn ? -1 : 1)),
];
const pickerOptions = pickerEntries.map(({ code }) => code);
const pickerLabels = pickerEntries.map(({ nameEn, countryCode }) => `${nameEn} (${countryCode})`);

function getPlaceholder(countryCode: string) {
  const example = getExampleNumber(countryCode.toUpperCase() as CountryCode, mobileExamples);
  return example?.formatNational().replace(/^0+/, '') ?? '';
}

export function PhoneNumberInput({
  phoneNumber = '',
  callingCode,
  onPhoneNumberChange,
  onPhoneCountryIdChange,
  showErrorMessage,
  errorMessage = '',
  labelTitle,
  fieldName,
  onFocus,
  onBlur,
  onEndEditing,
  onSubmitEditing,
  ref,
  testID,
}: PhoneNumberInputProps) {
  const { t } = useLocale();
  const [shownCallingCode, setShownCallingCode] = useState(callingCode || DEFAULT_CALLING_CODE);
  const [countryCode, setCountryCode] = useState(() => toCountryCode(callingCode || DEFAULT_CALLING_CODE));
  const [isValid, setIsValid] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const title = labelTitle || t('check.subtitle.cell_phone_number');
  const { titleId, errorId, spoken } = useSpokenTitle(title, showErrorMessage && errorMessage);

  const [givenCallingCode, setGivenCallingCode] = useState(callingCode);
  if (callingCode !== givenCallingCode) {
    setGivenCallingCode(callingCode);
    // Countries share calling codes, so the picked one stays where the code is its own.
    if (callingCode && callingCode !== shownCallingCode) {
      setShownCallingCode(callingCode);
      setCountryCode(toCountryCode(callingCode));
      setIsValid(false);
    }
  }

  function openPicker() {
    keyboard.dismiss();
    setIsPickerOpen(true);
  }

  const closePicker = () => setIsPickerOpen(false);

  function pickCountry(code: string) {
    setIsValid(phoneValidateByCountryCode(code, phoneNumber));
    const country = COUNTRY_LIST.find((candidate) => candidate.code === code);
    if (country) {
      onPhoneCountryIdChange(country.countryId);
      setShownCallingCode(country.countryCode);
    }
    setCountryCode(code);
    closePicker();
  }

  return (
    <View>
      <Label>
        <LabelText nativeID={titleId}>{title}</LabelText>
      </Label>
      <Outline $isFocused={isFocused || isPickerOpen}>
        <PhoneNumberWrap $isFocused={isFocused || isPickerOpen} $isError={showErrorMessage}>
          <SelectorTouchableWrap
            testID={testID && `${testID}-country`}
            role="combobox"
            aria-label={`${t('check.title.country_code')}, ${shownCallingCode}`}
            onPress={openPicker}
          >
            <RemoteFlag countryCode={countryCode} />
            <SelectorText>{shownCallingCode}</SelectorText>
            <SelectorIcon />
          </SelectorTouchableWrap>
          <MobileNumberInputWrap>
            <InputField
              {...spoken}
              testID={testID}
              borderless
              keyboardType="phone-pad"
              maxLength={20}
              placeholder={getPlaceholder(countryCode)}
              value={phoneNumber}
              // iPhones put marks of the writing direction around a number that is copied out of the contacts.
              onChange={(text) => onPhoneNumberChange(text.replace(/[\u202a-\u202e]/g, ''))}
              showErrorMessage={showErrorMessage}
              fieldName={fieldName}
              refInput={ref}
              returnKeyType={onSubmitEditing && 'next'}
              onSubmitEditing={onSubmitEditing}
              onFocus={() => {
                setIsFocused(true);
                onFocus?.();
              }}
              onBlur={() => {
                setIsFocused(false);
                onBlur?.();
              }}
              onEndEditing={() => {
                setIsValid(phoneValidateByCallingCode(shownCallingCode, phoneNumber));
                onEndEditing?.();
              }}
            />
          </MobileNumberInputWrap>
        </PhoneNumberWrap>
      </Outline>
      {isValid && !showErrorMessage && (
        <MessageWrap>
          <InputFieldsMessage>
            <ValidIcon />
            <InputFieldsMessageText>{t('check.form_wording.number_is_valid')}</InputFieldsMessageText>
          </InputFieldsMessage>
        </MessageWrap>
      )}
      {!!showErrorMessage && (
        <MessageWrap>
          <InputFieldsMessage>
            <ErrorIcon />
            <InputFieldsMessageText nativeID={errorId} $isError>
              {errorMessage}
            </InputFieldsMessageText>
          </InputFieldsMessage>
        </MessageWrap>
      )}
      <OVPicker
        options={pickerOptions}
        labels={pickerLabels}
        selectedValue={countryCode.toLowerCase()}
        showPicker={isPickerOpen}
        modalTitle={t('check.title.country_code')}
        cancelText={t('alert.button.cancel')}
        confirmText={t('global.button.confirm')}
        onSubmit={pickCountry}
        onPickerPresented={closePicker}
      />
    </View>
  );
}
