import { AccessibilityInfo } from 'react-native';

/**
 * Has a screen reader say a notice, which is gone before the guest could find it. On an iPhone it waits for its turn, or
 * the screen that opens or closes at the same moment would cut it short. Browsers lack it.
 */
export function announce(title: string, description = ''): void {
  AccessibilityInfo.announceForAccessibilityWithOptions?.(`${title} ${description}`.trim(), { queue: true });
}
