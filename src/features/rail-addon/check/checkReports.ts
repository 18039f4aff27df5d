import { useEffect, useEffectEvent } from 'react';

import { useLocale } from '@/core/locale';
import { countNights } from '@/core/time';
import { getPeopleCount, TRACKING_EVENT, TrackingStorage, ZuRivivere } from '@/core/tracking';
import { toAlpha3Code } from '@/core/utils';
import { getRoundTripTicketBreakdown } from '@/data/rules/rail';
import { useAppDispatch } from '@/data/store';
import { sendSojernTracking } from '@/data/store/app';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';
import type { CheckoutFacts } from './THSRUpsellingCheckContext';

type Named = { name?: string; secName?: string } | null | undefined;

const getName = (place: Named) => place?.secName || place?.name;

/** Reports a checkout once, when it shows. */
export function useTrackingTHSRUpsellingCheck({ bnb, itinerary, memberOrder, firstPreview }: CheckoutFacts): void {
  const { locale } = useLocale();
  const dispatch = useAppDispatch();

  const report = useEffectEvent(() => {
    const { bnbId, bnbName, checkInDate, checkOutDate } = memberOrder;
    const { area, city, country } = bnb.address ?? {};
    const trip = itinerary.outbound ?? itinerary.inbound;
    const tickets = getRoundTripTicketBreakdown(itinerary);
    const people = getPeopleCount(memberOrder);
    const stay = { bnb_id: bnbId, checkin_date: checkInDate, checkout_date: checkOutDate, people };

    ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_CHECK_PAGE_UPSELLING, {
      locale,
      area: getName(area),
      area_id: area?.id,
      city: getName(city),
      city_id: city?.id,
      ...stay,
      number_of_tickets: tickets.total,
      departure_station: trip?.departureStation ?? null,
      arrival_station: trip?.destinationStation ?? null,
      number_of_tickets_Adult: tickets.adult,
      number_of_tickets_Child: tickets.child,
      number_of_tickets_Disabled: tickets.disabled,
      number_of_tickets_Senior: tickets.senior,
    });

    segmentation.trackEvent(OSGEventBuilder.addToCart([{ id: String(bnbId), name: bnbName }]));
    TrackingStorage.getAll()
      .then((stored) => {
        const data = {
          locale,
          aff_id: Number(stored.aff_id) || null,
          area: getName(area),
          city: getName(city),
          country: getName(country),
          bnb_id: bnbId,
          bnb_type: bnb.bnbType,
          checkin_date: checkInDate,
          checkout_date: checkOutDate,
          people,
        };
        segmentation.trackEvent(
          OSGEventBuilder.custom(TRACKING_EVENT.PAGE_VIEW_CHECK_PAGE_UPSELLING, JSON.stringify(data)),
        );
      })
      .catch(() => undefined);

    dispatch(
      sendSojernTracking('HOTEL_SHOPPING_CART', {
        et: 'hcart',
        hc1: getName(city),
        hn1: toAlpha3Code(getName(country)),
        hd1: checkInDate,
        hd2: checkOutDate,
        t: people,
        hd: countNights(checkInDate, checkOutDate),
        hb: bnbName,
        hpid: bnbId,
        hp: firstPreview.finalPrice,
        hcu: firstPreview.currency,
      }),
    );
  });

  useEffect(() => report(), []);
}
