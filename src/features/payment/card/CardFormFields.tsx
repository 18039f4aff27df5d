import { Keyboard } from 'react-native';

import { PAYMENT_METHOD_BRAINTREE } from '@/core/config';
import { dateLibrary, LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { getCallingCode } from '@/core/utils';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { FormErrorProvider } from '@/ui/form/FormErrorContext';
import { InputField } from '@/ui/form/InputField';
import { PhoneNumberInput } from '@/ui/form/PhoneNumberInput';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import {
  DatePickerRow,
  FlexItem,
  InputFieldWrap,
  InputTitleText,
  InputTitleWrap,
  PaymentTypeItemWrap,
  StyledCreditCardIcon,
} from '../payment.styles';
import { type CardCheckName, rules } from './cardRules';
import { TaiwanTravelCardNotice } from './TaiwanTravelCardNotice';
import type { CardForm } from './useCardForm';

const YEARS = 15;

const genCardMonthOption = () => Array.from({ length: 12 }, (_, index) => String(index + 1));
const genCardYearOption = () =>
  Array.from({ length: YEARS }, (_, index) => dateLibrary().add(index, 'year').format('YY'));

const groupByFour = (digits: string) => digits.match(/.{1,4}/g)?.join(' ') ?? '';

type CardFormFieldsProps = {
  form: CardForm;
  /** Empty until it is known who processes the card. */
  channel: string;
  /** The keyboard's key after number and code leads on instead of closing it. */
  hasNextKeys?: boolean;
};

/** The fields of the card that is paid with. */
export function CardFormFields({ form, channel, hasNextKeys = false }: CardFormFieldsProps) {
  const { t, locale } = useLocale();
  const { fields, warnings, change, check } = form;
  const limits = rules[channel];
  const nextKey = hasNextKeys ? 'next' : undefined;

  function explain(name: CardCheckName) {
    const warning = warnings[name];
    return { showErrorMessage: Boolean(warning), errorMessage: warning ? t(warning) : '' };
  }

  function describePicker(name: 'cardMonth' | 'cardYear') {
    return {
      value: fields[name],
      showErrorMessage: Boolean(warnings[name] || warnings.cardYearMonth),
      showErrorIcon: Boolean(warnings[name]),
      errorMessage: warnings[name] || '',
      // The expiry as a whole is judged anew when the guest pays.
      onChange: (value: string) => change({ [name]: value }),
      onBlur: () => check(name),
      testID: name,
      fieldName: name,
    };
  }

  return (
    <FormErrorProvider registerFieldRef={form.registerFieldRef}>
      <PaymentTypeItemWrap testID="card-form">
        {locale === LOCALE_ZH_TW && channel !== PAYMENT_METHOD_BRAINTREE && <TaiwanTravelCardNotice />}
        <InputFieldWrap>
          <InputField
            testID="cardNumber"
            fieldName="cardNumber"
            labelTitle={t('payment.subtitle.credit_card_number')}
            placeholder={t('payment.form_wording.please_enter_credit_card')}
            value={groupByFour(fields.cardNumber)}
            keyboardType="numeric"
            autoComplete="cc-number"
            maxLength={19}
            returnKeyType={nextKey}
            onChange={(text) => change({ cardNumber: text.replace(/[\s-]/g, '') })}
            onBlur={() => check('cardNumber')}
            icon={<StyledCreditCardIcon name="credit-card-front" />}
            {...explain('cardNumber')}
          />
        </InputFieldWrap>
        <InputFieldWrap>
          <InputTitleWrap>
            <InputTitleText>{t('payment.subtitle.expire_date')}</InputTitleText>
          </InputTitleWrap>
          <DatePickerRow>
            <FlexItem>
              <SelectorPicker
                placeholder="payment.form_wording.month"
                options={genCardMonthOption()}
                {...describePicker('cardMonth')}
              />
            </FlexItem>
            <FlexItem>
              <SelectorPicker
                placeholder="payment.form_wording.year"
                options={genCardYearOption()}
                {...describePicker('cardYear')}
              />
            </FlexItem>
          </DatePickerRow>
          <ErrorMessage isShow={warnings.cardYearMonth}>{explain('cardYearMonth').errorMessage}</ErrorMessage>
        </InputFieldWrap>
        <InputFieldWrap>
          <InputField
            testID="cardCcv"
            fieldName="cardCcv"
            labelTitle={t('payment.subtitle.validation_code')}
            placeholder={t('payment.form_wording.please_enter_validation_code')}
            value={fields.cardCcv}
            keyboardType="numeric"
            autoComplete="cc-csc"
            maxLength={3}
            returnKeyType={nextKey}
            onChange={(cardCcv) => change({ cardCcv })}
            onBlur={() => check('cardCcv')}
            onSubmitEditing={Keyboard.dismiss}
            icon={<StyledCreditCardIcon name="credit-card" />}
            {...explain('cardCcv')}
          />
        </InputFieldWrap>
        <InputFieldWrap>
          <InputField
            testID="cardHolderNameEn"
            fieldName="cardHolderNameEn"
            labelTitle={t('payment.subtitle.card_holder_name')}
            placeholder={t('payment.form_wording.please_enter_card_holder_name')}
            value={fields.cardHolderNameEn}
            maxLength={limits?.cardHolderNameEnMaxLength}
            autoComplete="cc-name"
            autoCapitalize="none"
            returnKeyType="next"
            onChange={(cardHolderNameEn) => change({ cardHolderNameEn })}
            onBlur={() => check('cardHolderNameEn')}
            icon={<StyledCreditCardIcon name="credit-card-front" />}
            {...explain('cardHolderNameEn')}
          />
        </InputFieldWrap>
        <InputFieldWrap>
          <PhoneNumberInput
            testID="cardHolderPhoneNumber"
            fieldName="cardHolderPhoneNumber"
            labelTitle={t('payment.subtitle.mobile')}
            phoneNumber={fields.cardHolderPhoneNumber.number}
            callingCode={fields.cardHolderPhoneNumber.callingCode}
            onPhoneNumberChange={(number) =>
              change({ cardHolderPhoneNumber: { ...fields.cardHolderPhoneNumber, number } })
            }
            onPhoneCountryIdChange={(countryId) =>
              change({
                cardHolderPhoneNumber: { ...fields.cardHolderPhoneNumber, callingCode: getCallingCode(countryId) },
              })
            }
            onEndEditing={() => check('cardHolderPhoneNumber')}
            {...explain('cardHolderPhoneNumber')}
          />
        </InputFieldWrap>
        <InputFieldWrap>
          <InputField
            testID="cardHolderEmail"
            fieldName="cardHolderEmail"
            labelTitle={t('payment.subtitle.email')}
            placeholder={t('check.form_wording.please_enter_email')}
            value={fields.cardHolderEmail}
            maxLength={limits?.cardHolderEmailMaxLength}
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
            returnKeyType="done"
            blurOnSubmit
            onChange={(cardHolderEmail) => change({ cardHolderEmail })}
            onBlur={() => check('cardHolderEmail')}
            {...explain('cardHolderEmail')}
          />
        </InputFieldWrap>
      </PaymentTypeItemWrap>
    </FormErrorProvider>
  );
}
