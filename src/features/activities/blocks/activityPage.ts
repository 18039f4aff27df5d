/** The sections of a product's page, and their tabs. */
export const TAB_ITEM_MAP = {
  overview: 'overview',
  package: 'package',
  itinerary: 'itinerary',
  highlight: 'highlight',
  dynamicContent: 'dynamicContent',
  refundPolicy: 'refundPolicy',
} as const;

export const ACTIVITY_PAGE_TABS = [{ id: TAB_ITEM_MAP.overview, label: 'view.tag.title.overview' }] as const;

export { NAV_BAR_HEIGHT, TAB_BAR_HEIGHT } from '@/core/utils';

/** Higher than that of a stay. */
export const PHOTO_GALLERY_HEIGHT = 260;
