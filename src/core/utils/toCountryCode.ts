import metadata from 'libphonenumber-js/metadata.mobile.json';

const COUNTRIES: Record<string, string[]> = metadata.country_calling_codes;

/** The country of a calling code such as "+886": "TW". An unknown one counts as "tw". */
export function toCountryCode(callingCode: string | null | undefined): string {
  const digits = callingCode?.match(/^\+(\d+)$/)?.[1];
  return (digits && COUNTRIES[digits]?.[0]) || 'tw';
}
