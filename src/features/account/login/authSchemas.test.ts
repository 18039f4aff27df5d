import { registerSchema } from './authSchemas';

const REQUIRED = 'alert.wording.required_column';
const WRONG_FORMAT = 'alert.wording.input_email_or_wrong_format';

test.each([
  ['an empty form', ['', '', ''], { email: REQUIRED, emailConfirm: REQUIRED, password: REQUIRED }],
  ['a malformed confirmation', ['a@b.tw', 'a@b', 'x'], { emailConfirm: WRONG_FORMAT }],
  [
    'addresses that differ in one capital',
    ['a@b.tw', 'A@b.tw', 'x'],
    { emailConfirm: 'alert.wording.email_different' },
  ],
  [
    'different addresses without a password',
    ['a@b.tw', 'c@b.tw', ''],
    { emailConfirm: 'alert.wording.email_different', password: REQUIRED },
  ],
  ['a complete form with a short password', ['a@b.tw', 'a@b.tw', 'x'], {}],
])('a registration with %s', (_, [email, emailConfirm, password], expected) => {
  const issues = registerSchema.safeParse({ email, emailConfirm, password }).error?.issues ?? [];
  expect(Object.fromEntries(issues.map(({ path, message }) => [path.join('.'), message]))).toEqual(expected);
  expect(issues).toHaveLength(Object.keys(expected).length);
});
