import type { ActivityRecord } from '@/data/http';
import { ACTIVITY_PAGE_TABS, TAB_ITEM_MAP } from './activityPage';
import { getContentTabs, type ProductTab } from './DynamicContents';

type Sections = { hasJourney: boolean; contents: NonNullable<ActivityRecord['dynamicContents']> };

/** The tabs of a page on which guests choose a package: that of an activity or a cruise. */
export const getPackagePageTabs = ({ hasJourney, contents }: Sections): ProductTab[] => [
  ...ACTIVITY_PAGE_TABS,
  { id: TAB_ITEM_MAP.package, label: 'view.activity.tag.title_choose.package' },
  ...(hasJourney ? [{ id: TAB_ITEM_MAP.itinerary, label: 'view.activity.tag.title_itinerary' } as const] : []),
  ...getContentTabs(contents),
];
