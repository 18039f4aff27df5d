import { z } from 'zod';

import type { MessageKey } from '@/core/locale';
import { COUNTRY_TW, isValidTWID } from '@/core/utils';
import type { CustomerInfoRecord } from '@/data/http';
import { PASSPORT_PLACE_OF_BIRTH_LIST } from '@/features/travellers/blocks/customerInfo';

const BLANK = 'activity_customer_info_page_err_msg_blank' satisfies MessageKey;
const WRONG_TYPE = 'activity_customer_info_page_err_msg_type' satisfies MessageKey;
const NO_NAME = 'member_page_traveler_info_page_err_msg_no_name' satisfies MessageKey;

/** The place of birth of who was born in none of the listed places. */
export const OTHER_PLACE = 'other';

/** Only travellers of Taiwan have a national id, and a place of birth in their passport. */
export const isDomesticCode = (countryCode: string): boolean => countryCode === COUNTRY_TW;

export function getDefaultFormValues(record: CustomerInfoRecord = {}): CustomerFormValues {
  const place = record.passportPlaceOfBirth || '';
  const isListed = place === '' || PASSPORT_PLACE_OF_BIRTH_LIST.includes(place);
  return {
    lastNameCh: record.lastNameCh || '',
    firstNameCh: record.firstNameCh || '',
    lastName: record.lastName || '',
    firstName: record.firstName || '',
    birthDate: record.birthDate || '',
    countryCode: record.countryCode || '',
    gender: record.gender || '',
    nationalIdNumber: record.nationalIdNumber || '',
    passportNumber: record.passportNumber || '',
    passportIssueDate: record.passportIssueDate || '',
    passportValidity: record.passportValidity || '',
    passportPlaceOfBirth: isListed ? place : OTHER_PLACE,
    otherPlaceOfBirth: isListed ? '' : place,
  };
}

/** What a field needs to show its error, whose message is a key. */
export const formatErrorStatus = (translate: (key: string) => string, error: { message?: string } | undefined) =>
  error?.message ? { showErrorMessage: true, errorMessage: translate(error.message) } : undefined;

type Names = Record<'firstName' | 'firstNameCh' | 'lastName' | 'lastNameCh', string>;

const NAME_PAIRS = [
  ['firstNameCh', 'lastNameCh'],
  ['firstName', 'lastName'],
] as const;

/** One name is enough, in either script, but it needs both of its halves. */
function checkNames(names: Names, context: z.RefinementCtx<Names>) {
  const raise = (path: string, message: string) => context.addIssue({ code: 'custom', path: [path], message });
  if (NAME_PAIRS.flat().every((name) => names[name] === '')) {
    raise('all', NO_NAME);
    return;
  }
  for (const [first, last] of NAME_PAIRS) {
    if (names[first] && !names[last]) raise(last, BLANK);
    if (names[last] && !names[first]) raise(first, BLANK);
  }
}

const text = z.string();

/** Turns a filled-in form into the record to store. The messages are keys. */
export const CustomerFormSchema = z
  .object({
    lastNameCh: text,
    firstNameCh: text,
    lastName: text,
    firstName: text,
    birthDate: text,
    countryCode: text,
    gender: text.regex(/^[01]?$/),
    nationalIdNumber: text,
    passportNumber: text.regex(/^[a-zA-Z\d]*$/, WRONG_TYPE),
    passportIssueDate: text,
    passportValidity: text,
    passportPlaceOfBirth: text.trim(),
    otherPlaceOfBirth: text.optional(),
  })
  .superRefine(checkNames)
  .transform(({ otherPlaceOfBirth = '', ...record }, context): CustomerInfoRecord => {
    if (!isDomesticCode(record.countryCode)) return { ...record, nationalIdNumber: '', passportPlaceOfBirth: '' };

    const refuse = (path: string, message: string) => {
      context.addIssue({ code: 'custom', path: [path], message });
      return z.NEVER;
    };
    if (record.nationalIdNumber && !isValidTWID(record.nationalIdNumber)) return refuse('nationalIdNumber', WRONG_TYPE);
    if (record.passportPlaceOfBirth !== OTHER_PLACE) return record;
    if (otherPlaceOfBirth === '') return refuse('otherPlaceOfBirth', BLANK);
    if (!/^[a-zA-Z\s-]+$/.test(otherPlaceOfBirth)) return refuse('otherPlaceOfBirth', WRONG_TYPE);
    return { ...record, passportPlaceOfBirth: otherPlaceOfBirth };
  });

export type CustomerFormValues = z.input<typeof CustomerFormSchema>;
