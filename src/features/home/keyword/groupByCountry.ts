import type { LocaleCode } from '@/core/locale';
import type { DestinationItem } from '@/data/store/search';
import { getDestinationCountry } from '../destination';
import type { HitSection } from './SuggestHitList';

/** Countries stand in the order in which their first hits come. */
export function groupByCountry(hits: readonly DestinationItem[], locale: LocaleCode): HitSection[] {
  const sections = new Map<string, HitSection>();
  for (const hit of hits) {
    const key = getDestinationCountry(hit, locale);
    const section = sections.get(key);
    if (section) section.data.push(hit);
    else sections.set(key, { key, data: [hit] });
  }
  return [...sections.values()];
}
