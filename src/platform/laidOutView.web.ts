import type { HostInstance } from 'react-native';

export const getLaidOutView: typeof import('./laidOutView').getLaidOutView = ({ nativeEvent }) =>
  (nativeEvent as unknown as { target: HostInstance }).target;
