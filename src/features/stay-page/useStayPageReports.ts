import { useEffect, useEffectEvent, useRef } from 'react';

import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import {
  GA_STANDARD_EVENT,
  generateBeginCheckout,
  generateViewItem,
  reportPagePath,
  TRACKING_EVENT,
  TrackingStorage,
  ZuRivivere,
} from '@/core/tracking';
import { toAlpha3Code } from '@/core/utils';
import type { Bnb, BnbComments, BnbRoom } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import type { StayId } from '@/data/queries/useBnb';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { addBrowsingHistory, sendSojernTracking, sendTracking } from '@/data/store/app';
import type { SearchCriteria } from '@/data/store/search';
import type { ThsrCriteria } from '@/data/store/useThsrCriteriaStore';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';
import { getPlaceWords } from './shareLink';

export interface StayVisit {
  bnbId: StayId;
  bnb: Bnb | undefined;
  bnbComments: BnbComments | undefined;
  /** None while they load. */
  rooms: BnbRoom[];
  isStayFetched: boolean;
  areRoomsFetched: boolean;
  /** A stay sold together with rail tickets. */
  isTHSRHoliday: boolean;
  criteria: SearchCriteria;
  thsrCriteria: ThsrCriteria;
  checkInDate: string;
  checkOutDate: string;
  people: number;
  roomQuantity: number;
  lv?: StayId;
  trackingObject?: TrackingObject;
}

/** Reports a visit of the stay page, beside it and without ever getting in its way. */
export function useStayPageReports(visit: StayVisit) {
  const { bnbId, bnb, bnbComments, rooms, isTHSRHoliday, criteria, thsrCriteria, trackingObject } = visit;
  const { isStayFetched, areRoomsFetched, checkInDate, checkOutDate } = visit;
  const { locale, currency } = useLocale();
  const dispatch = useAppDispatch();
  const memberId = useAppSelector(({ user }) => user.member?.id);
  const isViewReported = useRef(false);
  const isInHistory = useRef(false);
  const reportedDates = useRef<string>(undefined);

  useEffect(() => {
    reportPagePath(`/${locale}/view/${bnbId}`);
  }, [locale, bnbId]);

  const reportView = useEffectEvent((stay: Bnb) => {
    const name = isTHSRHoliday ? TRACKING_EVENT.VIEW_VIEW_PAGE_THSR : TRACKING_EVENT.PAGE_VIEW_VIEW_PAGE;
    const fields = getVisitFields(stay, visit);
    ZuRivivere.logEvent(name, fields);
    reportToSegmentation(stay, name, fields, locale).catch(() => undefined);
  });
  useEffect(() => {
    if (!isStayFetched || !bnb || isViewReported.current) return;
    isViewReported.current = true;
    reportView(bnb);
  }, [isStayFetched, bnb]);

  const search = isTHSRHoliday ? thsrCriteria : criteria;
  const reportItem = useEffectEvent(async (stay: Bnb) => {
    const query = { ...search, ...getPlaceWords(stay.address), locale };
    const payload = await generateViewItem({
      bnbData: stay,
      roomsData: rooms,
      quantity: visit.roomQuantity,
      currency,
      query,
    });
    ZuRivivere.logEvent(GA_STANDARD_EVENT.VIEW_ITEM, payload);
  });
  const dates = `${checkInDate}-${checkOutDate}`;
  useEffect(() => {
    if (!isStayFetched || !areRoomsFetched || !bnb || reportedDates.current === dates) return;
    reportedDates.current = dates;
    reportItem(bnb).catch(() => undefined);
  }, [isStayFetched, areRoomsFetched, bnb, dates]);

  const recordVisit = useEffectEvent((stay: Bnb, comments: BnbComments) => {
    if (!isInHistory.current) {
      isInHistory.current = true;
      dispatch(addBrowsingHistory({ ...stay, area: stay.address.area, rate: comments.rating }));
    }
    dispatch(sendTracking(stay.id));
    dispatch(sendSojernTracking('HOTEL_PRODUCT', getPixelFields(stay, visit)));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of these is a visit of its own.
  useEffect(() => {
    if (bnb && bnbComments) setTimeout(() => recordVisit(bnb, bnbComments));
  }, [bnb, bnbComments, rooms, memberId, criteria, checkInDate, checkOutDate, trackingObject]);

  return {
    reportCheckout: async (ratePlanData: { id: number; price: number }) => {
      if (!bnb) return;
      const quantity = visit.roomQuantity;
      const payload = await generateBeginCheckout({ bnbData: bnb, ratePlanData, quantity, currency, criteria: search });
      ZuRivivere.logEvent(GA_STANDARD_EVENT.BEGIN_CHECKOUT, payload);
    },
  };
}

function getVisitFields(stay: Bnb, { checkInDate, checkOutDate, people, lv }: StayVisit) {
  const { area, city, country } = stay.address;
  return {
    area: area?.secName || area?.name,
    area_id: area?.id,
    city: city?.secName || city?.name,
    city_id: city?.id,
    country: country?.secName || country?.name,
    country_id: country?.id,
    bnb_id: stay.id,
    bnb_type: stay.bnbTypeNameEn || stay.bnbTypeName,
    bnb_type_id: stay.bnbType,
    checkin_date: checkInDate,
    checkout_date: checkOutDate,
    people,
    is_instant: stay.isInstantBooking ? 1 : 0,
    ...(lv && { LV_id: Number(lv) }),
  };
}

async function reportToSegmentation(
  stay: Bnb,
  name: string,
  fields: ReturnType<typeof getVisitFields>,
  currentLocale: string,
) {
  const place = { location: `${envConfig.DEEP_LINK_SCHEME}://view/${stay.id}`, locationTitle: 'View page' };
  const product = { id: Number(stay.id) || null, name: stay.name || null };
  segmentation.trackEvent({ ...OSGEventBuilder.productImpression([product]), ...place });

  const stored = await TrackingStorage.getAll();
  const data = {
    locale: stored.locale || currentLocale || null,
    aff_id: Number(stored.aff_id) || null,
    city: fields.city || null,
    country: fields.country || null,
    bnb_id: fields.bnb_id || null,
    bnb_type: fields.bnb_type || null,
    checkin_date: fields.checkin_date || null,
    checkout_date: fields.checkout_date || null,
    people: fields.people || null,
    DPL: stored.DPL || 'false',
  };
  segmentation.trackEvent({ ...OSGEventBuilder.custom(name, JSON.stringify(data)), ...place });
}

const getPixelFields = (stay: Bnb, { checkInDate, checkOutDate, people }: StayVisit) => ({
  et: 'hpr',
  hc1: stay.address.city?.secName ?? '',
  hn1: toAlpha3Code(stay.address.country?.secName),
  hd1: checkInDate,
  hd2: checkOutDate,
  t: people,
  hb: stay.name,
  hpid: stay.id,
});
