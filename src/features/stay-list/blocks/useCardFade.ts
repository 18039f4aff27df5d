import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const FADE_IN_MS = 400;
const FADE_OUT_MS = 300;

/** Lets a card appear softly, fade away when its stay is taken out of the list, and come back. */
export function useCardFade({ onGone, onBack }: { onGone: () => void; onBack: () => void }) {
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    opacity.set(withTiming(1, { duration: FADE_IN_MS }));
  }, [opacity]);

  function fadeAway() {
    opacity.set(
      withTiming(0, { duration: FADE_OUT_MS }, (isFinished) => {
        if (isFinished) scheduleOnRN(onGone);
      }),
    );
  }

  function comeBack() {
    opacity.set(withTiming(1, { duration: FADE_OUT_MS }));
    onBack();
  }

  return { fade, fadeAway, comeBack };
}
