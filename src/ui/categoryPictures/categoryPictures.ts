import { CDN_URL } from '@/core/config';

/** What a picture shows, which decides what stands in for it when it can't be loaded. */
export const CATEGORY_TYPE = {
  BNB: 'BNB',
  ACTIVITY: 'ACTIVITY',
  DEFAULT: 'DEFAULT',
  WIFI_SIM_CARDS: 'WIFI_SIM_CARDS',
  LIST_CARD: 'LIST_CARD',
} as const;

export type CategoryType = keyof typeof CATEGORY_TYPE;

export const DEFAULT_IMAGE: Record<CategoryType, number> = {
  BNB: require('../../../assets/images/empty_bnb_img.png'),
  ACTIVITY: require('../../../assets/images/default_activity.png'),
  DEFAULT: require('../../../assets/images/default.png'),
  WIFI_SIM_CARDS: require('../../../assets/images/qrcode_error.webp'),
  LIST_CARD: require('../../../assets/images/default_activity.png'),
};

/** For the full-screen photo viewer, which is only opened with these three. */
export const PHOTO_PREVIEW_DEFAULT_IMAGE: Partial<Record<CategoryType, string>> = {
  BNB: `${CDN_URL}/static/images/default_bnb_image_679x400.png`,
  ACTIVITY: `${CDN_URL}/static/images/default_activity.png`,
  DEFAULT: `${CDN_URL}/static/images/default.png`,
};
