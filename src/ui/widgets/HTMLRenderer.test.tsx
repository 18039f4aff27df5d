import { render, screen } from '@testing-library/react-native';

import { HTMLRenderer } from './HTMLRenderer';

const NO_BREAK = '\u00a0';

test.each([
  ['an empty line of an editor', '<p>a</p><p><br></p><p>&nbsp;</p><p>b</p>', ['a', ' ', NO_BREAK, 'b']],
  ['nothing for the white space between blocks', '<div>a</div>\n  <div>b</div>\n', ['a', 'b']],
  ['a break that ends a block only once', '<div>a<br>\n  b<br>\n</div>', ['a\nb']],
  ['a gap that is kept open', '<div>1&nbsp;&nbsp;2   3</div>', [`1${NO_BREAK}${NO_BREAK}2 3`]],
  ['a paragraph as it stands', '<p>1   2\n3</p>', ['1   2\n3']],
  ['words in a list without a bullet', '<ul>a<li>b</li></ul>', ['a', '•', 'b']],
  [
    'an inner list that counts for itself',
    '<ol><li>a</li><ol><li>b</li></ol><br><li>c</li></ol>',
    ['1.', 'a', '1.', 'b', ' ', '2.', 'c'],
  ],
])('draws %s', async (_, html, lines) => {
  await render(<HTMLRenderer source={{ html }} />);
  const texts = screen.getAllByText(/^/, { normalizer: (text) => text });
  expect(texts.map(({ props }) => [props.children].flat().join(''))).toEqual(lines);
});
