export const CHOICE_BNB_TAG_CODE = 'choice-bnb';
export const NEW_BNB_TAG_CODE = 'new-bnb';
export const NEW_OPEN_BNB_TAG_CODE = 'new-open';

export const TAGGING_TYPE_ID = { PROPERTY: 1, CAMPAIGN: 2, HIGHT_QUALITY: 3 } as const;

interface Coded {
  code?: string;
}

type Tags<Tag> = readonly Tag[] | null | undefined;

const findByCode =
  (code: string) =>
  <Tag extends Coded>(tags: Tags<Tag>): Tag | undefined =>
    tags?.find((tag) => tag.code === code);

export const findChoiceBnb = findByCode(CHOICE_BNB_TAG_CODE);
export const findNewBnb = findByCode(NEW_BNB_TAG_CODE);
export const findNewOpenBnb = findByCode(NEW_OPEN_BNB_TAG_CODE);

const NEW_STAY_CODES: readonly (string | undefined)[] = [NEW_BNB_TAG_CODE, NEW_OPEN_BNB_TAG_CODE, CHOICE_BNB_TAG_CODE];

/** The tag to show as the new-stay badge: the one that ranks first, by the smallest priority. */
export function filteredNewTag<Tag extends Coded & { priority?: number | null }>(tags: Tags<Tag>): Tag | null {
  const [first, ...others] = tags?.filter((tag) => NEW_STAY_CODES.includes(tag.code)) ?? [];
  if (!first) return null;
  return others.reduce(
    (best, tag) =>
      typeof tag.priority === 'number' && typeof best.priority === 'number' && tag.priority < best.priority
        ? tag
        : best,
    first,
  );
}
