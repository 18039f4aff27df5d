import { useEffect, useEffectEvent, useState } from 'react';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { reportPagePath, usePushNotificationTracking } from '@/core/tracking';
import type { TrackingObject } from '@/data/links';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { clearSpecial, fetchSpecial } from '@/data/store/special';
import { useAppLoadingWhile } from '@/data/useAppLoading';
import { isBookingOpen, useIsFocused, useRouteParams, useWayHome } from '@/navigation';
import { OVModal } from '@/ui/widgets/OVModal';
import { PageView } from '../special/PageView';
import { trackSpecialView } from '../special/specialTracking';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Special: {
      id: string;
      /** Tabs and options to begin with, joined by ",". */
      filters?: string | null;
      anchor?: string;
      trackingObject?: TrackingObject;
    };
  }
}

/** A campaign that editors put together. */
export function Special() {
  usePushNotificationTracking();
  const { id, filters } = useRouteParams('Special');
  // A link may ask for another page while this one is open.
  return <Campaign key={JSON.stringify([id, filters])} />;
}

function Campaign() {
  const { id, filters, trackingObject } = useRouteParams('Special');
  const { t, locale } = useLocale();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const goHome = useWayHome();
  const { pageId, loading, specialData } = useAppSelector((state) => state.special);
  const criteria = useAppSelector((state) => state.search.criteria);
  const [inputFilters, setInputFilters] = useState(() => (filters ? filters.split(',') : []));

  const open = useEffectEvent(() => {
    reportPagePath(`/special/${id}`);
    trackSpecialView({ id, criteria, locale, trackingObject });
  });
  useEffect(() => {
    open();
    return () => dispatch(clearSpecial());
  }, [dispatch]);
  useEffect(() => {
    // Another special page, opened above a booking, takes this one's record away.
    if (isFocused && pageId !== id) dispatch(fetchSpecial(id));
  }, [dispatch, isFocused, pageId, id]);
  useAppLoadingWhile(loading);

  // Under another screen only the choice is kept: the guest comes back to the top of the page.
  if (!isFocused || loading || !specialData) return null;
  return (
    <>
      <PageView data={specialData} inputFilters={inputFilters} handleFilters={setInputFilters} />
      <OVModal
        isVisible={locale !== LOCALE_ZH_TW}
        message={t('app.alert.no_locale_content')}
        positiveButton={{
          text: t(isBookingOpen() ? 'global.button.back' : 'alert.button.back_home'),
          onPress: goHome,
        }}
      />
    </>
  );
}
