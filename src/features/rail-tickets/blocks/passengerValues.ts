import { dateLibrary } from '@/core/locale';
import { COUNTRY_TW } from '@/core/utils';
import type { CustomerInfoRecord } from '@/data/http';
import { GENDER } from '@/data/rules/orderTables';
import {
  type BasePassengerFieldValues,
  mapBaseCustomerInfoPayload,
  mapBasePassengerFieldValues,
} from '@/data/rules/rail';

/** What names a passenger, in the order of the form: Taiwanese by their national id, others by their passport. */
export const TAIWANESE_FIELDS = ['personalId', 'lastName', 'firstName'] as const;
export const FOREIGN_FIELDS = ['passportId', 'lastNameEn', 'firstNameEn'] as const;

export const getKindFields = (countryIsoCode: string) =>
  countryIsoCode === COUNTRY_TW ? TAIWANESE_FIELDS : FOREIGN_FIELDS;

export const PASSENGER_FIELDS = [
  ...TAIWANESE_FIELDS,
  ...FOREIGN_FIELDS,
  'countryIsoCode',
  'birthDate',
  'gender',
] as const;
export type PassengerField = (typeof PASSENGER_FIELDS)[number];

export type PassengerFieldValues = BasePassengerFieldValues & { birthDate: string; gender: string };

export const EMPTY_PASSENGER: PassengerFieldValues = {
  firstName: '',
  lastName: '',
  personalId: '',
  firstNameEn: '',
  lastNameEn: '',
  passportId: '',
  birthDate: '',
  gender: '',
  countryIsoCode: COUNTRY_TW,
};

const GENDERS: readonly unknown[] = Object.values(GENDER);

/** "1" or "0"; the empty text for anything else. */
export const convertToGenderCode = (gender: string | undefined) => (GENDERS.includes(gender) ? gender! : '');

function rewriteDate(date: string | undefined, from: string, to: string): string {
  const day = date ? dateLibrary(date, from) : null;
  return day?.isValid() ? day.format(to) : '';
}

const FORM_DATE = 'YYYY-MM-DD';
const RECORD_DATE = 'YYYY/MM/DD';

/** A saved traveller as a passenger. */
export function mapPassengerFieldValues(traveller: CustomerInfoRecord): PassengerFieldValues {
  return {
    ...mapBasePassengerFieldValues(traveller),
    gender: traveller.gender ?? '',
    birthDate: rewriteDate(traveller.birthDate, RECORD_DATE, FORM_DATE),
  };
}

/** A passenger as a traveller to save. */
export function mapCustomerInfoPayload(passenger: Partial<PassengerFieldValues>): CustomerInfoRecord {
  return {
    ...mapBaseCustomerInfoPayload(passenger),
    gender: convertToGenderCode(passenger.gender),
    birthDate: rewriteDate(passenger.birthDate, FORM_DATE, RECORD_DATE),
  };
}

/** Whether something is wrong with the passenger at `prefix`, but for the skipped fields. */
export function hasValidationErrors(
  errors: Record<string, string> | null | undefined,
  prefix: string,
  skippedFields: readonly string[] = [],
): boolean {
  return Object.keys(errors ?? {}).some(
    (name) => name.startsWith(`${prefix}.`) && !skippedFields.some((field) => name.includes(`.${field}`)),
  );
}
