import { Image } from 'expo-image';
import { useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import Animated, { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { reportPagePath, usePushNotificationTracking, ZuRivivere } from '@/core/tracking';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { sendSojernTracking } from '@/data/store/app';
import { LimitedTimeCoupon } from '@/features/product/blocks/LimitedTimeCoupon';
import { navigate, ROUTE_NAME_MAP, useIsFocused, useRouteParams, useScrollToTop } from '@/navigation';
import { addBackKeyListener } from '@/platform/backKey';
import { type FlashMessageHandle, FlashMessageLayer } from '@/ui/widgets/FlashMessageLayer';
import { type CountryBanner, CountryList } from '../sections/CountryList';
import { ErrorGuard } from '../sections/ErrorGuard';
import { HistoryList } from '../sections/HistoryList';
import { HomeHeader } from '../sections/HomeHeader';
import { sendClickSearchButtonTracking, trackHomeView } from '../sections/homeTracking';
import { IconList } from '../sections/IconList';
import { IndexFeaturedSliders } from '../sections/IndexFeaturedSliders';
import { LineSection } from '../sections/LineSection';
import { OVFeature } from '../sections/OVFeature';
import { Search } from '../sections/Search';
import { SpecialList } from '../sections/SpecialList';
import { TCSection } from '../sections/TCSection';
import { useCommitOnReturn, useDateWindow } from '../sections/useHomeSearch';
import { Background, Container, fill } from './IndexView.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Index: {
      /** "Success" after a payment: the choices of that booking don't start a search. */
      from?: string;
      trackingObject?: Record<string, unknown>;
    };
  }
}

/** The home screen. */
export function IndexView() {
  const { from } = useRouteParams(ROUTE_NAME_MAP.INDEX);
  const { top } = useSafeAreaInsets();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useScrollOffset(scrollView);
  const notices = useRef<FlashMessageHandle>(null);
  // The guest sees the search at once; what lies below it follows right after the first picture.
  const isFirstPictureDrawn = useDeferredValue(true, false);

  useHomeReports();
  useCommitOnReturn(from !== undefined);
  useDateWindow(false);
  useDateWindow(true);
  useStayOnBackKey();
  useScrollToTop(scrollView);

  return (
    <Container>
      <Animated.ScrollView
        ref={scrollView}
        testID="home-scroll"
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
      >
        <Background $topInset={top}>
          <Image source={require('../../../../assets/images/home-background.webp')} style={fill} contentFit="cover" />
          <Search />
        </Background>
        <LimitedTimeCoupon showFlashMessage={(message) => notices.current?.showMessage(message)} />
        {isFirstPictureDrawn && <Sections />}
      </Animated.ScrollView>
      <HomeHeader scrollY={scrollY} />
      <FlashMessageLayer ref={notices} />
    </Container>
  );
}

function Sections() {
  const { locale } = useLocale();
  const history = useAppSelector((state) => state.app.browsingHistory[locale]);
  const criteria = useAppSelector((state) => state.search.criteria);
  const isChinese = locale === LOCALE_ZH_TW;

  function onPressCountryItem({ code, countryNameEn }: CountryBanner) {
    ZuRivivere.logEvent('Index_Click_Country_Banner', { country: countryNameEn });
    sendClickSearchButtonTracking(criteria);
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.MAIN_STACK,
      params: { screen: ROUTE_NAME_MAP.DEST, params: { country: code } },
    });
  }

  return (
    <>
      <IconList />
      <ErrorGuard>
        <SpecialList />
      </ErrorGuard>
      {!isChinese && <CountryList onPressItem={onPressCountryItem} />}
      {!!history?.length && <HistoryList historyData={history} />}
      {isChinese && (
        <>
          <IndexFeaturedSliders />
          <TCSection />
          <LineSection />
        </>
      )}
      <OVFeature />
    </>
  );
}

/** Tells analytics that the screen shows, once, and segmentation its language each time that changes. */
function useHomeReports() {
  const { trackingObject } = useRouteParams(ROUTE_NAME_MAP.INDEX);
  const { locale } = useLocale();
  const dispatch = useAppDispatch();
  const hasHistory = useAppSelector((state) => Boolean(state.app.browsingHistory[locale]?.length));

  usePushNotificationTracking();
  const report = useEffectEvent(() => {
    trackHomeView({ locale, hasHistory, trackingObject });
    dispatch(sendSojernTracking('HOME_PAGE', { et: 'hp' }));
  });
  useEffect(() => report(), []);

  useEffect(() => {
    reportPagePath(`/${locale}`);
  }, [locale]);
}

/** There is nothing behind the home screen. */
function useStayOnBackKey() {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? addBackKeyListener(() => true) : undefined), [isFocused]);
}
