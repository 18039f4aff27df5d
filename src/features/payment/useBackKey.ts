import { useEffect, useEffectEvent } from 'react';

import { useIsFocused } from '@/navigation';
import { addBackKeyListener } from '@/platform/backKey';

/** Takes the phone's back key for as long as the guest looks at this screen. */
export function useBackKey(onPress: () => void): void {
  const isFocused = useIsFocused();
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!isFocused) return undefined;
    return addBackKeyListener(() => {
      press();
      return true;
    });
  }, [isFocused]);
}
