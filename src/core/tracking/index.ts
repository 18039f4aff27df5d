export * from './analyticsValues';
export * from './attributionValues';
export * from './authTracking';
export * from './ecommerce';
export * from './events';
export { requestAppReview } from './requestAppReview';
export { TrackingStorage } from './TrackingStorage';
export * from './usePushNotificationTracking';
export { type EventProperties, ZuRivivere } from './ZuRivivere';
