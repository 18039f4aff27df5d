import type { DestinationItem } from '@/data/store/search';
import { getHighlightRuns } from './getHighlightRuns';
import { HighlightText, Run } from './Highlight.styles';

type HighlightProps = {
  /** The field of the record to show. */
  attribute: string;
  hit: DestinationItem;
};

/** A text of a hit with the searched part in bold. */
export function Highlight({ attribute, hit }: HighlightProps) {
  return (
    <HighlightText>
      {getHighlightRuns(hit, attribute).map(({ value, isHighlighted }, index) => (
        <Run key={`highlight-${index}`} $isHighlighted={isHighlighted}>
          {value}
        </Run>
      ))}
    </HighlightText>
  );
}
