export type { TrackingObject } from './linkRules';
export { openUrl } from './openUrl';
export {
  addSearchParamsToUrl,
  checkIsDPL,
  getHomeUrl,
  getSearchParams,
  normalizeHomeUrlIfNeeded,
} from './urls';
export { usePushNotificationRouting } from './usePushNotificationRouting';
