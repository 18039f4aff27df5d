import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

import { StyledScrollView, TabBlock, TabText } from './Tabs.styles';

type TabsProps<Value> = Omit<ScrollViewProps, 'horizontal'> & {
  size?: 'small' | 'medium' | 'large';
  /** The selected tab, where the caller keeps it; 0 and the empty text leave it to the strip. */
  value?: Value;
  /** Selected at first; the first tab unless it is given. */
  defaultValue?: Value;
  options?: readonly { value: Value; label: string }[];
  /** A dark band instead of underlined tabs. */
  isBand?: boolean;
  onPress?: (value: Value) => void;
};

/** A strip of tabs that scrolls to the one its caller selects. */
export function Tabs<Value extends string | number>({
  size = 'medium',
  value,
  defaultValue,
  options = [],
  isBand = false,
  onPress,
  ...scrollProps
}: TabsProps<Value>) {
  const [pressed, setPressed] = useState(defaultValue);
  const scrollView = useRef<ScrollViewInstance>(null);
  const leftEdges = useRef(new Map<Value, number>());
  const selected = value || (pressed ?? options[0]?.value);

  useEffect(() => {
    if (value) scrollView.current?.scrollTo({ x: leftEdges.current.get(value) ?? 0, animated: true });
  }, [value]);

  function handlePress(tab: Value) {
    setPressed(tab);
    onPress?.(tab);
  }

  return (
    <StyledScrollView {...scrollProps} $isBand={isBand} ref={scrollView}>
      {options.map((tab) => (
        <TabBlock
          key={tab.value}
          testID={`tab-${tab.value}`}
          role="tab"
          aria-selected={tab.value === selected}
          $isSelected={tab.value === selected}
          $isBand={isBand}
          onLayout={({ nativeEvent }) => {
            const { x } = nativeEvent.layout;
            leftEdges.current.set(tab.value, x);
            // The effect comes too early for the tab that a strip opens with.
            if (tab.value === value) scrollView.current?.scrollTo({ x, animated: true });
          }}
          onPress={() => handlePress(tab.value)}
        >
          <TabText $isSelected={tab.value === selected} $isBand={isBand} $isSmall={size === 'small'}>
            {tab.label}
          </TabText>
        </TabBlock>
      ))}
    </StyledScrollView>
  );
}
