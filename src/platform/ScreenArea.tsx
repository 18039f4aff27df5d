import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

/**
 * The part of the screen that the app draws in. Android would have it reach behind the system's buttons, where the
 * guest can't press anything, so there it ends above them.
 */
export function ScreenArea({ children }: { children: ReactNode }) {
  const area = <SafeAreaProvider>{children}</SafeAreaProvider>;
  if (Platform.OS !== 'android') return area;
  return (
    <SafeAreaProvider>
      <SafeAreaView edges={['bottom']} style={{ flex: 1, backgroundColor: '#ffffff' }}>
        {area}
      </SafeAreaView>
    </SafeAreaProvider>
  );
}
