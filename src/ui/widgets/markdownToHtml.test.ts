import { markdownToHtml } from './markdownToHtml';

test.each([
  ['bold words inside a Chinese sentence', '**注意：**請提早到', '<p><strong>注意：</strong>請提早到</p>'],
  ['a range as it stands', '10~20 元，30~40 元', '<p>10~20 元，30~40 元</p>'],
  ['two tildes as struck through', '~~100~~ 80', '<p><del>100</del> 80</p>'],
  ['an underscore inside a word', 'a_b_c', '<p>a_b_c</p>'],
  ['nothing at all', undefined, ''],
])('reads %s', (_, markdown, html) => {
  expect(markdownToHtml(markdown).trim()).toBe(html);
});
