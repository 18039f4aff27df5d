/*
 * Checks that a text is split around the words in its locale's own quote marks, and stays whole in
 * the first part when those marks are absent or unpaired.
 */
import { getSelfCheckInSeparatedContent } from './selfCheckIn';

test.each([
  ['en-us', 'Read "the help" first.', ['Read "', 'the help', '" first.']],
  ['ko-kr', "먼저 '도움말'을 읽어 주세요.", ["먼저 '", '도움말', "'을 읽어 주세요."]],
  ['zh-tw', '詳情請見「說明」。', ['詳情請見「', '說明', '」。']],
  ['ko-kr', '먼저 "도움말"을 읽어 주세요.', ['먼저 "도움말"을 읽어 주세요.', '', '']],
  ['zh-tw', '詳情請見「說明。', ['詳情請見「說明。', '', '']],
])('the article that a text names in %s is a link: %s', (locale, text, parts) => {
  const { startText, linkText, endText } = getSelfCheckInSeparatedContent(locale, text);
  expect([startText, linkText, endText]).toEqual(parts);
});
