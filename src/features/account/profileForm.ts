import { z } from 'zod';

import type { MessageKey } from '@/core/locale';
import { isEmailValid } from '@/core/utils';
import type { Member } from '@/data/http';
import { phoneValidateByCallingCode } from '@/ui/form/phoneValidators';

const REQUIRED = 'payment.form_wording.required_field' satisfies MessageKey;
const WRONG_NUMBER = 'alert.wording.input_valid_number' satisfies MessageKey;
const WRONG_EMAIL = 'check.form_wording.email_format_error' satisfies MessageKey;

/** Some logins hide the member's address: their accounts keep another one, which the member gives once. */
export function getProfileForm(member: Partial<Member>, isSupportContactEmail: boolean) {
  return {
    firstName: member.firstName ?? '',
    lastName: member.lastName ?? '',
    country: String(member.country || 1),
    callingCode: member.phoneCountryCode || '+886',
    region: member.countryIsoCode || 'tw',
    phoneNumber: member.phoneNumber ?? '',
    email: (isSupportContactEmail ? member.contactEmail : member.email) ?? '',
  };
}

export type ProfileForm = ReturnType<typeof getProfileForm>;

/** Trimmed while they are typed, the names would lose the blank of "Mary Ann". */
export const mayHoldBlanks = (fieldName: string) => fieldName === 'firstName' || fieldName === 'lastName';

export const trimNames = (form: ProfileForm): ProfileForm => ({
  ...form,
  firstName: form.firstName.trim(),
  lastName: form.lastName.trim(),
});

const required = z.string().min(1, REQUIRED);

const profileSchema = z
  .object({ lastName: required, firstName: required, phoneNumber: required, callingCode: z.string() })
  .refine(({ callingCode, phoneNumber }) => !phoneNumber || phoneValidateByCallingCode(callingCode, phoneNumber), {
    path: ['phoneNumber'],
    error: WRONG_NUMBER,
  });

const emailSchema = z.object({ email: required.refine((email) => !email || isEmailValid(email), WRONG_EMAIL) });

/** The message key of each wrong field. An address that can't be changed here can't be wrong here either. */
export function checkProfile(form: ProfileForm, isEmailEditable: boolean): Partial<Record<string, string>> {
  const checks = [profileSchema.safeParse(trimNames(form)), ...(isEmailEditable ? [emailSchema.safeParse(form)] : [])];
  const issues = checks.flatMap(({ error }) => error?.issues ?? []);
  return Object.fromEntries(issues.map(({ path, message }) => [path.join('.'), message]));
}
