import { openUrl } from '@/data/links';
import { openEditorLink } from './openEditorLink';

jest.mock('@/data/links', () => ({ openUrl: jest.fn(() => Promise.reject(new TypeError('Invalid URL'))) }));

test.each([
  ['https://www.orvane.test/zh-tw/', true],
  ['tel:02-0000-0000', true],
  ['orvane://view/1001', true],
  ['javascript:alert(1)', false],
  [' data:text/html,x', false],
  ['', false],
  [null, false],
])('the link %s of an editor is followed: %s', (url, isFollowed) => {
  openEditorLink(url);
  expect(jest.mocked(openUrl).mock.calls.length > 0).toBe(isFollowed);
  jest.mocked(openUrl).mockClear();
});
