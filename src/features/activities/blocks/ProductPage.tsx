/*
 * Draws the frame that product pages share: a scroll view with the gallery, the tab bar, the
 * overview and the caller's sections, followed by the bars and buttons that stay put while it
 * scrolls. Scroll position, active tab and survey state all come in through `page`, and the frame
 * reports layouts, scrolling and tab presses back to it.
 */
import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import type { ActivityRecord } from '@/data/http';
import { useAppSelector } from '@/data/store';
import { PhotoGallery } from '@/features/product/blocks/page/PhotoGallery';
import { Survey } from '@/features/product/blocks/page/Survey';
import { CATEGORY_TYPE } from '@/ui/categoryPictures';
import { getTabBarStyle, ViewPageTabBar } from '@/ui/widgets/detailPage';
import { Navbar } from '../page/Navbar';
import { Overview } from '../page/Overview';
import { TAB_ITEM_MAP } from './activityPage';
import { Container, FooterSpace, Section } from './activityPage.styles';
import type { ProductTab } from './DynamicContents';
import type { useProductPage } from './useProductPage';

type ProductPageProps = {
  product: ActivityRecord;
  /**
   * The caller runs `useProductPage` and hands over its result, so the sections in `children` can
   * register with the same `blocks` as the overview does here.
   */
  page: ReturnType<typeof useProductPage>;
  tabs: ProductTab[];
  surveyLink: string;
  /** Its scrolling part has the same id with "-scroll". */
  testID: string;
  /** The sections after the overview. */
  children: ReactNode;
  bottomBar?: ReactNode;
  contact?: ReactNode;
};

/** What the pages of activities, tours and cruises have in common. */
export function ProductPage(props: ProductPageProps) {
  const { product, page, tabs, surveyLink, testID, children, bottomBar, contact } = props;
  const { scroller, blocks, activeTab, survey, header } = page;
  const { locale } = useLocale();
  const { top } = useSafeAreaInsets();
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  // Shared by both forms of the survey. The section depends on the locale, the popup on
  // `survey.isOpen` alone.
  const question = { link: surveyLink, bnbTypeName: product.type.name };

  // `stickyHeaderIndices` counts the direct children of the scroll view: the gallery is 0 and the
  // tab bar 1. A child added before the tab bar would stick in its place. `collapsable={false}`
  // keeps Android from flattening the view whose ref marks the page's top.
  return (
    <Container testID={testID}>
      <Animated.ScrollView
        ref={scroller as never}
        testID={`${testID}-scroll`}
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        onScroll={header.scrollHandler}
      >
        <Section noMargin ref={(view) => blocks.setPageTop(view)} collapsable={false}>
          <PhotoGallery bnb={product} type={CATEGORY_TYPE.ACTIVITY} />
        </Section>
        <ViewPageTabBar
          tabs={tabs}
          activeTab={activeTab}
          style={getTabBarStyle({ isShadow: false, statusBarHeight: top })}
          onTabPress={page.openTab}
        />
        <Section noMargin onLayout={page.register(TAB_ITEM_MAP.overview)}>
          <Overview activity={product} />
        </Section>
        {children}
        {locale === LOCALE_ZH_TW && (
          <Section>
            <Survey type="section" {...question} />
          </Section>
        )}
        <FooterSpace />
      </Animated.ScrollView>
      {!!survey.isOpen && <Survey type="popup" {...question} onPopupClose={survey.close} />}
      {bottomBar}
      <Navbar {...header.styles} activity={product} activityStartDate={startDate} />
      {contact}
    </Container>
  );
}
