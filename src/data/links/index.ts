export type { TrackingObject } from './linkRules';
export { openUrl } from './openUrl';
export {
  addSearchParamsToUrl,
  checkIsDPL,
  getHomeUrl,
  getSearchParams,
  getUrlHash,
  normalizeHomeUrlIfNeeded,
} from './urls';
export { openNotification, usePushNotificationRouting } from './usePushNotificationRouting';
