import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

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
        children
      )}
    </SafeAreaProvider>
  );
}
