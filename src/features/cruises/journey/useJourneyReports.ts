import { useEffect, useEffectEvent } from 'react';

import { useLocale } from '@/core/locale';
import { reportPagePath, TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import type { JourneyPageData, PromotionPageConfig } from '@/data/http';
import { reportPromotion, trackPromotionPage } from '@/features/content/blocks/promotionTracking';
import { findBlock, JOURNEY_BODY } from './journeyBody';

type Visit = { type: string; journey: JourneyPageData | undefined; promotion: PromotionPageConfig | undefined };

/** Reports a visit of a journey page. */
export function useJourneyReports({ type, journey, promotion }: Visit): void {
  const { locale } = useLocale();
  const gaEventKey = promotion?.gaEventKey;

  useEffect(() => {
    reportPagePath(`/journey/${type}`);
  }, [type]);

  const trackPage = useEffectEvent(() => {
    const page = { eventName: TRACKING_EVENT.PAGE_VIEW_JOURNEY_PAGE, path: `journey/${type}`, title: 'Journey page' };
    trackPromotionPage({ ...page, gaEventKey, locale });
  });
  useEffect(() => {
    if (promotion) trackPage();
  }, [promotion]);

  const reportView = useEffectEvent(() => {
    ZuRivivere.logEvent(`Journey_${gaEventKey}`, { locale });
    const mainTab = journey?.tabs?.[0]?.id ?? null;
    const subTab = findBlock(journey, JOURNEY_BODY.SECTION_B).tabs?.[0]?.id ?? null;
    reportPromotion({ type, mainTab, subTab, isJourney: true });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tabs are reported once the page's content is known.
  useEffect(() => {
    if (gaEventKey) reportView();
  }, [gaEventKey, journey]);
}
