import type { FieldPath, FieldPathValue } from 'react-hook-form';
import { createStore } from 'zustand';

import type { CheckFormValues } from './checkFormValues';

/** A dotted path such as "email" or "guests.0.firstName". */
export type CheckFieldName = FieldPath<CheckFormValues>;
export type CheckFieldValue<Name extends CheckFieldName> = FieldPathValue<CheckFormValues, Name>;

/** Translated messages by the dotted path of their field. */
export type CheckFormErrors = Record<string, string>;

export type ValidateCheckForm = (values: CheckFormValues) => CheckFormErrors;

interface CheckFormState {
  values: CheckFormValues;
  errors: CheckFormErrors;
  /** What the server found wrong. It stands until the guest changes something or tries again. */
  refusals: CheckFormErrors;
  /** By dotted path. A failed submit touches all fields at once; what is named here goes its own way. */
  touched: Record<string, boolean>;
  isAllTouched: boolean;
}

/** One person's details: a member's number must not end up behind the calling code that a visitor chose. */
const PURCHASER: (keyof CheckFormValues)[] = [
  'lastName',
  'firstName',
  'country',
  'callingCode',
  'phoneNumber',
  'email',
];

export type CheckForm = ReturnType<typeof createCheckForm>;

/**
 * The one form of a checkout, which lives as long as its screen and spans both steps. All its rules are judged together
 * after each change, as many look at several fields: a corrected e-mail address also settles its confirmation.
 */
export function createCheckForm(initialValues: CheckFormValues) {
  const store = createStore<CheckFormState>(() => ({
    values: initialValues,
    errors: {},
    refusals: {},
    touched: {},
    isAllTouched: false,
  }));
  let startValues = initialValues;
  let validate: ValidateCheckForm = () => ({});
  let submit: (values: CheckFormValues) => unknown = () => {};

  function validateForm(): CheckFormErrors {
    const errors = validate(store.getState().values);
    store.setState({ errors });
    return errors;
  }

  return {
    store,
    getValues: () => store.getState().values,

    /** Several dependent fields are set without validation but for the last. */
    setFieldValue<Name extends CheckFieldName>(name: Name, value: CheckFieldValue<Name>, shouldValidate = true) {
      store.setState(({ values }) => ({ values: setIn(values, name.split('.'), value), refusals: {} }));
      if (shouldValidate) validateForm();
    },

    /** A field shows its error only once it is touched: when the guest leaves it, or after a failed submit. */
    setFieldTouched(name: CheckFieldName, isTouched = true, shouldValidate = true) {
      store.setState(({ touched }) => ({ touched: { ...touched, [name]: isTouched } }));
      if (shouldValidate) validateForm();
    },

    touchAll: () => store.setState({ touched: {}, isAllTouched: true }),
    clearTouched: () => store.setState({ touched: {}, isAllTouched: false }),

    refuseField: (name: CheckFieldName, message: string) => store.setState({ refusals: { [name]: message } }),

    validateForm,

    /** Hands the values on, unless one of them is wrong. */
    async handleSubmit() {
      if (Object.keys(validateForm()).length > 0) return;
      store.setState({ refusals: {} });
      await submit(store.getState().values);
    },

    // For the host alone.

    setRules(newValidate: ValidateCheckForm) {
      validate = newValidate;
      validateForm();
    },

    setSubmit(newSubmit: typeof submit) {
      submit = newSubmit;
    },

    /** Takes over the blocks whose start has changed, by a login or by what the supplier asks. The rest stays as typed. */
    restart(newValues: CheckFormValues) {
      const names = Object.keys({ ...startValues, ...newValues }) as (keyof CheckFormValues)[];
      const changed = names.filter((name) => JSON.stringify(newValues[name]) !== JSON.stringify(startValues[name]));
      startValues = newValues;
      if (changed.length === 0) return;
      if (changed.some((name) => PURCHASER.includes(name))) changed.push(...PURCHASER);
      const newBlocks = Object.fromEntries(changed.map((name) => [name, newValues[name]]));
      store.setState(({ values }) => ({ values: { ...values, ...newBlocks } }));
      validateForm();
    },
  };
}

export function getValueByStringPath(record: unknown, path: string): unknown {
  let branch = record;
  for (const key of path.split('.')) branch = (branch as Record<string, unknown> | null | undefined)?.[key];
  return branch;
}

function setIn<Branch>(branch: Branch, [key, ...rest]: string[], value: unknown): Branch {
  if (key === undefined) return value as Branch;
  const copy = (Array.isArray(branch) ? [...branch] : { ...branch }) as Record<string, unknown>;
  copy[key] = setIn(copy[key], rest, value);
  return copy as Branch;
}

/** The message that a field shows. */
export function getShownError(state: CheckFormState, name: string): string | undefined {
  const { errors, refusals, touched, isAllTouched } = state;
  return refusals[name] ?? ((touched[name] ?? isAllTouched) ? errors[name] : undefined);
}
