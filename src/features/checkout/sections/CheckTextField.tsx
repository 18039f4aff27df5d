import { InputField, type InputFieldProps } from '@/ui/form/InputField';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import type { CheckFieldName } from '../form/createCheckForm';

type CheckTextFieldProps = Omit<
  InputFieldProps,
  'value' | 'onChange' | 'onBlur' | 'showErrorMessage' | 'errorMessage' | 'fieldName' | 'testID'
> & {
  /** Of a text. */
  name: CheckFieldName;
};

/** A text of the checkout's form, kept as it is typed. */
export function CheckTextField({ name, ...box }: CheckTextFieldProps) {
  const form = useCheckForm();
  const { value, error } = useCheckField(name);
  return (
    <InputField
      {...box}
      testID={`check-${name}`}
      fieldName={name}
      value={String(value ?? '')}
      showErrorMessage={!!error}
      errorMessage={error}
      onChange={(text) => form.setFieldValue(name, text)}
      onBlur={() => form.setFieldTouched(name)}
    />
  );
}
