import { CHOICE_BNB_TAG_CODE, NEW_BNB_TAG_CODE, NEW_OPEN_BNB_TAG_CODE } from '@/core/utils';
import type { Tag } from '@/data/http';

const ON_THE_PICTURE: string[] = [CHOICE_BNB_TAG_CODE, NEW_BNB_TAG_CODE, NEW_OPEN_BNB_TAG_CODE];

/** The one campaign that a card names: the first in rank of those that are no badge of the picture. */
export function getCampaignTag(tags: readonly Tag[] = []): Tag | undefined {
  const rank = ({ priority = Number.POSITIVE_INFINITY }: Tag) => priority;
  return tags
    .filter(({ code }) => !ON_THE_PICTURE.includes(code))
    .reduce<Tag | undefined>((first, tag) => (first && rank(first) <= rank(tag) ? first : tag), undefined);
}
