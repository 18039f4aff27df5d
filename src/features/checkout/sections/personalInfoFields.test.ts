/*
 * Exercises the field writer and the trimming of names against a real form, without rendering
 * anything. Each test builds a form, makes one call and reads the form's values back, so side
 * effects on dependent fields are seen too.
 */
import type { CheckFormValues } from '../form/checkFormValues';
import { createCheckForm } from '../form/createCheckForm';
import { changePersonalInfo, trimTypedTexts } from './personalInfoFields';

/**
 * The cast lets a test give just the fields it is about.
 */
const createForm = (values: Partial<CheckFormValues> = {}) => createCheckForm(values as CheckFormValues);

// A chosen `country` turns into a number while `contactCountry` stays text, and the unknown
// country 9999 ends with +886. Names and passwords keep their outer blanks at this point.
test.each([
  ['phoneNumber', ' 0912-345 678# ', { phoneNumber: '0912-345678#' }],
  ['country', '2', { country: 2, callingCode: '+81' }],
  ['contactCountry', '2', { contactCountry: '2', contactCallingCode: '+81' }],
  ['country', '9999', { country: 9999, callingCode: '+886' }],
  ['email', ' ann@example.com ', { email: 'ann@example.com' }],
  ['firstName', 'Mary ', { firstName: 'Mary ' }],
  ['password', ' two words ', { password: ' two words ' }],
])('%s typed as "%s" is kept as %j', (name, typed, kept) => {
  const form = createForm();
  changePersonalInfo(form, typed, name);
  expect(form.getValues()).toEqual(kept);
});

test('another guest starts with empty details, and none of them shows an error yet', () => {
  const form = createForm({ withContactInfo: true, contactEmail: 'x', contactCountry: '2', contactCallingCode: '+81' });
  // With everything touched beforehand, the false expected below can only come from the reset.
  form.touchAll();
  changePersonalInfo(form, false, 'withContactInfo');
  expect(form.getValues()).toMatchObject({ contactEmail: '', contactCountry: 1, contactCallingCode: '+886' });
  expect(form.store.getState().touched.contactEmail).toBe(false);
});

test('names lose the blanks around them once they are typed', () => {
  const form = createForm({
    firstName: ' Mary Ann ',
    specialRequest: ' as typed ',
    password: ' two words ',
    consumers: [{ firstName: 'Bo ', lastName: ' Li', birthDate: '', countryCode: '', gender: '' }],
  });
  trimTypedTexts(form);
  // Guests nested in `consumers` are reached as well, while the request and the password stay
  // untouched.
  expect(form.getValues()).toMatchObject({
    firstName: 'Mary Ann',
    specialRequest: ' as typed ',
    password: ' two words ',
    consumers: [{ firstName: 'Bo', lastName: 'Li' }],
  });
});
