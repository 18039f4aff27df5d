import { dateLibrary } from '@/core/locale';
import { COUNTRY_LIST } from '@/core/utils';
import type { CustomerInfoRecord } from '@/data/http';

// What the forms of saved travellers offer.

const inYears = (years: number) => dateLibrary().add(years, 'year').toDate();

// Read whenever a picker is drawn, since the app may stay open for days.

export const BIRTHDATE_RANGE = {
  minimumDate: new Date(1903, 0, 1),
  get maximumDate() {
    return inYears(0);
  },
};

export const PASSPORT_ISSUE_DATE_RANGE = {
  get minimumDate() {
    return inYears(-10);
  },
  get maximumDate() {
    return inYears(0);
  },
};

export const PASSPORT_VALIDITY_DATE_RANGE = {
  get minimumDate() {
    return inYears(0);
  },
  get maximumDate() {
    return inYears(10);
  },
};

/** The names are Chinese in every language. */
export const COUNTRY_OPTIONS = {
  options: COUNTRY_LIST.map(({ code }) => code.toUpperCase()),
  labels: COUNTRY_LIST.map(({ nameZh }) => nameZh),
};

/** As they are printed in Taiwanese passports. */
export const PASSPORT_PLACE_OF_BIRTH_LIST = [
  'TAIWAN',
  'FUKIEN',
  'TAIPEI CITY',
  'NEW TAIPEI CITY',
  'TAOYUAN CITY',
  'TAICHUNG CITY',
  'TAINAN CITY',
  'KAOHSIUNG CITY',
];

export const PASSPORT_PLACE_OF_BIRTH_OPTIONS = {
  options: PASSPORT_PLACE_OF_BIRTH_LIST,
  labels: PASSPORT_PLACE_OF_BIRTH_LIST,
};

/** How a traveller is called in lists. */
export function getCustomerInfoUserName({ firstNameCh, lastNameCh, firstName, lastName }: CustomerInfoRecord): string {
  return firstNameCh ? `${lastNameCh ?? ''}${firstNameCh}` : `${lastName ?? ''} ${firstName ?? ''}`;
}

const FIELDS = [
  'id',
  'lastName',
  'firstName',
  'lastNameCh',
  'firstNameCh',
  'gender',
  'birthDate',
  'countryCode',
  'nationalIdNumber',
  'passportNumber',
  'passportValidity',
  'passportIssueDate',
  'passportPlaceOfBirth',
] as const satisfies (keyof CustomerInfoRecord)[];

/** A saved traveller with a guest's newer details. What the guest was not asked stays. */
export function getUpdatedTraveller(guest: CustomerInfoRecord, stored: CustomerInfoRecord = {}): CustomerInfoRecord {
  return Object.fromEntries(FIELDS.map((field) => [field, guest[field] || stored[field]]));
}
