import { toList } from '@/features/content/blocks/toList';
import type { ScheduleCardData, ScheduleTab } from './journeyBody';

type ScheduleGroup = { id: string; name?: string; cards: ScheduleCardData[] };

/** The tabs that have cards, each with its cards by sub tab, or all in one nameless group where no sub tab has any. */
export function getSchedule(tabs?: ScheduleTab[], cards?: ScheduleCardData[]) {
  const toGroup = ({ id, name }: { id: string; name?: string }): ScheduleGroup => ({
    id,
    name,
    cards: toList(cards).filter(({ parentTabs }) => parentTabs?.includes(id)),
  });
  const hasCards = (group: ScheduleGroup) => group.cards.length > 0;

  return toList(tabs)
    .map(({ id, name, subTabs }) => {
      const groups = toList(subTabs).map(toGroup).filter(hasCards);
      return { id, name, groups: groups.length > 0 ? groups : [toGroup({ id })].filter(hasCards) };
    })
    .filter(({ groups }) => groups.length > 0);
}
