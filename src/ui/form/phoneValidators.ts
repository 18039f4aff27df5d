// This edition of the library knows mobile numbers only, so no other kind is valid.
import parsePhoneNumber, { type CountryCode, type PhoneNumber } from 'libphonenumber-js/mobile';

import { COUNTRY_LIST, getCountryInfoById } from '@/core/utils';

type Country = (typeof COUNTRY_LIST)[number];

function parseByApiIfValid(country: Country | undefined, callingCode: string, number: string): PhoneNumber | null {
  if (!country) return null;
  const phone = parsePhoneNumber(`${callingCode}${number}`, country.code.toUpperCase() as CountryCode);
  return phone?.isValid() ? phone : null;
}

function validateByApi(country: Country | undefined, number: string): boolean {
  return Boolean(country?.countryCode) && parseByApiIfValid(country, country!.countryCode, number) !== null;
}

export function phoneValidateByCallingCode(callingCode: string, number: string): boolean {
  return phoneParseByCallingCode(callingCode, number) !== null;
}

export function phoneValidateByCountryId(countryId: string, number: string): boolean {
  return validateByApi(getCountryInfoById(countryId), number);
}

export function phoneValidateByCountryCode(code: string, number: string): boolean {
  return validateByApi(
    COUNTRY_LIST.find((country) => country.code === code),
    number,
  );
}

/** The mobile number with its calling code and national number apart, or nothing when it isn't one. */
export function phoneParseByCallingCode(callingCode: string, number: string): PhoneNumber | null {
  const country = COUNTRY_LIST.find(({ countryCode }) => countryCode === callingCode);
  return parseByApiIfValid(country, callingCode, number);
}
