import type { DestinationItem } from '@/data/store/search';

export interface HighlightRun {
  value: string;
  isHighlighted: boolean;
}

/** Splits a text of a hit where the index marks what was searched for: "<em>Tai</em>pei" is "Tai" and "pei". */
export function getHighlightRuns(hit: DestinationItem, attribute: string): HighlightRun[] {
  const marked = hit._highlightResult as Record<string, { value?: string }> | undefined;
  const text = marked?.[attribute]?.value || String(hit[attribute] ?? '');
  return text
    .split(/(<em>.*?<\/em>)/)
    .filter((part) => part !== '')
    .map((part) => {
      const match = part.match(/^<em>(.*)<\/em>$/);
      return { value: match?.[1] ?? part, isHighlighted: match !== null };
    });
}
