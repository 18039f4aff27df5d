import { getCallingCode } from '@/core/utils';
import type { CheckFormValues } from '../form/checkFormValues';
import type { CheckFieldName, CheckForm } from '../form/createCheckForm';

const NO_CONTACT = {
  contactLastName: '',
  contactFirstName: '',
  contactPhoneNumber: '',
  contactCountry: 1,
  contactCallingCode: '+886',
  contactEmail: '',
} satisfies Partial<CheckFormValues>;

/** Where the calling code of a chosen country goes. */
const CALLING_CODE_FIELDS: Partial<Record<string, CheckFieldName>> = {
  country: 'callingCode',
  contactCountry: 'contactCallingCode',
  'residents.0.phoneNumber.countryId': 'residents.0.phoneNumber.countryCode',
};

const PHONE_FIELDS = ['phoneNumber', 'contactPhoneNumber', 'residents.0.phoneNumber.number'];

/** Trimmed while they are typed, they would lose the blank of "Mary Ann". */
const isName = (fieldName: string) => /firstName|lastName/i.test(fieldName);

/** The login sends a password as it is typed, blanks and all. */
const NEVER_TRIMMED = ['password', 'parentOrderId'];

/** Writes a field of the first step as it is kept, with those that depend on it. */
export function changePersonalInfo(form: CheckForm, value: unknown, fieldName: string): void {
  // The fields are named by the sections, each of which knows the type of its own.
  const setValue = form.setFieldValue as (name: string, value: unknown, shouldValidate?: boolean) => void;

  function empty(values: Partial<CheckFormValues>) {
    for (const [name, start] of Object.entries(values)) {
      setValue(name, start, false);
      form.setFieldTouched(name as CheckFieldName, false, false);
    }
  }

  const callingCodeField = CALLING_CODE_FIELDS[fieldName];
  if (callingCodeField) {
    setValue(callingCodeField, getCallingCode(String(value)), false);
    setValue(fieldName, fieldName === 'country' ? Number.parseInt(String(value), 10) : value);
    return;
  }
  if (fieldName === 'withContactInfo') empty(NO_CONTACT);
  if (fieldName === 'instantMessageType' && value !== form.getValues().instantMessageType) {
    empty({ instantMessageId: '' });
  }

  if (PHONE_FIELDS.includes(fieldName)) setValue(fieldName, String(value).replace(/[^\d\-#*+,;]/g, ''));
  else if (typeof value !== 'string' || NEVER_TRIMMED.includes(fieldName) || isName(fieldName)) {
    setValue(fieldName, value);
  } else setValue(fieldName, value.trim());
}

/** Takes the blanks off both ends of the names, once they are typed. */
export function trimTypedTexts(form: CheckForm): void {
  const trim = (value: unknown, name = ''): unknown => {
    if (typeof value === 'string') return isName(name) ? value.trim() : value;
    if (Array.isArray(value)) return value.map((entry) => trim(entry));
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, trim(entry, key)]));
  };
  for (const [name, value] of Object.entries(form.getValues())) {
    const trimmed = trim(value, name);
    if (JSON.stringify(trimmed) !== JSON.stringify(value)) {
      form.setFieldValue(name as CheckFieldName, trimmed as never, false);
    }
  }
}
