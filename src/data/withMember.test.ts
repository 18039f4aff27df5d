/*
 * Pins down which links become a web page for the member, what their query looks like afterwards,
 * and which hosts receive the token. The token contains a plus sign because that must come out as
 * %2B; a bare plus in a query is read as a space.
 */
import { envConfig } from '@/core/config';
import { withMember } from './withMember';

const service = new URL(envConfig.WEB_API_URL).origin;

test.each([
  ['https://www.orvane.test/review?orderId=T1', 'https://www.orvane.test/review?orderId=T1&memberToken=a%2Bb&app=true'],
  ['https://orvane.test/?app=0&memberToken=old&app=1#form', 'https://orvane.test/?app=true&memberToken=a%2Bb#form'],
  [`${service}/site/review`, `${service}/site/review?memberToken=a%2Bb&app=true`],
  ['/review?orderId=T1', undefined],
  ['file:///offer.html', undefined],
  ['javascript:alert(1)', undefined],
  [undefined, undefined],
])('the page %s knows the member, or is none', (link, expected) => {
  expect(withMember(link, 'a+b')).toBe(expected);
});

// These come close to the agency's domain but miss it by scheme, by a missing dot before the name,
// by a longer host, or by having the name before the @, where it is user information and not the
// host.
test.each([
  'https://survey.test/offer',
  'http://www.orvane.test/offer',
  'https://notorvane.test/offer',
  'https://www.orvane.test.other.test/offer',
  'https://www.orvane.test@other.test/offer',
])('%s opens without the token', (link) => {
  expect(withMember(link, 'a+b')).toBe(`${link}?app=true`);
});
