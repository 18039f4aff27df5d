/*
 * Checks that the install link carries its parts in one percent-encoded query value, and that a
 * missing activation code throws.
 */
import { generateESIMUniversalLink } from './esimInstall';

test('an eSIM is handed to the phone as one encoded text, and only when it is complete', () => {
  const link = generateESIMUniversalLink({ smdp: 'sm-dp.test', activationCode: 'A/1-2' });
  expect(new URL(link).search).toBe('?carddata=LPA%3A1%24sm-dp.test%24A%2F1-2');
  expect(() => generateESIMUniversalLink({ smdp: 'sm-dp.test' })).toThrow('Missing required eSIM data');
});
