import { envConfig, getBuildNumber, getVersion, isIOS } from '@/core/config';
import { OvLocale } from '@/core/locale';
import { countNights } from '@/core/time';
import {
  ChannelExpansionSdk,
  EXTINFO,
  GA_STANDARD_EVENT,
  generatePurchase,
  getPeopleCount,
  ITEM_KEY,
  TRACKING_EVENT,
  TrackingStorage,
  ZuRivivere,
} from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import { api, getDefaultHeaders, type OrderPaymentDetail } from '@/data/http';
import { HEADER_KEYS } from '@/data/memberToken';
import { store } from '@/data/store';
import { sendSojernTracking } from '@/data/store/app';
import type { SearchCriteria } from '@/data/store/search';
import { deviceInfo } from '@/platform/deviceInfo';
import { OSGEventBuilder, segmentation } from '@/platform/segmentation';
import { requestTrackingPermission } from '@/platform/trackingPermission';

const ignoreFailure = () => undefined;

function getSuccessRecord(order: OrderPaymentDetail) {
  const { bnb, amount } = order;
  const { address = {} } = bnb;
  const { isTHSRBnb } = getBnbTypeFlags(bnb.bnbType);
  return {
    bnb_id: Number.parseInt(String(bnb.id), 10),
    bnb_type: bnb.bnbTypeNameEn || bnb.bnbTypeName,
    bnb_type_id: bnb.bnbType,
    area: address.areaEnName || address.area,
    area_id: address.areaId,
    city: address.cityEnName || address.city,
    city_id: address.cityId,
    country: address.countryEnName || address.country,
    country_id: address.countryId,
    checkin_date: order.checkInDate,
    checkout_date: order.checkOutDate,
    people: getPeopleCount(order) + (isTHSRBnb ? (order.childNotOccupyBed ?? 0) : 0),
    order_id: order.orderId,
    booking_amount: amount.final.payment,
    total_amount: amount.final.payment,
    currency: amount.exchange.currency.payment,
    is_instant: bnb.isInstantBooking ? 1 : 0,
    activity_days: bnb.isActivity ? order.nights : null,
    payment: amount.paymentMethod,
  };
}

interface PurchaseInput {
  eventId?: string;
  fbclid?: unknown;
  email?: string;
  value?: number | null;
  currency?: string;
  bnbType?: number | null;
  bnbId?: number | null;
}

/** What the back end passes on to Facebook about a purchase. */
export async function generatePurchasePostData(input: PurchaseInput) {
  const { eventId, fbclid, email = '', value = null, currency = '', bnbType = null, bnbId = null } = input;
  const isTrackingAllowed = !isIOS || (await requestTrackingPermission()) !== 'denied';
  const version = getVersion();
  const device = [
    isIOS ? EXTINFO.IOS : EXTINFO.ANDROID,
    deviceInfo.getBundleId(),
    version,
    `${version} ${getBuildNumber()}`,
    deviceInfo.getSystemVersion(),
  ];
  return {
    eventName: envConfig.ENV === 'production' ? 'Purchase' : 'Test_Purchase',
    ...(eventId && { eventId }),
    userData: { email },
    customData: { value, currency, bnbType, bnbId },
    actionSource: 'app',
    appData: {
      advertiserTrackingEnabled: isTrackingAllowed,
      applicationTrackingEnabled: isTrackingAllowed,
      // Facebook wants 16 entries, known or not.
      extinfo: [...device, ...Array<string>(11).fill('')],
    },
    ...(Boolean(fbclid) && { fbclid }),
  };
}

/** Tells everyone who counts purchases of this one. None of them can fail the screen. */
export function sendSuccessTracking(order: OrderPaymentDetail, criteria: Partial<SearchCriteria>): void {
  const { bnb, member, orderId, checkInDate, checkOutDate } = order;
  const record = getSuccessRecord(order);
  const { currency, total_amount: value } = record;

  store
    .dispatch(
      sendSojernTracking('HOTEL_CONFIRMATION', {
        et: 'hc',
        hc1: bnb.address?.city,
        hn1: bnb.address?.country,
        hd1: checkInDate,
        hd2: checkOutDate,
        t: getPeopleCount(order),
        hd: countNights(checkInDate, checkOutDate),
        hb: bnb.name,
        hpid: bnb.id,
        hconfo: orderId,
        hp: value,
        hcu: currency,
      }),
    )
    .catch(ignoreFailure);

  if (member) {
    ZuRivivere.identify({
      userId: member.id,
      properties: {
        ov_id: member.id,
        user_email: member.email,
        user_country: member.countryName,
        register_date: member.registeredDate,
      },
    });
  }
  ZuRivivere.logEvent(TRACKING_EVENT.PAGE_VIEW_SUCCESS_PAGE, record);

  reportStandardPurchase(order, criteria).catch(ignoreFailure);
  reportToFacebook(order).catch(ignoreFailure);

  const product = { id: Number(bnb.id) || null, name: bnb.name || null };
  segmentation.trackEvent(OSGEventBuilder.purchase(orderId, value, [product]));
  reportPageView(record).catch(ignoreFailure);
}

async function reportStandardPurchase(order: OrderPaymentDetail, criteria: Partial<SearchCriteria>) {
  const currency = order.amount.exchange.currency.payment;
  const quantity = criteria.roomQuantity;
  const purchase = await generatePurchase({
    orderData: order as unknown as Parameters<typeof generatePurchase>[0]['orderData'],
    currency,
    quantity,
    criteria,
  });
  const event = { ...purchase, currency, value: Number(order.amount.final.payment), transaction_id: order.orderId };
  ZuRivivere.logEvent('ecommerce_purchase', event);
  ZuRivivere.logEvent(GA_STANDARD_EVENT.PURCHASE, event);
}

async function reportToFacebook(order: OrderPaymentDetail) {
  const { fbclid } = await TrackingStorage.getAll();
  const { total_amount, currency, bnb_type_id, bnb_id } = getSuccessRecord(order);
  const body = await generatePurchasePostData({
    eventId: order.orderId,
    fbclid,
    email: order.member?.email,
    value: total_amount,
    currency,
    bnbType: bnb_type_id,
    bnbId: bnb_id,
  });
  await api.tracking.sendFacebookPixelEvent(body, { headers: await getDefaultHeaders() });
}

async function reportPageView(record: ReturnType<typeof getSuccessRecord>) {
  const stored = await TrackingStorage.getAll();
  const data = {
    locale: stored[ITEM_KEY.LOCALE] || OvLocale.getLocale() || null,
    aff_id: Number(stored.aff_id) || null,
    city: record.city || null,
    country: record.country || null,
    bnb_id: record.bnb_id || null,
    bnb_type: record.bnb_type || null,
    checkin_date: record.checkin_date || null,
    people: record.people || null,
    order_id: record.order_id || null,
    total_amount: record.total_amount || null,
  };
  segmentation.trackEvent(OSGEventBuilder.custom(TRACKING_EVENT.PAGE_VIEW_SUCCESS_PAGE, JSON.stringify(data)));
}

/** Tells the affiliate service which order its guest has made. */
export async function sendCEReport(orderId: string): Promise<void> {
  // An outside service, which the member's token is no business of.
  const { [HEADER_KEYS.memberToken]: _, ...headers } = await getDefaultHeaders();
  await ChannelExpansionSdk.reportOrder(orderId, { headers });
}
