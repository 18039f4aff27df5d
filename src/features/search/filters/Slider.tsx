import { useState } from 'react';
import type { AccessibilityActionEvent } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Disc, Selected, Thumb, Track, Wrapper } from './Slider.styles';
import { createStepValues, getIndexByValue, moveThumb } from './sliderGrid';

interface Range {
  start: number;
  end: number;
}

type SliderProps = {
  sliderWidth: number;
  /** The numbers are read once: a new `key` takes new ones. */
  min: number;
  max: number;
  step: number;
  defaultStartValue: number;
  defaultEndValue: number;
  /** While a thumb is moved. */
  onValueChange?: (range: Range) => void;
  /** When a thumb is let go. */
  onValueChangeDone?: (range: Range) => void;
};

/** Two thumbs on a grid of values, always at least a step apart. */
export function Slider({ sliderWidth, min, max, step, defaultStartValue, defaultEndValue, ...events }: SliderProps) {
  const [grid] = useState(() => createStepValues(min, max, step));
  const last = grid.length - 1;
  const gap = sliderWidth / Math.max(1, last);
  const start = useSharedValue(getIndexByValue(defaultStartValue, grid));
  const end = useSharedValue(getIndexByValue(defaultEndValue, grid));

  // For screen readers: what is seen follows the finger without being drawn anew.
  const [range, setRange] = useState({ start: defaultStartValue, end: defaultEndValue });

  // An upper thumb at its end can't make way for a lower one that it covers: there the lower one lies on top.
  const isCovered = ({ start, end }: Range) => end >= grid[last]! && start > grid[last]! / 2;
  const [isStartOnTop, setIsStartOnTop] = useState(isCovered(range));

  const toRange = (startIndex: number, endIndex: number) => ({ start: grid[startIndex]!, end: grid[endIndex]! });
  function handleChange(startIndex: number, endIndex: number) {
    const changed = toRange(startIndex, endIndex);
    setRange(changed);
    events.onValueChange?.(changed);
  }
  function handleDone(startIndex: number, endIndex: number) {
    const chosen = toRange(startIndex, endIndex);
    // Not while a finger is on a thumb: views that change places may lose it.
    setIsStartOnTop(isCovered(chosen));
    events.onValueChangeDone?.(chosen);
  }

  const selectedStyle = useAnimatedStyle(() => ({ left: start.get() * gap, width: (end.get() - start.get()) * gap }));
  const common = { start, end, last, gap, grid, onChange: handleChange, onDone: handleDone };
  return (
    <Wrapper>
      <Track $width={sliderWidth}>
        <Selected style={selectedStyle} />
        <SliderThumb testID="slider-start" isEnd={false} isTop={isStartOnTop} value={range.start} {...common} />
        <SliderThumb testID="slider-end" isEnd value={range.end} {...common} />
      </Track>
    </Wrapper>
  );
}

type SliderThumbProps = {
  testID: string;
  isEnd: boolean;
  /** Lies over the other thumb, though it is drawn first. */
  isTop?: boolean;
  value: number;
  start: SharedValue<number>;
  end: SharedValue<number>;
  last: number;
  gap: number;
  grid: readonly number[];
  onChange: (start: number, end: number) => void;
  onDone: (start: number, end: number) => void;
};

const ARROW_KEYS: Record<string, number> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

function SliderThumb({ testID, isEnd, isTop, value, start, end, last, gap, grid, onChange, onDone }: SliderThumbProps) {
  const own = isEnd ? end : start;
  const indexBeforeDrag = useSharedValue(0);
  const isHeld = useSharedValue(false);

  function moveTo(from: number, distance: number) {
    'worklet';
    const index = isEnd
      ? moveThumb(from, distance, gap, start.get() + 1, last)
      : moveThumb(from, distance, gap, 0, end.get() - 1);
    // Outside a gesture, phones can't read a value back as soon as it is set.
    const range: [number, number] = isEnd ? [start.get(), index] : [index, end.get()];
    if (index !== own.get()) {
      own.set(index);
      scheduleOnRN(onChange, ...range);
    }
    return range;
  }

  const pan = usePanGesture({
    minDistance: 0,
    onBegin: () => {
      indexBeforeDrag.set(own.get());
      isHeld.set(true);
    },
    onUpdate: ({ translationX }) => moveTo(indexBeforeDrag.get(), translationX),
    onFinalize: () => {
      isHeld.set(false);
      scheduleOnRN(onDone, start.get(), end.get());
    },
  });

  // Keys in the browser, and the swipes of a screen reader on phones.
  function stepBy(steps: number) {
    scheduleOnRN(onDone, ...moveTo(own.get(), steps * gap));
  }

  const thumbStyle = useAnimatedStyle(() => ({
    left: own.get() * gap - 13,
    borderColor: isHeld.get() ? 'rgba(30, 159, 210, 0.48)' : 'transparent',
  }));
  const keyboard = {
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const steps = ARROW_KEYS[event.key];
      if (!steps) return;
      event.preventDefault();
      stepBy(steps);
    },
  } as object;

  return (
    <GestureDetector gesture={pan}>
      <Thumb
        $isTop={isTop}
        testID={testID}
        accessible
        accessibilityRole="adjustable"
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
          stepBy(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        aria-valuemin={grid[0]}
        aria-valuemax={grid[last]}
        aria-valuenow={value}
        aria-valuetext={String(value)}
        style={thumbStyle}
        {...keyboard}
      >
        <Disc />
      </Thumb>
    </GestureDetector>
  );
}
