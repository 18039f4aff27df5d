import {
  phoneParseByCallingCode,
  phoneValidateByCallingCode,
  phoneValidateByCountryCode,
  phoneValidateByCountryId,
} from './phoneValidators';

test.each([
  ['a mobile number', '+886', '0912345678', true],
  ['one without its leading zero', '+886', '912345678', true],
  ['a landline', '+886', '0223456789', false],
  ['a number that is too short', '+886', '0912', false],
  ['no number', '+886', '', false],
  ['words', '+886', 'none', false],
  // North America has one number range for both kinds.
  ['a number of the United States', '+1', '2015550123', true],
  ['a Japanese mobile number', '+81', '09012345678', true],
  ['a Japanese landline', '+81', '0312345678', false],
  ['a calling code of no country', '+000', '912345678', false],
])('%s counts as mobile only where it is one', (_, callingCode, number, expected) => {
  expect(phoneValidateByCallingCode(callingCode, number)).toBe(expected);
});

test('a country is found by its id and by its code', () => {
  expect(phoneValidateByCountryId('1', '0912345678')).toBe(true);
  expect(phoneValidateByCountryId('2', '0912345678')).toBe(false);
  expect(phoneValidateByCountryId('no such id', '0912345678')).toBe(false);
  expect(phoneValidateByCountryCode('tw', '0912345678')).toBe(true);
  expect(phoneValidateByCountryCode('jp', '0912345678')).toBe(false);
});

test('the payment gateway gets the calling code and the national number apart', () => {
  expect(phoneParseByCallingCode('+886', '0912345678')).toMatchObject({
    countryCallingCode: '886',
    nationalNumber: '912345678',
  });
  expect(phoneParseByCallingCode('+886', '0223456789')).toBeNull();
});
