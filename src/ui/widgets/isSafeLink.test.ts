import { isSafeLink } from './isSafeLink';

jest.mock('@/core/config', () => ({ envConfig: { DEEP_LINK_SCHEME: 'orvane' } }));

test.each([
  ['https://example.test/a?b=c', true],
  ['HTTP://example.test', true],
  ['tel:+886212345678', true],
  ['mailto:help@example.test', true],
  ['orvane://orders', true],
  ['javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['data:text/html,<script>', false],
  ['file:///etc/passwd', false],
  ['/relative', false],
  ['', false],
])('a link to %j may be opened: %s', (url, expected) => {
  expect(isSafeLink(url)).toBe(expected);
});
