import type { ViewStyle } from 'react-native';

import { NAV_BAR_HEIGHT } from '@/core/utils';

/** Pulls the tab bar up by the page header's height, so that it sticks right below that header. */
export function getTabBarStyle({ isShadow, statusBarHeight }: { isShadow: boolean; statusBarHeight: number }) {
  const headerHeight = statusBarHeight + NAV_BAR_HEIGHT;
  const place: ViewStyle = {
    zIndex: 0,
    position: 'relative',
    top: -headerHeight,
    marginBottom: -headerHeight,
    // In the style, the only thing that a phone takes over into the view which it wraps a sticky part in.
    pointerEvents: 'box-none',
  };
  const shadow: ViewStyle = {
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.9,
    shadowRadius: 2,
    shadowColor: 'rgba(0,0,0,0.16)',
    elevation: 2,
  };
  return [place, isShadow && shadow];
}
