import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { setGlobalSafeAreaInsets } from '@/core/config';
import { usePushNotificationRouting } from '@/data/links';
import { useAppSelector } from '@/data/store';
import { segmentation } from '@/platform/segmentation';
import { initializeOmniSegment } from './initializeOmniSegment';
import { useNotificationPermission } from './useNotificationPermission';

const RETRY_AFTER_MS = 2000;

/** Draws nothing: opens pressed notifications, and keeps the segmentation service up to date on who uses the app. */
export function InitializeConfig() {
  usePushNotificationRouting();

  const { isReady } = useNotificationPermission();
  useEffect(() => {
    if (!isReady) return;
    initializeOmniSegment().catch(() => {
      setTimeout(() => initializeOmniSegment().catch(() => undefined), RETRY_AFTER_MS);
    });
  }, [isReady]);

  const memberId = String(useAppSelector(({ user }) => (user.isLoggedIn && user.member?.id) || ''));
  useEffect(() => {
    if (!memberId) return;
    segmentation.setUserId(memberId);
    segmentation.login(memberId);
  }, [memberId]);

  return null;
}

/** Draws nothing: lets code outside components know the safe area. */
export function SafeAreaInitializer() {
  const insets = useSafeAreaInsets();
  useEffect(() => setGlobalSafeAreaInsets(insets), [insets]);
  return null;
}
