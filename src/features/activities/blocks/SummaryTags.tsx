/*
 * Draws a product's summary tags in their given order; an undefined list leaves the `Tags` wrapper
 * empty.
 */
import type { ActivityRecord } from '@/data/http';
import { Tag } from '@/ui/widgets/Tag';
import { Tags } from '../page/Overview.styles';

export function SummaryTags({ tags = [] }: { tags?: ActivityRecord['summaryTags'] }) {
  return (
    <Tags>
      {tags.map(({ id, name }) => (
        <Tag key={id} type="neutral">
          {name}
        </Tag>
      ))}
    </Tags>
  );
}
