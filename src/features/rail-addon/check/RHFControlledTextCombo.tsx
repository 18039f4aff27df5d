import { useController } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { InputField, type InputFieldProps } from '@/ui/form/InputField';

type RHFControlledTextComboProps = Pick<
  InputFieldProps,
  'placeholder' | 'keyboardType' | 'autoCapitalize' | 'returnKeyType' | 'popoverId'
> & {
  /** The path of its text in the form around it. */
  name: string;
  label?: string;
  disabled?: boolean;
  /** Hears of it after the form. */
  onBlur?: () => void;
};

/** A text box of the form around it. */
export function RHFControlledTextCombo({
  name,
  label,
  disabled = false,
  returnKeyType = 'next',
  onBlur,
  ...box
}: RHFControlledTextComboProps) {
  const { tServer } = useLocale();
  const { field, fieldState } = useController({ name });
  const error = tServer(fieldState.error?.message);
  return (
    <InputField
      {...box}
      testID={name}
      fieldName={name}
      refInput={field.ref}
      labelTitle={label}
      returnKeyType={returnKeyType}
      editable={!disabled}
      value={field.value}
      showErrorMessage={error !== ''}
      errorMessage={error}
      onChange={field.onChange}
      onBlur={() => {
        field.onBlur();
        onBlur?.();
      }}
    />
  );
}
