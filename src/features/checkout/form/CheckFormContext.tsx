import { createContext, type ReactNode, use } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import type { CheckFormValues } from './checkFormValues';
import {
  type CheckFieldName,
  type CheckFieldValue,
  type CheckForm,
  getShownError,
  getValueByStringPath,
} from './createCheckForm';

/*
 * How a section of a step takes part in the form:
 *
 *   function PasswordSection() {
 *     const form = useCheckForm();
 *     const { value, error } = useCheckField('password');
 *     return (
 *       <InputField
 *         fieldName="password"
 *         value={value}
 *         showErrorMessage={!!error}
 *         errorMessage={error}
 *         onChange={(text) => form.setFieldValue('password', text.trim())}
 *         onBlur={() => form.setFieldTouched('password')}
 *       />
 *     );
 *   }
 *
 * - `fieldName` registers the box, so that the step can scroll to it. `NumberPicker` takes none: a view
 *   beside it is registered with `useFieldRef`.
 * - `error` is there only when it is to be shown. The rules themselves stand in `validation` and `travellerRules`.
 * - A field draws again only when its own value or error changes. Read what other fields hold with `useCheckValues`,
 *   and in a press handler with `form.getValues()`.
 * - The rows of a list have paths such as `guests.${index}.firstName`.
 */

const CheckFormContext = createContext<CheckForm | null>(null);

export function CheckFormProvider({ form, children }: { form: CheckForm; children: ReactNode }) {
  return <CheckFormContext value={form}>{children}</CheckFormContext>;
}

export function useCheckForm(): CheckForm {
  const form = use(CheckFormContext);
  if (!form) throw new Error('This section is drawn outside a checkout.');
  return form;
}

/** Some of the form's values: `useCheckValues(({ withUbn }) => withUbn)`. Picked records and lists are compared by entry. */
export function useCheckValues<Picked>(pick: (values: CheckFormValues) => Picked): Picked {
  return useStore(
    useCheckForm().store,
    useShallow(({ values }) => pick(values)),
  );
}

export function useCheckField<Name extends CheckFieldName>(name: Name) {
  const { store } = useCheckForm();
  const value = useStore(store, ({ values }) => getValueByStringPath(values, name)) as CheckFieldValue<Name>;
  const error = useStore(store, (state) => getShownError(state, name));
  return { value, error };
}
