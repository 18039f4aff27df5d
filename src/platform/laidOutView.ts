import type { HostInstance, LayoutChangeEvent } from 'react-native';

/** The view that a layout event is about, to measure it later. Ask while the event is handled. */
export const getLaidOutView = (event: LayoutChangeEvent): HostInstance =>
  event.currentTarget as unknown as HostInstance;
