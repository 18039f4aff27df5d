import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** Draws its content above all screens, also above those that the system presents as modals. */
export function AboveEverything({ children }: { children: React.ReactNode }): React.ReactNode {
  if (Platform.OS !== 'ios') return children;
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>;
}
