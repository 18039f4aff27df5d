/*
 * Draws a train promotion page from one loaded config: banners and header text, a band of tabs
 * that sticks, themed card sections, hot spots, FAQ and a footer. The route picks the selected tab
 * and, through `hash`, the section to scroll to. Sections record their tops as they are laid out,
 * and a delayed effect reads those tops once the page is focused and loaded. Pressing a tab leads
 * away from here rather than swapping the content in place.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';

import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { PACKAGE_TYPE } from '@/data/rules/groupAndCruise';
import { navigate, ROUTE_NAME_MAP, useIsFocused, useRouteParams } from '@/navigation';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { FAQSection } from '../blocks/FAQSection';
import { Footer } from '../blocks/Footer';
import { openLink } from '../blocks/openLink';
import { PROMOTION_PAGE_TYPES, useTHSRPromotionConfig } from '../blocks/promotionPages';
import { usePromotionHeader } from '../blocks/usePromotionHeader';
import { CardSection } from '../CardSection';
import { HotSpotSection } from '../HotSpotSection';
import { InfoSection } from '../InfoSection';
import { TabList } from '../TabList';
import { Page } from './Package.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /**
     * Both are optional, so the page has to work when it is opened with neither.
     */
    THSRPromotionPage: { mainTab?: string; hash?: string };
  }
}

/**
 * Taken off a section's top when scrolling, because the stuck band covers that much of the view: a
 * section at 600 is scrolled to 552. It has to match the height at which the band is drawn.
 */
const TAB_BAND_HEIGHT = 48;
/** The page slides in and is laid out before it can scroll to a section. */
const LAYOUT_MS = 100;

/** Train tickets with a stay: everything on this page comes from its file. */
export function THSRPromotionPage() {
  const { locale } = useLocale();
  const { mainTab, hash } = useRouteParams(ROUTE_NAME_MAP.THSR_PROMOTION_PAGE);
  const { data: file, isPending } = useTHSRPromotionConfig();
  const isFocused = useIsFocused();
  const scroller = useRef<ScrollViewInstance>(null);
  // Kept in a ref so that recording a layout renders nothing again. The tops fit `scrollTo` only
  // while the sections are direct children of the scroll view, since `layout.y` is relative to the
  // parent.
  const sectionTops = useRef(new Map<string, number>());

  const tabs = (file?.mainTabs ?? []).map((tab) => ({ ...tab, name: tab.title }));
  // An unknown or absent tab falls back to the first one; without tabs this stays undefined.
  const selected = tabs.find(({ id }) => id === mainTab) ?? tabs[0];
  const gaEventKey = file?.gaEventKey ?? '';
  // Lets a section look its cards up by id. An id without a card is dropped when the section is
  // drawn, and of two cards with one id the later wins.
  const cards = new Map((file?.cards ?? []).map((card) => [card.id, card]));

  usePromotionHeader(selected?.title, () => `${envConfig.WEB_DOMAIN}zh-tw/thsr/`);

  // Reads the current locale without making it a dependency, so a change of language doesn't log
  // the opening a second time.
  const reportOpening = useEffectEvent(() => ZuRivivere.logEvent(`${gaEventKey}_Index_View`, { locale }));
  useEffect(() => {
    if (gaEventKey) reportOpening();
  }, [gaEventKey]);

  // Coming back to the page turns this from false to true again, so the scroll below is repeated
  // on return.
  const isDrawn = isFocused && !isPending;
  useEffect(() => {
    if (!isDrawn) return undefined;
    const timer = setTimeout(() => {
      // A hash that matches no measured section scrolls to the top.
      const top = sectionTops.current.get(hash ?? '');
      scroller.current?.scrollTo({ y: top === undefined ? 0 : top - TAB_BAND_HEIGHT, animated: false });
    }, LAYOUT_MS);
    // Losing focus or getting another hash within the delay cancels the old scroll, so it can't
    // override the newer one.
    return () => clearTimeout(timer);
  }, [isDrawn, hash]);

  function pressTab({ id, url }: { id: string; url?: string }) {
    // A tab's own link goes first; any other tab opens the package screen with its id as the main
    // tab there.
    if (url) openLink(url);
    else {
      navigate(ROUTE_NAME_MAP.MAIN_STACK, {
        screen: ROUTE_NAME_MAP.PACKAGE,
        params: { type: PACKAGE_TYPE.THSR_HOLIDAY, mainTab: id },
      });
    }
  }

  if (isPending) return <NativeLoading />;
  // The sticky index counts the scroll view's direct children from 0, so the tab band must remain
  // the second of them.
  return (
    <Page testID="rail-promotion-page">
      <ScrollView ref={scroller} testID="rail-promotion-scroll" stickyHeaderIndices={[1]}>
        <View>
          <InfoSection
            banners={file?.banners}
            title={file?.header?.title}
            description={file?.header?.description}
            hasLargeDescription
            onBannerPress={(link) => {
              ZuRivivere.logEvent(`${gaEventKey}_Index_Click_Banner`, { group: link });
              openLink(link);
            }}
          />
        </View>
        <View>
          <TabList testID="rail-main-tabs" isBand list={tabs} activeId={selected?.id} onChange={pressTab} />
        </View>
        {(file?.themedSections ?? []).map((section) => (
          <View
            key={section.id}
            testID={`rail-section-${section.id}`}
            onLayout={({ nativeEvent }) => sectionTops.current.set(section.id, nativeEvent.layout.y)}
          >
            <CardSection
              section={section}
              cards={section.cardIds.flatMap((id) => cards.get(id) ?? [])}
              subTabs={file?.subTabs ?? []}
              gaEventKey={gaEventKey}
            />
          </View>
        ))}
        <HotSpotSection hotSpots={file?.hotSpots} gaEventKey={gaEventKey} />
        <FAQSection
          faq={file?.faq}
          gaEventKey={gaEventKey}
          pageType={PROMOTION_PAGE_TYPES.THSR_PROMOTION}
          selectedMainTab={selected}
        />
      </ScrollView>
      <Footer ext={file?.header?.ext} promotionName="thsr" />
    </Page>
  );
}
