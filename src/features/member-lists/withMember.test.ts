import { withMember } from './withMember';

test.each([
  ['https://o.test/review?orderId=T1', 'https://o.test/review?orderId=T1&memberToken=a%2Bb&app=true'],
  ['https://o.test/review?app=0&memberToken=old&app=1#form', 'https://o.test/review?app=true&memberToken=a%2Bb#form'],
  ['/review?orderId=T1', undefined],
  [undefined, undefined],
])('the link %s of a notice knows the member', (link, expected) => {
  expect(withMember(link, 'a+b')).toBe(expected);
});
