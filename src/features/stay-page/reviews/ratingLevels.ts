/** The words of the rating badge, best first; each holds from `min` up to, not including, `max`. */
export const ratingLevels = [
  { min: 4.5, max: Number.POSITIVE_INFINITY, key: 'view.review.wording.awesome' },
  { min: 4, max: 4.5, key: 'view.review.wording.good' },
  { min: 3, max: 4, key: 'view.review.wording.average' },
  { min: 2, max: 3, key: 'view.review.wording.bad' },
  { min: Number.NEGATIVE_INFINITY, max: 2, key: 'view.review.wording.really_bad' },
] as const;

/** A score as the badge shows it: within its scale, with one decimal. */
export function getFormatRating(score: number | string, maxScore = 5, minScore = 1): string {
  const value = Number(score);
  if (value >= maxScore) return maxScore.toFixed(1);
  return Math.max(value, minScore).toFixed(1);
}

/** The text key of the word for a shown score. */
export function getRatingComment(score: number | string) {
  const value = Number(score);
  return ratingLevels.find(({ min, max }) => min <= value && value < max)?.key;
}
