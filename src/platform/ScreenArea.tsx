import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

import { deviceInfo } from './deviceInfo';

/**
 * The part of the screen that the app draws in. Android would have it reach behind the system's buttons, where the
 * guest can't press anything, so there it ends above them.
 */
export function ScreenArea({ children }: { children: ReactNode }) {
  // With the first metrics the first picture need not wait for the system to measure.
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {Platform.OS === 'android' ? (
        <SafeAreaView edges={['bottom']} style={{ flex: 1, backgroundColor: '#ffffff' }}>
          <SafeAreaProvider>{children}</SafeAreaProvider>
        </SafeAreaView>
      ) : (
        <BelowWindowButtons>{children}</BelowWindowButtons>
      )}
    </SafeAreaProvider>
  );
}

/** An iPad lays the buttons of a window over its corner, where the way back is, and counts them only as a corner. */
function BelowWindowButtons({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const { top } = useSafeAreaInsets({ cornerAdaptation: 'vertical' });
  if (!deviceInfo.isTablet) return children;
  return <SafeAreaInsetsContext value={{ ...insets, top }}>{children}</SafeAreaInsetsContext>;
}
