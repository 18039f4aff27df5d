import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { InputField, type InputFieldProps } from '@/ui/form/InputField';
import { Field } from './authForm.styles';

type AuthFieldProps<Form extends FieldValues> = Omit<InputFieldProps, 'value' | 'onChange' | 'showErrorMessage'> & {
  control: Control<Form>;
  name: FieldPath<Form>;
  /** Fields whose own check depends on this one. */
  deps?: FieldPath<Form>[];
  isTrimmed?: boolean;
};

/** A field of the login or registration form. It is quiet until the form was sent once. */
export function AuthField<Form extends FieldValues>({
  control,
  name,
  deps,
  isTrimmed = false,
  ...inputProps
}: AuthFieldProps<Form>) {
  const { tServer } = useLocale();
  const { field, fieldState } = useController({ control, name, rules: { deps } });

  return (
    <Field>
      <InputField
        {...inputProps}
        value={field.value}
        onChange={(text) => field.onChange(isTrimmed ? text.trim() : text)}
        showErrorMessage={Boolean(fieldState.error)}
        errorMessage={tServer(fieldState.error?.message)}
      />
    </Field>
  );
}
