import { useEffect, useState } from 'react';

import { pushMessaging } from '@/platform/pushMessaging';

/** Ready once the system has said whether it lets the app notify. The app reads the permission and never asks. */
export function useNotificationPermission(): { isReady: boolean } {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    pushMessaging
      .hasPermission()
      .catch(() => undefined)
      .then(() => setIsReady(true));
  }, []);
  return { isReady };
}
