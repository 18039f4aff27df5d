/*
 * Reads the values, errors and touched marks of the given columns from the form's store, each
 * keyed by the column's field name.
 */
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import type { ContactColumns } from '@/features/travellers/blocks/ContactSection';
import { useCheckForm } from '../form/CheckFormContext';
import { getValueByStringPath } from '../form/createCheckForm';

/** What `ContactSection` shows of the checkout's form. The columns may be dotted paths. */
export function useContactFields(columns: ContactColumns) {
  const { store } = useCheckForm();
  const names = Object.values(columns);
  // Builds a new object on each call, so the selectors need `useShallow` to compare entries;
  // otherwise equal contents would look like a change. Values are looked up along the path, errors
  // and touched marks by the whole name.
  const pick = (read: (name: string) => unknown) => Object.fromEntries(names.map((name) => [name, read(name)]));
  return {
    columns,
    values: useStore(
      store,
      useShallow(({ values }) => pick((name) => getValueByStringPath(values, name))),
    ),
    errors: useStore(
      store,
      useShallow(({ errors }) => pick((name) => errors[name])),
    ),
    touched: useStore(
      store,
      useShallow(({ touched, isAllTouched }) => pick((name) => touched[name] ?? isAllTouched)),
    ),
  };
}
