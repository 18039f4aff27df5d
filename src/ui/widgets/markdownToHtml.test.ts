import { markdownToHtml } from './markdownToHtml';

test.each([
  ['bold words inside a Chinese sentence', '**注意：**請提早到', '<p><strong>注意：</strong>請提早到</p>'],
  ['a range as it stands', '10~20 元，30~40 元', '<p>10~20 元，30~40 元</p>'],
  ['two tildes as struck through', '~~100~~ 80', '<p><del>100</del> 80</p>'],
  ['an underscore inside a word', 'a_b_c', '<p>a_b_c</p>'],
  ['a bare address as text', '請至https://a.test/faq查詢，或來電。', '<p>請至https://a.test/faq查詢，或來電。</p>'],
  ['a written link', '[查詢](https://a.test/)', '<p><a href="https://a.test/">查詢</a></p>'],
  ['nothing at all', undefined, ''],
])('reads %s', (_, markdown, html) => {
  expect(markdownToHtml(markdown).trim()).toBe(html);
});

test.each([
  ['1. a\n  - b\n2. c', '(a(b)c)'],
  ['1. a\r\n  - b\r\n2. c', '(a(b)c)'],
  ['10. a\n  1. b\n    - c\n  2. d', '(a(b(c)d))'],
  ['1. a\n    - b\n2. c', '(a(b)c)'],
  ['- a\n    - b\n\n1. c\n  - d', '(a(b))(c(d))'],
])('nests the lists of %j', (markdown, outline) => {
  const html = markdownToHtml(markdown)
    .replace(/<[ou]l.*?>/g, '(')
    .replace(/<\/[ou]l>/g, ')');
  expect(html.replace(/<.*?>|\s/g, '')).toBe(outline);
});
