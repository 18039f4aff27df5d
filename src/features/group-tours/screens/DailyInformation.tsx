import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  useWindowDimensions,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { JourneyDay } from '@/data/http';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { type BlockPosition, getTabBarStyle, scrollspyHandler, ViewPageTabBar } from '@/ui/widgets/detailPage';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { DayDetailSection } from '../blocks/DayDetailSection';
import { getDayLabel } from '../blocks/itineraryMeasures';
import { Area, Cover, Days, Screen } from './DailyInformation.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    DailyInformation: {
      daily: JourneyDay[];
      /** The day to start at, as its tab names it: "DAY 3". */
      initialTab: string;
      title: string;
    };
  }
}

const SETTLE_MS = 500;
/** A picture that neither comes nor fails must not hide the itinerary for good. */
const MAX_WAIT_MS = 10_000;

/** A tour's whole itinerary, with a tab for each day. */
export function DailyInformation() {
  const { daily, initialTab } = useRouteParams(ROUTE_NAME_MAP.DAILY_INFORMATION);
  const { height: windowHeight } = useWindowDimensions();
  const { top: statusBarHeight } = useSafeAreaInsets();
  const tabs = daily.map((_, index) => ({ id: getDayLabel(index), name: getDayLabel(index) }));
  const scroller = useRef<ScrollViewInstance>(null);
  const positions = useRef<BlockPosition[]>(tabs.map(({ id }) => ({ key: id, top: 0, bottom: 0 })));
  const isTabScrolling = useRef(false);
  const [activeTab, setActiveTab] = useState(getDayLabel(0));
  const [loadedPhotos, setLoadedPhotos] = useState(0);
  const [isLoading, setIsLoading] = useState(true);
  const hasPhotos = loadedPhotos >= daily.filter(({ photoUrl }) => photoUrl).length;

  function scrollTo(day: string, animated: boolean) {
    const block = positions.current.find(({ key }) => key === day);
    if (block) scroller.current?.scrollTo({ y: block.top, animated });
  }

  const start = useEffectEvent(() => scrollTo(initialTab, false));
  useEffect(() => {
    // The days have their places once their pictures have heights.
    const timer = setTimeout(
      () => {
        setIsLoading(false);
        start();
      },
      hasPhotos ? SETTLE_MS : MAX_WAIT_MS,
    );
    return () => clearTimeout(timer);
  }, [hasPhotos]);

  function pressTab({ id }: { id: string }) {
    isTabScrolling.current = true;
    setTimeout(() => {
      isTabScrolling.current = false;
    }, SETTLE_MS);
    setActiveTab(id);
    scrollTo(id, true);
  }

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    scrollspyHandler({
      event: nativeEvent,
      windowHeight,
      blockPositionMap: positions.current,
      setActiveTab,
      statusBarHeight,
      isScrolling: isTabScrolling.current,
      hasOffset: false,
    });

  return (
    <Screen testID="daily-information">
      <ViewPageTabBar
        tabs={tabs}
        activeTab={activeTab}
        style={getTabBarStyle({ isShadow: true, statusBarHeight })}
        onTabPress={pressTab}
      />
      <Area>
        <Days
          ref={scroller}
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={followScroll}
          onMomentumScrollEnd={followScroll}
        >
          {daily.map((day, index) => (
            <DayDetailSection
              key={index}
              index={index}
              daysLength={daily.length}
              dailyData={day}
              imageOnLoadEnd={() => setLoadedPhotos((count) => count + 1)}
              onLayout={(position) => {
                positions.current[index] = position;
              }}
            />
          ))}
        </Days>
        {!!isLoading && (
          <Cover>
            <NativeLoading />
          </Cover>
        )}
      </Area>
    </Screen>
  );
}
