import { createContext, type ReactNode, use } from 'react';
import type { HostInstance } from 'react-native';

export type RegisterFieldRef = (fieldName: string, view: HostInstance) => void;

type FormErrors = {
  registerFieldRef: RegisterFieldRef;
  /** Scrolls to the first of them, for a button in the midst of a form. */
  showErrors?: (errors: object) => void;
};

/** Lets a form's fields hand over their views, so that the form can scroll to the first one in error. */
export const FormErrorContext = createContext<FormErrors>({ registerFieldRef: () => {} });

export const useFormErrorContext = () => use(FormErrorContext);

export function FormErrorProvider({ children, registerFieldRef, showErrors }: FormErrors & { children: ReactNode }) {
  return <FormErrorContext value={{ registerFieldRef, showErrors }}>{children}</FormErrorContext>;
}

/**
 * For the view of a field that a screen reader can go to: `ref={useFieldRef(fieldName)}`. `fieldName` is the dotted path of
 * its value.
 */
export function useFieldRef(fieldName: string | undefined) {
  const { registerFieldRef } = useFormErrorContext();
  return (view: HostInstance | null) => {
    if (view && fieldName) registerFieldRef(fieldName, view);
  };
}
