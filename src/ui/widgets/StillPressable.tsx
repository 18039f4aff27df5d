import { useRef } from 'react';
import { Pressable, type PressableProps } from 'react-native';

const SWIPE_DISTANCE = 8;

/** For a page of a swiper. With a mouse, a swipe ends in a press on the picture below it, which must not count. */
export function StillPressable({ onPress, ...props }: Omit<PressableProps, 'onPressIn'>) {
  const startX = useRef<number>(undefined);
  return (
    <Pressable
      {...props}
      // A key or a screen reader presses without a position.
      onPressIn={({ nativeEvent }) => {
        startX.current = nativeEvent?.pageX;
      }}
      onPress={(event) => {
        const [from, to] = [startX.current, event.nativeEvent?.pageX];
        startX.current = undefined;
        const hasMoved = from !== undefined && to !== undefined && Math.abs(to - from) >= SWIPE_DISTANCE;
        if (!hasMoved) onPress?.(event);
      }}
    />
  );
}
