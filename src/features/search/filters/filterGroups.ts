import type { OvLocale } from '@/core/locale';
import { getOption, mergeOptions } from '@/core/utils';
import type { AdvancedSearchItem, AdvancedSearchOption } from '@/data/http';
import type { TagOption } from '../blocks/TagSelector';

const SHOWN_GROUPS = [
  'popular',
  'special_events',
  'room_offers',
  'property_type',
  'room_type',
  'bed_type',
  'facility_service',
  'room_amenities',
  'parenting_facilities',
  'pets_friendly',
  'camping',
  'recreation_facility',
  'checkin_info',
] as const;

export type FilterGroup = AdvancedSearchOption & { id: (typeof SHOWN_GROUPS)[number] };

/** The groups of tags in their fixed order; campaigns stand among the special events. */
export function getFilterGroups(options: readonly AdvancedSearchOption[]): FilterGroup[] {
  return SHOWN_GROUPS.filter((id) => getOption(options, id)).map(
    (id) =>
      (id === 'special_events' ? mergeOptions(options, id, 'campaign_tags') : getOption(options, id)) as FilterGroup,
  );
}

/** Campaigns come with a ready name; everything else is worded by the app. */
export const withLocale = (items: readonly AdvancedSearchItem[], tServer: typeof OvLocale.tServer): TagOption[] =>
  items.map(({ id, code, key, name = '' }) => ({
    id: key ? String(id) : `campaign_tag_${code}`,
    code,
    label: key ? tServer(key) : name,
  }));
