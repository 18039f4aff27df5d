/*
 * Loads the page of all cruise lines for the current language and shows one of them, with tabs to
 * switch. The route's brand is only the first choice; after that the selected state leads, and
 * from it come the line shown, the shared link and the reports. When the data arrives, an effect
 * reports the view and moves a selection that matches no line to the first line. Each further
 * choice is reported by the same effect.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';

import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { TRACKING_EVENT } from '@/core/tracking';
import { BNB_TYPE } from '@/core/utils';
import { api } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import { CONTACT_TEL_EXT } from '@/data/rules/customerService';
import { Footer } from '@/features/content/blocks/Footer';
import { toList } from '@/features/content/blocks/toList';
import { usePromotionHeader } from '@/features/content/blocks/usePromotionHeader';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { Tabs } from '@/ui/widgets/Tabs';
import { BrandHeading } from '../landing/BrandHeading';
import { BusinessSections } from '../landing/BusinessSections';
import { CurationSections } from '../landing/CurationSections';
import { CRUISE_CATEGORY, reportCruisePage } from '../landing/cruisePageReports';
import { FAQSection } from '../landing/FAQSection';
import { PageNotFound } from '../PageNotFound';
import { Container, CurationContainer, SpacingView } from './CruiseIndex.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    CruiseBrand: {
      /** The cruise line to show first. */
      brand?: string;
      /** A curated section to scroll to, and the tab to open there. */
      segment?: string | null;
      tab?: string | null;
      trackingObject?: TrackingObject;
      title?: string;
    };
  }
}

/** The cruise lines on sale, one at a time. */
export function CruiseBrand() {
  const { brand } = useRouteParams(ROUTE_NAME_MAP.CRUISE_BRAND);
  // A link may ask for another line while this page is open.
  return <CruiseLines key={brand} />;
}

function CruiseLines() {
  const { t, locale } = useLocale();
  const { brand, segment, tab, trackingObject, title } = useRouteParams(ROUTE_NAME_MAP.CRUISE_BRAND);
  // This may be undefined or name a line that is not on sale, so the render below reads the line
  // found, not this id.
  const [selected, setSelected] = useState(brand);
  const scroller = useRef<ScrollViewInstance>(null);
  // Reports carry the selected id, even while the page already shows the first line in its place.
  const visit = { trackingObject, locale, brand: selected };

  // Editors change the page at any time, so each visit reads it anew.
  const { data: file, isPending } = useQuery({
    queryKey: ['CruiseBrand', locale],
    // The language is part of the key above, so a change of language loads its own page instead of
    // showing the former one.
    queryFn: async () => (await api.cruise.fetchCruiseBrandData({ locale })).data,
    gcTime: 0,
  });
  // Entries without info have neither an id nor a name for a tab, so they are left out. While
  // nothing is loaded the list is empty.
  const lines = Object.values(file ?? {}).filter((entry) => entry?.info);
  // An unknown selection falls back to the first line at once, before the effect corrects the
  // state. Only an empty list leaves this undefined.
  const line = lines.find(({ info }) => info.mainTabId === selected) ?? lines[0];

  // A title from the link wins over the general one. This hook and the effect below must stay
  // above the early returns.
  usePromotionHeader(
    title || t('cruise_line_page_app_header'),
    () => `${envConfig.WEB_DOMAIN}zh-tw/cruise/line/${selected ?? ''}`,
  );

  // As an effect event it reads the latest selection, line and visit when it is called, without
  // making the effect run again for each of them.
  const reportView = useEffectEvent(() => {
    const page = { eventName: TRACKING_EVENT.CRUISE_BRAND_PAGE, path: `cruise/line/${selected ?? ''}` };
    // Say the lines are A and B and the link names X: X is reported, the selection becomes A, and
    // the effect runs again and reports A. Now the ids agree and it stops.
    reportCruisePage({ ...page, title: 'Cruise brand page' }, visit);
    // A line that is not on sale is reported once, and the first one after it.
    if (line && line.info.mainTabId !== selected) setSelected(line.info.mainTabId);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language or campaign is another view.
  useEffect(() => {
    // Nothing is reported before the page has loaded, so a failed request leaves no view behind.
    if (file) reportView();
  }, [file, selected, locale, trackingObject]);

  if (isPending) return <NativeLoading />;
  // A failed request ends here as well as a page without lines, because both leave the list empty
  // once nothing is pending.
  if (!line) {
    return (
      <Container>
        <PageNotFound />
      </Container>
    );
  }

  // Tabs and footer use the id of the line really shown, which differs from the selection for a
  // moment after a fallback.
  const lineId = line.info.mainTabId;
  // These sections are keyed by the line below, so a switch of lines mounts them anew and no state
  // of the former line stays.
  const sections = toList(line.curateSections);
  return (
    <Container testID="cruise-brand-page">
      <ScrollView ref={scroller} testID="cruise-brand-scroll">
        <Tabs
          isBand
          value={lineId}
          options={lines.map(({ info }) => ({ value: info.mainTabId, label: info.name }))}
          onPress={setSelected}
        />
        {!!line.heading && <BrandHeading heading={line.heading} />}
        {sections.length > 0 && (
          <CurationContainer>
            <CurationSections key={lineId} sections={sections} scrollViewRef={scroller} segment={segment} tab={tab} />
          </CurationContainer>
        )}
        <FAQSection faq={line.faq} />
        <BusinessSections page={line} {...visit} />
        <SpacingView />
      </ScrollView>
      <Footer
        ext={CONTACT_TEL_EXT[BNB_TYPE.CRUISE]}
        itemCategory={CRUISE_CATEGORY}
        creativeName={lineId}
        trackingObject={trackingObject}
      />
    </Container>
  );
}
