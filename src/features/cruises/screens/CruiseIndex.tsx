/*
 * Loads the editors' page for the current language and puts a cruise search on top of it. The
 * search works on an editable copy of the stored criteria, which the search bar shows and the
 * sheet changes. A press on the bar opens the sheet if port and route are known, otherwise the
 * port picker. Only search() writes the copy back to the store, after which the cruise list opens.
 * An effect reports the view once the page has loaded.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, useWindowDimensions } from 'react-native';

import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE } from '@/core/utils';
import { api } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import { CONTACT_TEL_EXT } from '@/data/rules/customerService';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { Footer } from '@/features/content/blocks/Footer';
import { openLink } from '@/features/content/blocks/openLink';
import { toList } from '@/features/content/blocks/toList';
import { usePromotionHeader } from '@/features/content/blocks/usePromotionHeader';
import { CruiseSearchBar } from '@/features/search/blocks/CruiseSearchBar';
import { SEARCH_BAR_TYPE } from '@/features/search/blocks/searchBarType';
import { useEditableCopy } from '@/features/search/blocks/useEditableCopy';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { CATEGORY_TYPE } from '@/ui/categoryPictures';
import { ImageSwiper } from '@/ui/widgets/ImageSwiper';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { CruiseEditSheet } from '../CruiseEditSheet';
import { BrandSection } from '../landing/BrandSection';
import { BusinessSections } from '../landing/BusinessSections';
import { CurationSections } from '../landing/CurationSections';
import { CRUISE_CATEGORY, reportCruisePage, reportCruiseSearch } from '../landing/cruisePageReports';
import { FAQSection } from '../landing/FAQSection';
import { HeroBanner } from '../landing/HeroBanner';
import { ValueSection } from '../landing/ValueSection';
import { PageNotFound } from '../PageNotFound';
import {
  BannerCarouselContainer,
  Container,
  CurationContainer,
  SearchBarContainer,
  SpacingView,
} from './CruiseIndex.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    CruiseIndex: {
      /** A curated section to scroll to, and the tab to open there. */
      segment?: string | null;
      tab?: string | null;
      trackingObject?: TrackingObject;
      title?: string;
    };
  }
}

/**
 * The size at which a banner is drawn; the swiper's height and scale below are both derived from
 * it.
 */
const BANNER = { width: 343, height: 108 };

/** The way into cruises: a search, and what editors recommend. */
export function CruiseIndex() {
  const { t, locale } = useLocale();
  const { width } = useWindowDimensions();
  const { title, segment, tab, trackingObject } = useRouteParams(ROUTE_NAME_MAP.CRUISE_INDEX);
  const { criteria: stored, setCriteria } = useCruiseCriteriaStore();
  // Only a search commits what is changed in the sheet.
  const [criteria, changeCriteria] = useEditableCopy(stored);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // Shared with the curated sections, which need the scroll view to bring the linked section into
  // sight.
  const scroller = useRef<ScrollViewInstance>(null);
  // No brand belongs to this page, so its reports carry null as the creative name.
  const visit = { trackingObject, locale };

  // Editors change the page at any time, so each visit reads it anew.
  const { data: page, isPending } = useQuery({
    queryKey: ['CruiseIndex', locale],
    // The language is part of the key above, so each language is fetched and kept as a page of its
    // own.
    queryFn: async () => (await api.cruise.fetchCruiseIndexData({ locale })).data,
    gcTime: 0,
  });

  // A title from the link wins over the general one. Like the effect below, this hook must run
  // before the early returns.
  usePromotionHeader(title || t('view.label.host_type_cruise'), () => `${envConfig.WEB_DOMAIN}zh-tw/cruise`);

  // Reads the language and tracking object at the time of the call, so the effect alone decides
  // when a view counts.
  const reportView = useEffectEvent(() =>
    reportCruisePage(
      { eventName: TRACKING_EVENT.CRUISE_INDEX_PAGE, path: 'cruise', title: 'Cruise index page' },
      visit,
    ),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language or campaign is another view.
  useEffect(() => {
    // Waits for the page, so neither loading nor a failed request is reported as a view.
    if (page) reportView();
  }, [page, locale, trackingObject]);

  if (isPending) return <NativeLoading />;
  // Once nothing is pending, a missing page means that the request failed or brought no data.
  if (!page) {
    return (
      <Container>
        <PageNotFound />
      </Container>
    );
  }

  // Dates are not asked for here: port and route are enough for the sheet, and if either is
  // missing the guest starts over at the port picker.
  function startSearch() {
    if (criteria.portId && criteria.routeId) {
      setIsSheetOpen(true);
      return;
    }
    // No criteria are passed, so the pickers lead on from port to route to dates instead of
    // handing a choice back.
    const params = { initial: true };
    navigate(ROUTE_NAME_MAP.CRUISE_SEARCH_STACK, { screen: ROUTE_NAME_MAP.PORT_PICKER, params });
    ZuRivivere.logEvent(TRACKING_EVENT.CLICK_SEARCH_CRUISE);
  }

  // Runs from the sheet's search button and is the only place on this page that commits the edited
  // criteria.
  function search() {
    // This comes before the navigation, because the list is opened with a time alone and gets no
    // criteria through its params.
    setCriteria(criteria);
    reportCruiseSearch(TRACKING_EVENT.SEARCH_CLICK_CRUISE_DATE, criteria, visit);
    // The time makes the params differ from those of an earlier search, even if the criteria are
    // the same.
    navigate(ROUTE_NAME_MAP.MAIN_STACK, { screen: ROUTE_NAME_MAP.CRUISE_LIST, params: { updateAt: Date.now() } });
    setIsSheetOpen(false);
  }

  // The section is left out unless it has at least one card; a title alone does not show it.
  const { valueSection } = page;
  // A banner without a link is still shown, but a press on it does nothing.
  const banners = toList(page.banners);
  const sections = toList(page.curateSections);
  // Each banner is laid out at full window width and then scaled down. At a width of 375 the
  // height is 375 * 108 / 343, about 118, and the scale is about 0.915, which gives 343 by 108
  // again. Neighbouring banners get the same scale, so all have one size.
  const scale = BANNER.width / width;
  return (
    <Container testID="cruise-index-page">
      <ScrollView ref={scroller} testID="cruise-index-scroll">
        <HeroBanner title={page.heading?.title ?? ''} />
        <SearchBarContainer>
          <CruiseSearchBar type={SEARCH_BAR_TYPE.INDEX_CRUISE} criteria={criteria} onPress={startSearch} />
        </SearchBarContainer>
        {banners.length > 0 && (
          <BannerCarouselContainer>
            <ImageSwiper
              images={banners.map(({ imageUrl, linkUrl }) => ({ url: imageUrl, link: linkUrl }))}
              type={CATEGORY_TYPE.DEFAULT}
              width={width}
              height={(width * BANNER.height) / BANNER.width}
              mode="parallax"
              modeConfig={{ scale, adjacentScale: scale, offset: 40 }}
              loop
              interval={3000}
              borderRadius={8}
              showDirectionBtn={false}
              dotBottomPosition={-8}
              testIDPrefix="cruise-banner"
              onPressImage={({ link }) =>
                () =>
                  link && openLink(link)
                }
            />
          </BannerCarouselContainer>
        )}
        {sections.length > 0 && (
          <CurationContainer>
            <CurationSections sections={sections} scrollViewRef={scroller} segment={segment} tab={tab} />
          </CurationContainer>
        )}
        <BrandSection {...page.brandSection} />
        {!!valueSection?.cards?.length && <ValueSection {...valueSection} />}
        <FAQSection faq={page.faq} />
        <BusinessSections page={page} {...visit} />
        <SpacingView />
      </ScrollView>
      <Footer
        ext={CONTACT_TEL_EXT[BNB_TYPE.CRUISE]}
        itemCategory={CRUISE_CATEGORY}
        creativeName={null}
        trackingObject={trackingObject}
      />
      <CruiseEditSheet
        criteria={criteria}
        onChange={changeCriteria}
        isVisible={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
        onSearch={search}
      />
    </Container>
  );
}
