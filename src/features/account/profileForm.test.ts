import { checkProfile, getProfileForm } from './profileForm';

const complete = getProfileForm(
  { firstName: 'Mei', lastName: 'Lin', phoneNumber: '912345678', email: 'mei@example.test' },
  false,
);

test.each([
  ['a complete form', {}, true, {}],
  ['a land line', { phoneNumber: '223456789' }, true, { phoneNumber: 'alert.wording.input_valid_number' }],
  [
    'several empty fields',
    { firstName: '', phoneNumber: '' },
    true,
    { firstName: 'payment.form_wording.required_field', phoneNumber: 'payment.form_wording.required_field' },
  ],
  ['a Taiwanese number in Japan', { callingCode: '+81' }, true, { phoneNumber: 'alert.wording.input_valid_number' }],
  ['a malformed address', { email: 'mei@' }, true, { email: 'check.form_wording.email_format_error' }],
  ['no address, where none can be given', { email: '' }, false, {}],
])('the profile with %s', (_, change, isEmailEditable, expected) => {
  expect(checkProfile({ ...complete, ...change }, isEmailEditable)).toEqual(expected);
});
