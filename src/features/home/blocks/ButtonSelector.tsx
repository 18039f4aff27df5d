/*
 * Draws a scrolling row of pills and keeps the chosen one at its start. Each pill reports its
 * width, the widths become left edges, and these turn an index into a scroll offset and a scroll
 * offset back into an index. The buttons at the ends step from the index that scrolling last
 * reported.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  useWindowDimensions,
} from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { FloatButton, row, Wrapper } from './ButtonSelector.styles';
import {
  checkIsScrollToEnd,
  checkIsScrollToStart,
  getCurrentIndex,
  getItemsEdges,
  getValidIndex,
} from './selectorScroll';

type ButtonSelectorProps = {
  value?: string;
  options?: { label: string; value: string }[];
  /** Allows the buttons at both ends, which show while there is more to see. */
  showControlButtons?: boolean;
  onChange?: (value: string) => void;
};

/** One choice out of a row of pills. The chosen one moves to the start of the row. */
export function ButtonSelector({ value, options = [], showControlButtons = true, onChange }: ButtonSelectorProps) {
  const window = useWindowDimensions();
  const scrollView = useRef<ScrollViewInstance>(null);
  // An empty value also falls back to the first option, and with no options there is no mark.
  const [mark, setMark] = useState(value || options[0]?.value);
  // Kept by option value and not by position, so a measured width stays with its pill when the
  // order changes.
  const [widths, setWidths] = useState<Record<string, number>>({});
  const [contentWidth, setContentWidth] = useState(0);
  // The flags start as if the row were unscrolled, so at first only the button on the right can
  // show.
  const [place, setPlace] = useState({ index: 0, isAtStart: true, isAtEnd: false });
  // A pill that is not yet measured counts as 0 wide, so the edges after it settle only once its
  // layout has come.
  const edges = getItemsEdges(options.map((option) => widths[option.value] ?? 0));

  // A press shows at once; what the owner then says counts.
  const [lastValue, setLastValue] = useState(value);
  // Compares with the last value from the owner, not with the mark. A press therefore stays
  // visible until the owner's value really changes. Setting state during render makes React render
  // again before the old mark is painted.
  if (value !== lastValue) {
    setLastValue(value);
    setMark(value);
  }

  // The wanted index may lie outside the row, as with -1 from a failed search or from a step
  // before the first pill, so it goes through getValidIndex before it is used.
  function moveTo(wanted: number) {
    const index = getValidIndex(edges, wanted);
    // The index is set at once, while the flags for the two ends wait for the scroll events.
    setPlace((now) => ({ ...now, index }));
    scrollView.current?.scrollTo({ x: edges[index], animated: true });
  }

  // Reads the options and edges of the latest render, so new widths alone do not scroll the row.
  const showMark = useEffectEvent(() => moveTo(options.findIndex((option) => option.value === mark)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new mark is shown once.
  useEffect(() => showMark(), [mark]);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setPlace({
      index: getValidIndex(edges, getCurrentIndex(edges, nativeEvent)),
      isAtStart: checkIsScrollToStart(nativeEvent),
      isAtEnd: checkIsScrollToEnd(nativeEvent),
    });
  }

  // The content is measured against the window: with 500 of pills in a window of 390 the buttons
  // may show, with 350 they do not.
  const hasFloatButtons = showControlButtons && contentWidth > window.width;
  return (
    <Wrapper>
      <ScrollView
        ref={scrollView}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={row}
        onScroll={followScroll}
        onContentSizeChange={setContentWidth}
      >
        {options.map((option) => (
          <Button
            key={option.value}
            shape="pill"
            type={option.value === mark ? 'solid' : 'outline'}
            aria-selected={option.value === mark}
            onLayout={({ nativeEvent }) => {
              const { width } = nativeEvent.layout;
              // Several pills can report before the next render, and the updater form keeps each
              // of their widths.
              setWidths((now) => ({ ...now, [option.value]: width }));
            }}
            onPress={() => {
              // The mark changes first, so the pill lights up even when the owner answers late or
              // passes no value at all.
              setMark(option.value);
              onChange?.(option.value);
            }}
          >
            {option.label}
          </Button>
        ))}
      </ScrollView>
      {hasFloatButtons && !place.isAtStart && (
        <FloatButton testID="selector-previous" $side="left" onPress={() => moveTo(place.index - 1)}>
          <Icon name="chevron-left" size={24} color={colors.primary[5]} gapWidth={0} />
        </FloatButton>
      )}
      {hasFloatButtons && !place.isAtEnd && (
        <FloatButton testID="selector-next" $side="right" onPress={() => moveTo(place.index + 1)}>
          <Icon name="chevron-right" size={24} color={colors.primary[5]} gapWidth={0} />
        </FloatButton>
      )}
    </Wrapper>
  );
}
