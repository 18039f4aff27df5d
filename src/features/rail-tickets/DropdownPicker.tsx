import { useController } from 'react-hook-form';

import { dateLibrary, useLocale } from '@/core/locale';
import { SelectorPicker, type SelectorPickerProps } from '@/ui/form/SelectorPicker';

type BoxProps<Props> = Props extends unknown
  ? Omit<Props, 'value' | 'onChange' | 'placeholder' | 'showErrorMessage' | 'errorMessage'>
  : never;

type DropdownPickerProps = BoxProps<SelectorPickerProps> & {
  /** The path of its value in the form around it. */
  name: string;
  /** Hears of a new choice before the form does. */
  onValueChange?: (value: string) => void;
};

/** A select box of the form around it. */
export function DropdownPicker({ name, onValueChange, ...box }: DropdownPickerProps) {
  const { t, tServer } = useLocale();
  const { field, fieldState } = useController({ name });

  function choose(picked: string | Date) {
    if (typeof picked === 'string') onValueChange?.(picked);
    field.onChange(typeof picked === 'string' ? picked : dateLibrary(picked).format('YYYY-MM-DD'));
  }

  const props = {
    ...box,
    placeholder: t('check.wording.please_choose'),
    value: field.value,
    showErrorMessage: fieldState.error !== undefined,
    errorMessage: tServer(fieldState.error?.message),
    onChange: choose,
  } as SelectorPickerProps;
  return <SelectorPicker {...props} />;
}
