/*
 * Pins down the small pure rules behind the reviews: masked names, name colours, rating words and
 * the merging of pages.
 */
import { getColorFromString } from '@/ui/widgets/getColorFromString';
import { maskName } from './maskName';
import { mergeBnbComments } from './mergeBnbComments';
import { getFormatRating, getRatingComment } from './ratingLevels';

test.each([
  ['Tom', '***'],
  ['王小明', '***'],
  ['Tom Baker', '*** Baker'],
  ['Ana Maria Silva', '********* Silva'],
  ['', ''],
])('the anonymous guest "%s" shows as "%s"', (name, shown) => {
  expect(maskName(name)).toBe(shown);
});

// Fixed pairs, so a change in how the colour is derived shows up here; the empty name must have
// one too.
test.each([
  ['', '#6CCFEB'],
  ['A', '#6CCFEB'],
  ['Jo', '#055885'],
])('the name "%s" has the colour %s', (name, color) => {
  expect(getColorFromString(name)).toBe(color);
});

test('long names and names in any script have a colour too', () => {
  for (const name of ['Bartholomew Featherstonehaugh', '歐陽菲菲與她的朋友們', '🙂🙃']) {
    expect(getColorFromString(name)).toMatch(/^#/);
  }
});

// The word is looked up from the shown text, not from the raw score: 4.46 is rounded to '4.5' and
// so reaches "awesome", though 4.46 itself lies in the "good" range.
test.each([
  [5.2, '5.0', 'awesome'],
  [4.46, '4.5', 'awesome'],
  [4.44, '4.4', 'good'],
  [3, '3.0', 'average'],
  [0.4, '1.0', 'really_bad'],
])('a score of %s shows as %s, %s', (score, shown, word) => {
  expect(getFormatRating(score)).toBe(shown);
  expect(getRatingComment(shown)).toBe(`view.review.wording.${word}`);
});

// The second page has no partnerReviews, which must count as an empty list and not remove those of
// the first page.
test('pages of reviews add up, with the scores of the last one', () => {
  const review = (rating: number) => ({ rating, publishedDate: '2026/01/01' });
  const merged = mergeBnbComments([
    { rating: 4, numberOfReviews: 2, reviews: [review(1)], partnerReviews: [review(2)] },
    { rating: 4.5, numberOfReviews: 3, reviews: [review(3)] },
  ]);
  expect(merged).toMatchObject({ rating: 4.5, numberOfReviews: 3, partnerReviews: [{ rating: 2 }] });
  expect(merged.reviews.map(({ rating }) => rating)).toEqual([1, 3]);
});
