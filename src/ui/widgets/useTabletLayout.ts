import { useWindowDimensions } from 'react-native';

import { isTablet } from '@/core/config';

/** Whether there is room for a tablet's layout: beside another app or folded, a tablet is as narrow as a phone. */
export function useTabletLayout() {
  const { width } = useWindowDimensions();
  // Android's own limit.
  return isTablet && width >= 600;
}
