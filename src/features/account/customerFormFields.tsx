import type { ReactNode, RefObject } from 'react';
import { useController, useFormContext, useFormState, useWatch } from 'react-hook-form';
import { type ScrollViewInstance, View } from 'react-native';

import { dateLibrary, type MessageKey, useLocale } from '@/core/locale';
import {
  PASSPORT_PLACE_OF_BIRTH_LIST,
  PASSPORT_PLACE_OF_BIRTH_OPTIONS,
} from '@/features/travellers/blocks/customerInfo';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { useFieldRef } from '@/ui/form/FormErrorContext';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { InputField } from '@/ui/form/InputField';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { type CustomerFormValues, formatErrorStatus, isDomesticCode, OTHER_PLACE } from './customerForm';
import { pageStyle } from './screens/CustomerForm.styles';

type FieldName = keyof CustomerFormValues;

/** A field's value in the form, and how to change it. */
export function useCustomerField(name: FieldName) {
  const { trigger } = useFormContext<CustomerFormValues>();
  const { field, fieldState, formState } = useController<CustomerFormValues, FieldName>({ name });
  return {
    value: field.value,
    error: fieldState.error,
    change: (value: string) => {
      field.onChange(value);
      // The rules reach across fields: one half of a name asks for the other.
      if (formState.isSubmitted) trigger();
    },
  };
}

export function FormContainer({ ref, children }: { ref: RefObject<ScrollViewInstance | null>; children: ReactNode }) {
  return (
    <FormScrollView ref={ref} style={pageStyle}>
      {children}
    </FormScrollView>
  );
}

/** What is wrong with the traveller as a whole. */
export function TopErrorMessage() {
  const { tServer } = useLocale();
  const { errors } = useFormState<CustomerFormValues & { all: string }>();
  const errorKey = errors.all?.message;
  return (
    // The form scrolls here before there are words, and until then nothing takes any place.
    <View ref={useFieldRef('all')} accessible={Boolean(errorKey)} style={!errorKey && { position: 'absolute' }}>
      <ErrorMessage isShow={errorKey}>{tServer(errorKey)}</ErrorMessage>
    </View>
  );
}

type TextFieldProps = {
  name: FieldName;
  label?: MessageKey;
  placeholder: MessageKey;
  popoverId?: string;
};

export function TextField({ name, label, placeholder, popoverId }: TextFieldProps) {
  const { t, tServer } = useLocale();
  const { value, error, change } = useCustomerField(name);
  return (
    <InputField
      testID={`traveller-${name}`}
      fieldName={name}
      labelTitle={label && t(label)}
      placeholder={t(placeholder)}
      autoCapitalize={name === 'nationalIdNumber' ? 'characters' : 'none'}
      returnKeyType="next"
      popoverId={popoverId}
      value={value}
      onChange={change}
      showErrorMessage={false}
      {...formatErrorStatus(tServer, error)}
    />
  );
}

type DateFieldProps = { name: FieldName; label: MessageKey; range: { minimumDate: Date; maximumDate: Date } };

export function DateField({ name, label, range }: DateFieldProps) {
  const { value, change } = useCustomerField(name);
  return (
    <SelectorPicker
      testID={`traveller-${name}`}
      isDatePicker
      datePickerProps={range}
      labelTitle={label}
      placeholder="check.block_guest.info_nation.placeholder"
      value={value}
      onChange={(date) => change(dateLibrary(date).format('YYYY/MM/DD'))}
    />
  );
}

const useIsDomestic = () => isDomesticCode(useWatch<CustomerFormValues, 'countryCode'>({ name: 'countryCode' }));

export function NationalIdController() {
  if (!useIsDomestic()) return null;
  return (
    <TextField
      name="nationalIdNumber"
      label="activity_customer_info_page_guest_info_id_title"
      placeholder="activity_customer_info_page_guest_info_id_placeholder"
    />
  );
}

export function PassportPlaceOfBirth() {
  const { t } = useLocale();
  const { value, change } = useCustomerField('passportPlaceOfBirth');
  if (!useIsDomestic()) return null;
  return (
    <SelectorPicker
      testID="traveller-passportPlaceOfBirth"
      labelTitle="activity_customer_info_page_guest_info_passport_place_of_birth_title"
      placeholder="activity_customer_info_page_guest_info_passport_place_of_birth_placeholder"
      options={[...PASSPORT_PLACE_OF_BIRTH_LIST, OTHER_PLACE]}
      labels={[...PASSPORT_PLACE_OF_BIRTH_OPTIONS.labels, t('check.subtitle.other')]}
      value={value}
      onChange={change}
    />
  );
}

export function OtherPlaceOfBirth() {
  const place = useWatch<CustomerFormValues, 'passportPlaceOfBirth'>({ name: 'passportPlaceOfBirth' });
  if (!useIsDomestic() || place !== OTHER_PLACE) return null;
  return (
    <TextField
      name="otherPlaceOfBirth"
      placeholder="activity_customer_info_page_guest_info_passport_place_of_birth_placeholder_2"
    />
  );
}
