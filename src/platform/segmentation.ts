import { NativeModules } from 'react-native';

import { quietly } from './phoneSdk';
import type { SegmentationEvent } from './segmentationEvents';

export { OSGEventBuilder, type SegmentationEvent, type SegmentationItem } from './segmentationEvents';

interface SegmentationModule {
  setUserId(id: string): void;
  login(id: string): void;
  logout(): void;
  setPushToken(token: string): void;
  setAppId(id: string): void;
  setAppName(name: string): void;
  setAppVersion(version: string): void;
  setDeviceId(id: string): void;
  setCurrentPage(path: string): void;
  trackEvent(event: SegmentationEvent): void;
}

// The vendor ships its SDK without a package for this toolkit: it needs a native module, which is yet to be written.
// Pages, events and log-ins come to that module before the ids of the app, which never come without Firebase.
function getModule(): SegmentationModule {
  const module = NativeModules.OrvaneSegmentation as SegmentationModule | undefined;
  if (!module) throw new Error('The segmentation SDK (OmniSegment) is not linked into this build.');
  return module;
}

/** OmniSegment. The set-up calls fail while the SDK is missing; page and event reports never do. */
export const segmentation = {
  setUserId: (id: string): void => quietly(() => getModule().setUserId(id)),
  login: (id: string): void => quietly(() => getModule().login(id)),
  logout: (): void => quietly(() => getModule().logout()),
  setPushToken: (token: string): void => getModule().setPushToken(token),
  setAppId: (id: string): void => getModule().setAppId(id),
  setAppName: (name: string): void => getModule().setAppName(name),
  setAppVersion: (version: string): void => getModule().setAppVersion(version),
  setDeviceId: (id: string): void => getModule().setDeviceId(id),
  setCurrentPage: (path: string): void => quietly(() => getModule().setCurrentPage(path)),
  trackEvent: (event: SegmentationEvent): void => quietly(() => getModule().trackEvent(event)),
};
