/*
 * Offers the standard and business classes as radio buttons and keeps the choice in the form
 * around it. useController gets no control here, so the component must be rendered inside a
 * react-hook-form provider. The path doubles as the prefix of the test ids, so renaming the field
 * renames those too.
 */
import { useController } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { TRAIN_CLASS } from '@/data/rules/rail';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';

/** `name` is the path of the class in the form around it. */
export function TrainClassRadioGroup({ name }: { name: string }) {
  const { t } = useLocale();
  const { field } = useController({ name });
  return (
    <RadioButtonGroup
      testIDPrefix={name}
      selectedValue={field.value}
      radioButtons={[
        { title: t('class.type_standard.class'), value: TRAIN_CLASS.standard },
        { title: t('class.type_business.class'), value: TRAIN_CLASS.business },
      ]}
      onChange={field.onChange}
    />
  );
}
