import { use, useEffect, useRef } from 'react';
import type { ScrollViewInstance, StyleProp, ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { type MessageKey, useLocale } from '@/core/locale';
import { NAV_BAR_HEIGHT } from '@/core/utils';
import { stickBelow } from '@/platform/stickBelow';
import { useOwnWidth } from '../useOwnWidth';
import { Container, Label, Placeholder, Row, StyledTouchableOpacity, TabScroller } from './ViewPageTabBar.styles';

export type PageTab = {
  id: string;
  label?: MessageKey;
  /** Shown as it is, before the label. */
  name?: string;
};

type ViewPageTabBarProps<Tab extends PageTab> = {
  tabs: readonly Tab[];
  activeTab: string;
  /** What getTabBarStyle gives. */
  style?: StyleProp<ViewStyle>;
  onTabPress?: (tab: Tab) => void;
};

export function ViewPageTabBar<Tab extends PageTab>({ tabs, activeTab, style, onTabPress }: ViewPageTabBarProps<Tab>) {
  const { t } = useLocale();
  const { width, onLayout } = useOwnWidth();
  const pageHeaderHeight = (use(SafeAreaInsetsContext)?.top ?? 0) + NAV_BAR_HEIGHT;
  const scroller = useRef<ScrollViewInstance>(null);
  const leftEdges = useRef<Record<string, number>>({});
  const rowEnd = useRef(0);
  const shownTab = useRef(activeTab);

  useEffect(() => {
    if (shownTab.current === activeTab) return;
    shownTab.current = activeTab;
    const furthest = Math.max(0, rowEnd.current - width);
    scroller.current?.scrollTo({ x: Math.min(leftEdges.current[activeTab] ?? 0, furthest), animated: true });
  }, [activeTab, width]);

  return (
    <Container ref={(bar) => stickBelow(bar, pageHeaderHeight)} style={style} pointerEvents="box-none">
      <Placeholder $height={pageHeaderHeight} pointerEvents="none" />
      <TabScroller ref={scroller} horizontal showsHorizontalScrollIndicator={false} onLayout={onLayout}>
        <Row>
          {tabs.map((tab) => (
            <StyledTouchableOpacity
              key={tab.id}
              testID={tab.id}
              selected={tab.id === activeTab}
              onPress={() => onTabPress?.(tab)}
              onLayout={({ nativeEvent: { layout } }) => {
                leftEdges.current[tab.id] = layout.x;
                if (tab.id === tabs.at(-1)?.id) rowEnd.current = layout.x + layout.width;
              }}
            >
              <Label selected={tab.id === activeTab}>{tab.name || (tab.label ? t(tab.label) : '')}</Label>
            </StyledTouchableOpacity>
          ))}
        </Row>
      </TabScroller>
    </Container>
  );
}
