/*
 * Each method only notes its call through `recordCall`, which does nothing in production builds.
 */
import { recordCall } from './recordCall';

export { OSGEventBuilder } from './segmentationEvents';

/**
 * The outer call fixes the name and the inner one takes any arguments: `login('7')` notes `['7']`,
 * `logout()` an empty list.
 */
const record =
  (name: string) =>
  (...args: unknown[]) =>
    recordCall('segmentation', name, args);

export const segmentation: typeof import('./segmentation').segmentation = {
  setUserId: record('setUserId'),
  login: record('login'),
  logout: record('logout'),
  setPushToken: record('setPushToken'),
  setAppId: record('setAppId'),
  setAppName: record('setAppName'),
  setAppVersion: record('setAppVersion'),
  setDeviceId: record('setDeviceId'),
  setCurrentPage: record('setCurrentPage'),
  trackEvent: record('trackEvent'),
};
