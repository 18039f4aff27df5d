import { envConfig } from '@/core/config';
import { GA_STANDARD_EVENT, generateViewPromotion, ITEM_KEY, TrackingStorage, ZuRivivere } from '@/core/tracking';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';

type TabsView = { type: string; mainTab?: string | null; subTab?: string | null; isJourney?: boolean };

/** Reports which tabs of a package or journey page the guest sees. */
export function reportPromotion({ type, ...view }: TabsView): void {
  generateViewPromotion({ urlName: type, ...view })
    .then((payload) => ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_PROMOTION, payload))
    .catch(() => undefined);
}

type PageView = { eventName: string; path: string; title: string; gaEventKey?: string; locale: string };

/** Reports the page to the segmentation service. */
export function trackPromotionPage({ eventName, path, title, gaEventKey, locale }: PageView): void {
  TrackingStorage.getAll()
    .then((stored) => {
      const data = JSON.stringify({
        locale: stored[ITEM_KEY.LOCALE] || locale,
        aff_id: Number(stored[ITEM_KEY.AFF_ID]) || null,
        key: gaEventKey || null,
      });
      segmentation.trackEvent({
        ...OSGEventBuilder.custom(eventName, data),
        location: `${envConfig.DEEP_LINK_SCHEME}://${path}`,
        locationTitle: title,
      });
    })
    .catch(() => undefined);
}
