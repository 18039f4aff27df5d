import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  useWindowDimensions,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { JourneyDay } from '@/data/http';
import { DayDetailSection } from '@/features/activities/blocks/DayDetailSection';
import { getDayLabel } from '@/features/activities/blocks/itineraryMeasures';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { createBlockPositions, getTabBarStyle, scrollspyHandler, ViewPageTabBar } from '@/ui/widgets/detailPage';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { Area, Cover, Days, Screen, Scroller } from './DailyInformation.styles';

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
  const [days] = useState(createBlockPositions);
  const isTabScrolling = useRef(false);
  const [activeTab, setActiveTab] = useState(getDayLabel(0));
  const [loadedPhotos, setLoadedPhotos] = useState(0);
  const [isLoading, setIsLoading] = useState(true);
  const hasPhotos = loadedPhotos >= daily.filter(({ photoUrl }) => photoUrl).length;

  // A list rests on whole pixels, and the day that it was scrolled to must count as reached.
  const measureDays = () => days.getAll().map((day) => ({ ...day, top: Math.trunc(day.top) }));

  function scrollTo(day: string, animated: boolean) {
    const block = measureDays().find(({ key }) => key === day);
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
      blockPositionMap: measureDays(),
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
        <Scroller
          ref={scroller}
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={followScroll}
          onMomentumScrollEnd={followScroll}
        >
          <Days ref={(view) => days.setPageTop(view)} collapsable={false}>
            {daily.map((day, index) => (
              <DayDetailSection
                key={index}
                index={index}
                daysLength={daily.length}
                dailyData={day}
                imageOnLoadEnd={() => setLoadedPhotos((count) => count + 1)}
                onLayout={days.register(getDayLabel(index))}
              />
            ))}
          </Days>
        </Scroller>
        {!!isLoading && (
          <Cover>
            <NativeLoading />
          </Cover>
        )}
      </Area>
    </Screen>
  );
}
