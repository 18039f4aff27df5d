import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Button } from './Button';
import { FloatButton, row, Wrapper } from './ButtonSelector.styles';
import { useItemRow } from './useItemRow';

type ButtonSelectorProps = {
  value?: string;
  options?: { label: string; value: string }[];
  /** Allows the buttons at both ends, which show while there is more to see. */
  showControlButtons?: boolean;
  onChange?: (value: string) => void;
};

/** One choice out of a row of pills. The chosen one moves to the start of the row. */
export function ButtonSelector({ value, options = [], showControlButtons = true, onChange }: ButtonSelectorProps) {
  const [mark, setMark] = useState(value || options[0]?.value);
  const values = options.map((option) => option.value);
  const { scrollView, hasPrevious, hasNext, showItem, showPrevious, showNext, scrollInputs, measure } =
    useItemRow(values);

  // A press shows at once; what the owner then says counts.
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setMark(value);
  }

  const showMark = useEffectEvent(() => showItem(values.indexOf(mark ?? '')));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new mark is shown once.
  useEffect(() => showMark(), [mark]);

  return (
    <Wrapper>
      <ScrollView ref={scrollView} {...scrollInputs} contentContainerStyle={row}>
        {options.map((option) => (
          <Button
            key={option.value}
            shape="pill"
            type={option.value === mark ? 'solid' : 'outline'}
            aria-selected={option.value === mark}
            onLayout={measure(option.value)}
            onPress={() => {
              setMark(option.value);
              onChange?.(option.value);
            }}
          >
            {option.label}
          </Button>
        ))}
      </ScrollView>
      {!!showControlButtons && hasPrevious && (
        <FloatButton testID="selector-previous" $side="left" onPress={showPrevious}>
          <Icon name="chevron-left" size={24} color={colors.primary[5]} gapWidth={0} />
        </FloatButton>
      )}
      {!!showControlButtons && hasNext && (
        <FloatButton testID="selector-next" $side="right" onPress={showNext}>
          <Icon name="chevron-right" size={24} color={colors.primary[5]} gapWidth={0} />
        </FloatButton>
      )}
    </Wrapper>
  );
}
