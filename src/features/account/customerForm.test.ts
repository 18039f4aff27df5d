import type { CustomerInfoRecord } from '@/data/http';
import { CustomerFormSchema, getDefaultFormValues } from './customerForm';

const BLANK = 'activity_customer_info_page_err_msg_blank';
const WRONG_TYPE = 'activity_customer_info_page_err_msg_type';
const mei = { lastName: 'Lin', firstName: 'Mei' };

const check = (values: object) => CustomerFormSchema.safeParse({ ...getDefaultFormValues(), ...values });

test.each<[string, object, Record<string, string>]>([
  ['no name', { passportNumber: 'A1' }, { all: 'member_page_traveler_info_page_err_msg_no_name' }],
  ['halves of both names', { firstNameCh: '美', lastName: 'Lin' }, { lastNameCh: BLANK, firstName: BLANK }],
  [
    'a wrong passport number and half a name',
    { firstName: 'Mei', passportNumber: 'A-1' },
    { lastName: BLANK, passportNumber: WRONG_TYPE },
  ],
  [
    'a national id whose check digit is wrong',
    { ...mei, countryCode: 'TW', nationalIdNumber: 'A123456780' },
    { nationalIdNumber: WRONG_TYPE },
  ],
  [
    'a wrong national id behind a wrong name',
    { firstName: 'Mei', countryCode: 'TW', nationalIdNumber: 'x' },
    { lastName: BLANK },
  ],
  [
    'another place of birth, left empty',
    { ...mei, countryCode: 'TW', passportPlaceOfBirth: 'other' },
    { otherPlaceOfBirth: BLANK },
  ],
  [
    'another place of birth with digits',
    { ...mei, countryCode: 'TW', passportPlaceOfBirth: 'other', otherPlaceOfBirth: 'Area 51' },
    { otherPlaceOfBirth: WRONG_TYPE },
  ],
])('a traveller with %s is refused', (_, values, expected) => {
  const issues = check(values).error?.issues ?? [];
  expect(Object.fromEntries(issues.map(({ path, message }) => [path.join('.'), message]))).toEqual(expected);
});

test.each<[string, object, Partial<CustomerInfoRecord>]>([
  ['one pair of names', mei, mei],
  [
    'what only Taiwan asks for, and another nationality',
    { ...mei, countryCode: 'JP', nationalIdNumber: 'A123456789', passportPlaceOfBirth: 'TAIWAN' },
    { nationalIdNumber: '', passportPlaceOfBirth: '' },
  ],
  [
    'a typed place of birth',
    { ...mei, countryCode: 'TW', passportPlaceOfBirth: 'other', otherPlaceOfBirth: 'Port-au Prince' },
    { passportPlaceOfBirth: 'Port-au Prince' },
  ],
])('a traveller with %s is stored', (_, values, expected) => {
  const { data } = check(values);
  expect(data).toMatchObject(expected);
  expect(data).not.toHaveProperty('otherPlaceOfBirth');
});

test('a place of birth that is not listed opens as another one', () => {
  const stored = { ...mei, countryCode: 'TW', passportPlaceOfBirth: 'HUALIEN' };
  const values = getDefaultFormValues(stored);
  expect(values).toMatchObject({ passportPlaceOfBirth: 'other', otherPlaceOfBirth: 'HUALIEN' });
  expect(check(values).data).toMatchObject(stored);
});
