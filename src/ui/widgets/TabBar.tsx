import { useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, useWindowDimensions } from 'react-native';

import { ZuRivivere } from '@/core/tracking';
import { Badge } from './Badge';
import { badgePlace, Cell, Label, LabelWrap, Scroller, Underline } from './TabBar.styles';

export type TabBarProps<Value extends string> = {
  tabList: readonly { label: string; value: Value; count?: number }[];
  selectedTab: string;
  handleSelect: (value: Value) => void;
  disabled: boolean;
  /** The tabs share the width in place of taking what their labels need. */
  isEvenlyDistributed?: boolean;
};

/** The states of a member's orders or reviews, with how many there are. */
export function TabBar<Value extends string>({
  tabList,
  selectedTab,
  handleSelect,
  disabled,
  isEvenlyDistributed = false,
}: TabBarProps<Value>) {
  const { width: screenWidth } = useWindowDimensions();
  const scroller = useRef<ScrollViewInstance>(null);
  const [edges, setEdges] = useState<Record<string, { left: number; right: number }>>({});

  const left = edges[selectedTab]?.left;
  const end = edges[tabList.at(-1)?.value ?? '']?.right;
  useEffect(() => {
    if (left === undefined || end === undefined) return;
    scroller.current?.scrollTo({ x: Math.min(left, Math.max(0, end - screenWidth)), animated: true });
  }, [left, end, screenWidth]);

  return (
    <Scroller ref={scroller} horizontal showsHorizontalScrollIndicator={false} $isEven={isEvenlyDistributed}>
      {tabList.map(({ label, value, count = 0 }) => {
        const isSelected = value === selectedTab;
        return (
          <Cell
            key={value}
            testID={`tab-${value}`}
            role="tab"
            aria-selected={isSelected}
            disabled={disabled}
            $isEven={isEvenlyDistributed}
            onPress={() => {
              handleSelect(value);
              ZuRivivere.logEvent('order_status', { group: value });
            }}
            onLayout={({ nativeEvent: { layout } }) =>
              setEdges((known) => ({ ...known, [value]: { left: layout.x, right: layout.x + layout.width } }))
            }
          >
            {({ pressed }) => (
              <>
                <LabelWrap>
                  <Label $isSelected={isSelected} $isPressed={pressed}>
                    {label}
                  </Label>
                  {count > 0 && <Badge content={count} style={badgePlace} />}
                </LabelWrap>
                <Underline $isSelected={isSelected} $isPressed={pressed} />
              </>
            )}
          </Cell>
        );
      })}
    </Scroller>
  );
}
