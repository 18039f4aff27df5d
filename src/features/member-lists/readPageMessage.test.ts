/*
 * Checks the three outcomes of reading a page's message: a record, a type cut from plain text, and
 * null.
 */
import { readPageMessage } from './readPageMessage';

// 'null' and '12' are valid JSON, so they never reach the split at "@"; they end as null because
// they are not objects.
test.each([
  ['{"type":"done","prompt":true}', { type: 'done', prompt: true }],
  ['done@1@x', { type: 'done' }],
  ['null', null],
  ['12', null],
])('the page says %s', (text, expected) => {
  expect(readPageMessage(text)).toEqual(expected);
});
