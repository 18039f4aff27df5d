import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Page, Photo, Stage, Strip, Zoom } from './PhotoViewer.styles';
import { getPhotoAfterSwipe, keepInside } from './photoMoves';

type PhotoViewerProps = {
  photos: readonly string[];
  initialIndex: number;
  /** The address of the picture for a photo that can't be loaded. */
  fallback?: string;
  onIndexChange: (index: number) => void;
  /** After a swipe down. */
  onClose: () => void;
};

const LARGEST = 4;
const SMALLEST_ZOOM = 1.1;
const DOUBLE_TAP = 2;
const CLOSING_DISTANCE = 100;
const TURN = { duration: 200 };

/** Photos to swipe through, to zoom with two fingers or a double tap, and to swipe down. */
export function PhotoViewer({ photos, initialIndex, fallback, onIndexChange, onClose }: PhotoViewerProps) {
  const { width, height } = useWindowDimensions();
  const [shownIndex, setShownIndex] = useState(initialIndex);
  const index = useSharedValue(initialIndex);
  const swipe = useSharedValue({ x: 0, y: 0 });
  const direction = useSharedValue<'none' | 'across' | 'down'>('none');
  const scale = useSharedValue(1);
  const scaleBefore = useSharedValue(1);
  const offset = useSharedValue({ x: 0, y: 0 });
  const offsetBefore = useSharedValue({ x: 0, y: 0 });
  const count = photos.length;

  function showPhoto(next: number) {
    setShownIndex(next);
    onIndexChange(next);
  }

  function resetZoom() {
    'worklet';
    scale.set(withTiming(1, TURN));
    offset.set(withTiming({ x: 0, y: 0 }, TURN));
  }

  const pan = usePanGesture({
    maxPointers: 1,
    onActivate: () => {
      direction.set('none');
      offsetBefore.set(offset.get());
    },
    onUpdate: ({ translationX, translationY }) => {
      if (scale.get() > 1) {
        offset.set({
          x: keepInside(offsetBefore.get().x + translationX, scale.get(), width),
          y: keepInside(offsetBefore.get().y + translationY, scale.get(), height),
        });
        return;
      }
      // The first report may come before the finger has moved.
      if (translationX === 0 && translationY === 0) return;
      if (direction.get() === 'none') {
        direction.set(Math.abs(translationX) >= Math.abs(translationY) ? 'across' : 'down');
      }
      const isAcross = direction.get() === 'across';
      swipe.set({ x: isAcross ? translationX : 0, y: isAcross ? 0 : Math.max(0, translationY) });
    },
    onDeactivate: ({ translationY, velocityX }) => {
      if (scale.get() > 1) return;
      if (direction.get() === 'down' && translationY > CLOSING_DISTANCE) {
        scheduleOnRN(onClose);
        return;
      }
      const { x } = swipe.get();
      const next = getPhotoAfterSwipe(index.get(), x, velocityX, width, count);
      if (next !== index.get()) {
        // The strip goes on from where the finger left it.
        swipe.set({ x: x + (next - index.get()) * width, y: 0 });
        index.set(next);
        scheduleOnRN(showPhoto, next);
      }
      swipe.set(withTiming({ x: 0, y: 0 }, TURN));
    },
  });

  const pinch = usePinchGesture({
    onActivate: () => scaleBefore.set(scale.get()),
    onUpdate: (event) => {
      scale.set(Math.min(LARGEST, Math.max(1, scaleBefore.get() * event.scale)));
      const { x, y } = offset.get();
      offset.set({ x: keepInside(x, scale.get(), width), y: keepInside(y, scale.get(), height) });
    },
    // Two fingers that hardly moved leave no zoom behind: a zoomed photo can't be swiped away.
    onDeactivate: () => {
      if (scale.get() < SMALLEST_ZOOM) resetZoom();
    },
  });

  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    // Else two quick swipes would count as taps.
    maxDistance: 10,
    onActivate: () => {
      if (scale.get() > 1) resetZoom();
      else scale.set(withTiming(DOUBLE_TAP, TURN));
    },
  });

  const stripStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: swipe.get().x - index.get() * width }, { translateY: swipe.get().y }],
  }));

  // The neighbours are drawn too, so they have loaded when they are swiped to.
  const drawn = [shownIndex - 1, shownIndex, shownIndex + 1].filter((place) => place >= 0 && place < count);
  return (
    <GestureDetector gesture={useSimultaneousGestures(pan, pinch, doubleTap)}>
      <Stage>
        <Strip style={stripStyle}>
          {drawn.map((place) => (
            <Page key={place} $left={place * width} $width={width}>
              <ZoomedPhoto uri={photos[place]!} fallback={fallback} place={place} {...{ index, scale, offset }} />
            </Page>
          ))}
        </Strip>
      </Stage>
    </GestureDetector>
  );
}

type ZoomedPhotoProps = {
  uri: string;
  fallback: string | undefined;
  place: number;
  /** The photo in view, the only one that is zoomed. */
  index: SharedValue<number>;
  scale: SharedValue<number>;
  offset: SharedValue<{ x: number; y: number }>;
};

function ZoomedPhoto({ uri, fallback, place, index, scale, offset }: ZoomedPhotoProps) {
  const [hasFailed, setHasFailed] = useState(uri === '');
  const zoomStyle = useAnimatedStyle(() => {
    const isShown = index.get() === place;
    const { x, y } = offset.get();
    return {
      transform: [
        { translateX: isShown ? x : 0 },
        { translateY: isShown ? y : 0 },
        { scale: isShown ? scale.get() : 1 },
      ],
    };
  });
  return (
    <Zoom style={zoomStyle}>
      <Photo
        source={{ uri: hasFailed ? fallback : uri }}
        contentFit="contain"
        draggable={false}
        onError={() => setHasFailed(true)}
      />
    </Zoom>
  );
}
