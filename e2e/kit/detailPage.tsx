// biome-ignore-all lint/correctness/noReactNativeRawText: the kit's parts are texts themselves.
import { useRef, useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';

import {
  Block,
  BlockDivider,
  type BlockPosition,
  BlockSpace,
  BlockTitle,
  getTabBarStyle,
  SectionContent,
  SectionTitle,
  StarIconShow,
  StarTopWrapper,
  scrollspyHandler,
  TopWrapper,
  usePageHeaderAnimation,
  ViewPageTabBar,
} from '@/ui/widgets/detailPage';
import { Header } from '@/ui/widgets/Header';

/**
 * The name doubles as the id, which links a tab to its block and to the block's measured position.
 */
const TABS = ['Overview', 'Reviews', 'Rooms', 'Facilities', 'Rules', 'Policies'].map((name) => ({ id: name, name }));
/**
 * Both header inputs below come from this height: 240 - 56 = 184.
 */
const GALLERY_HEIGHT = 240;
const noop = () => {};

export function DetailPage() {
  const { height: windowHeight } = useWindowDimensions();
  // Set from two sides: by a press on a tab and by the scrollspy. A press marks the tab but does
  // not scroll to its block.
  const [activeTab, setActiveTab] = useState('Overview');
  // A ref rather than state, because measuring a block need not draw the page again.
  const blocks = useRef<BlockPosition[]>([]);
  const { styles, scrollHandler } = usePageHeaderAnimation({
    endInput: GALLERY_HEIGHT - 56,
    middleInput: GALLERY_HEIGHT - 56,
    // Runs when the scrolling comes to rest and reads the ref at that moment, so it works with the
    // latest measurements.
    onMomentumEnd: (event) =>
      scrollspyHandler({
        event,
        windowHeight,
        blockPositionMap: blocks.current,
        setActiveTab,
        statusBarHeight: 0,
        isScrolling: false,
      }),
  });

  // The sticky index counts the scroll view's children from zero: the picture is 0 and the tab bar
  // 1. A child put before the bar would move the stickiness to the wrong one. The header lies
  // outside, over the page, and takes its look from the scroll animation.
  return (
    <View style={{ flex: 1 }}>
      <Animated.ScrollView testID="page" onScroll={scrollHandler} scrollEventThrottle={16} stickyHeaderIndices={[1]}>
        <View style={{ height: GALLERY_HEIGHT, backgroundColor: '#6ccfeb' }} />
        <ViewPageTabBar
          tabs={TABS}
          activeTab={activeTab}
          style={getTabBarStyle({ isShadow: false, statusBarHeight: 0 })}
          onTabPress={(tab) => setActiveTab(tab.id)}
        />
        {TABS.map(({ id }) => (
          <View
            key={id}
            onLayout={({ nativeEvent: { layout } }) => {
              // A block may be measured again, so its earlier entry is dropped before the new one
              // goes in. Sorting by top keeps page order whatever the order of the measurements. A
              // block at y 300 that is 500 high is stored as top 300, bottom 800.
              blocks.current = [
                ...blocks.current.filter(({ key }) => key !== id),
                { key: id, top: layout.y, bottom: layout.y + layout.height },
              ].sort((a, b) => a.top - b.top);
            }}
          >
            <Block>
              <TopWrapper>
                <Text>Hotel</Text>
                <StarTopWrapper>{StarIconShow(4)}</StarTopWrapper>
              </TopWrapper>
              <BlockTitle>{id}</BlockTitle>
              <SectionTitle>Section</SectionTitle>
              <SectionContent style={{ height: 300 }}>Content</SectionContent>
            </Block>
            <BlockDivider />
            <BlockSpace />
          </View>
        ))}
      </Animated.ScrollView>
      <Animated.View style={[{ position: 'absolute', top: 0, right: 0, left: 0 }, styles.headerStyles]}>
        <Header title="Hotel" onLeftButtonPressed={noop} />
      </Animated.View>
    </View>
  );
}
