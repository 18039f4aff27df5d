/*
 * Reports the two checkout steps to the tracking services. Both wait until the property, room and
 * refund rules are there, and share the fields built by getVisitFields. The first step is a hook
 * that sends once per mounted page to several services; the second is a plain function that sends
 * a single event whenever it is called.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { countNights, getDaysUntil } from '@/core/time';
import { getPeopleCount, TRACKING_EVENT, TrackingStorage, ZuRivivere } from '@/core/tracking';
import { toAlpha3Code } from '@/core/utils';
import { useAppDispatch } from '@/data/store';
import { sendSojernTracking } from '@/data/store/app';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import type { PersonalInfoProps } from '../form/checkSteps';
import { getPricedPeopleCount } from '../form/getCheckFacts';
import { isFreeCancellation } from '../form/priceAndRefundChange';

type Visit = Pick<PersonalInfoProps, 'facts' | 'bnb' | 'room' | 'orderPreview'> & { params: CheckRouteParams };

/**
 * An empty object stands for data that isn't there yet, so it is the number of keys that counts
 * and not whether the object exists.
 */
const isFilled = (record: object) => Object.keys(record).length > 0;

/** Without its refund terms a visit can't be told whole. */
const isReportable = ({ bnb, room, orderPreview }: Visit) =>
  isFilled(bnb) && isFilled(room) && (orderPreview.refundPolicyRules ?? []).length > 0;

/**
 * Two prices are sent side by side, the room's and the order preview's, so that they can be
 * compared. Place names prefer secName and fall back to name, also when secName is an empty text.
 */
function getVisitFields({ bnb, room, orderPreview, facts, params }: Visit) {
  const { area, city, country } = bnb.address ?? {};
  const { checkInDate, checkOutDate } = orderPreview;
  return {
    date_diff: getDaysUntil(checkInDate),
    room_id: params.roomId,
    is_free_cancel: isFreeCancellation({ policies: orderPreview.refundPolicyRules }) ? 1 : 0,
    is_instant: bnb.instantBooking ? 1 : 0,
    viewpage_price: room.priceOverview?.originalRoomTotalPrice,
    checkpage_price: orderPreview.target_price?.originalRoomTotalPrice,
    bnb_id: Number(params.bnbId),
    bnb_type: bnb.bnbTypeNameEn || bnb.bnbTypeName,
    bnb_type_id: Number(facts.isActivity ? bnb.type?.id : bnb.bnbType),
    area: area?.secName || area?.name,
    area_id: area?.id,
    city: city?.secName || city?.name,
    city_id: city?.id,
    country: country?.secName || country?.name,
    country_id: country?.id,
    checkin_date: checkInDate,
    checkout_date: checkOutDate,
    is_subproduct: bnb.isSubProduct ?? false,
  };
}

/** Reports the first step once, as soon as all is known about it. */
export function usePersonalInfoReport(visit: Visit): void {
  const { locale } = useLocale();
  const dispatch = useAppDispatch();
  // A ref, because setting it needs no new render and it keeps its value between renders.
  const isSent = useRef(false);
  const isReady = isReportable(visit);

  // An effect event sees the visit of the latest render without being a dependency, so later
  // changes of the price or facts don't run the effect again.
  const report = useEffectEvent(() => {
    const { bnb, orderPreview, facts, params } = visit;
    const people = getPricedPeopleCount(facts, orderPreview);
    const fields = { step: 'personal_info', ...getVisitFields(visit), people };
    ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_CHECK_PAGE, fields);

    const place = { location: `${envConfig.DEEP_LINK_SCHEME}://check/${params.bnbId}`, locationTitle: 'Check page' };
    const product = { id: Number(bnb.id) || null, name: bnb.name || null };
    segmentation.trackEvent({ ...OSGEventBuilder.addToCart([product]), ...place });
    // Reading the storage is asynchronous, so this event leaves after the others. If it fails,
    // only this event is dropped, without a message.
    TrackingStorage.getAll()
      .then((stored) => {
        // JSON.stringify leaves out undefined keys, so missing values are made null to keep every
        // key in the event. Zero, empty texts and NaN become null as well: an ID that isn't a
        // number is sent as null. A stored locale goes before the app's current one.
        const data = {
          locale: stored.locale || locale || null,
          aff_id: Number(stored.aff_id) || null,
          area: fields.area || null,
          city: fields.city || null,
          country: fields.country || null,
          bnb_id: fields.bnb_id || null,
          bnb_type: fields.bnb_type || null,
          checkin_date: fields.checkin_date || null,
          checkout_date: fields.checkout_date || null,
          people: people || null,
        };
        const event = OSGEventBuilder.custom(TRACKING_EVENT.PAGE_VIEW_CHECK_PAGE, JSON.stringify(data));
        segmentation.trackEvent({ ...event, ...place });
      })
      .catch(() => undefined);

    const { checkInDate, checkOutDate } = orderPreview;
    // Doesn't wait for the storage above, so it is sent even when that read fails.
    dispatch(
      sendSojernTracking('HOTEL_SHOPPING_CART', {
        et: 'hcart',
        hc1: bnb.address?.city?.secName,
        hn1: toAlpha3Code(bnb.address?.country?.secName),
        hd1: checkInDate,
        hd2: checkOutDate,
        t: people,
        hd: countNights(checkInDate, checkOutDate),
        hb: bnb.name,
        hpid: params.bnbId,
        hp: orderPreview.target_price?.final_price?.show,
        hcu: orderPreview.currency?.show,
      }),
    );
  });

  // Runs when readiness changes. Should the data become incomplete and then complete again, the
  // ref stops a second report. It is set before reporting, so even a report that throws isn't
  // repeated.
  useEffect(() => {
    if (!isReady || isSent.current) return;
    isSent.current = true;
    report();
  }, [isReady]);
}

/** Reports the second step when it opens, with what the first one knew. */
export function reportCheckinInfo(visit: Visit): void {
  // Unlike the hook, this keeps no record of having been sent, so the caller decides how often it
  // reports. An incomplete visit is skipped and not retried.
  if (!isReportable(visit)) return;
  // People are counted here from the route's criteria, not from the priced count of the first
  // step. The child list counts by its length: two adults and a list of two children are passed on
  // as 2 and 2.
  const { adult, child } = visit.params.criteria;
  ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_CHECK_PAGE, {
    step: 'checkin_info',
    ...getVisitFields(visit),
    people: getPeopleCount({ adultCount: adult, childCount: child?.length }),
  });
}
