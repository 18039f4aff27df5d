const LEVELS = [
  { below: 2, key: 'list.wording.really_bad' },
  { below: 3, key: 'list.wording.bad' },
  { below: 4, key: 'list.wording.average' },
  { below: 4.5, key: 'list.wording.good' },
  { below: Number.POSITIVE_INFINITY, key: 'list.wording.awesome' },
] as const;

/** The text key of the word for a score from 1 to 5; other scores have none. */
export function generateRatingLevel(score: number | string) {
  const value = Number(score);
  return value >= 1 && value <= 5 ? LEVELS.find(({ below }) => value < below)?.key : undefined;
}
