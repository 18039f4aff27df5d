import { envConfig } from '@/core/config';
import { GA_STANDARD_EVENT, generateViewPromotion, ITEM_KEY, TrackingStorage, ZuRivivere } from '@/core/tracking';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';

/** Reports which tabs of a package page the guest sees. */
export function reportPromotion(type: string, mainTab: string | undefined, subTab: string | undefined): void {
  generateViewPromotion({ urlName: type, mainTab, subTab })
    .then((payload) => ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_PROMOTION, payload))
    .catch(() => undefined);
}

type PackageView = { type: string; gaEventKey: string; locale: string };

/** Reports the page to the segmentation service. */
export function trackPackagePage({ type, gaEventKey, locale }: PackageView): void {
  TrackingStorage.getAll()
    .then((stored) => {
      const data = JSON.stringify({
        locale: stored[ITEM_KEY.LOCALE] || locale,
        aff_id: Number(stored[ITEM_KEY.AFF_ID]) || null,
        key: gaEventKey || null,
      });
      segmentation.trackEvent({
        ...OSGEventBuilder.custom('Package_Page', data),
        location: `${envConfig.DEEP_LINK_SCHEME}://package/${type}`,
        locationTitle: 'Package page',
      });
    })
    .catch(() => undefined);
}
