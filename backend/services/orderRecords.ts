import type { Locale } from '../basics.ts';
import { dayIn, daysBetween, nightsOf, now, toSeconds } from '../clock.ts';
import { COUNTRY_ID, countryName, findCountry } from '../data/countries.ts';
import { partnerHash, rtxNotices } from '../data/partners.ts';
import { translateAll } from '../data/productNames.ts';
import { RAIL_TICKET } from '../data/rail.ts';
import { stayTypeNames } from '../data/stayTypes.ts';
import type { Db, Order, RailTrip } from '../db.ts';
import { amountRecord, balanceDate, totalsOf } from '../engine/amount.ts';
import { ADULT_AGE } from '../engine/availability.ts';
import { findItem, type Item, TYPE } from '../engine/items.ts';
import { orderStatus } from '../engine/orderStatus.ts';
import { CANCELED_BY } from '../engine/orders.ts';
import { depositTypes } from '../engine/payments.ts';
import { findArea, findCity } from '../engine/places.ts';
import { chargeUnder, rulesOfOrder } from '../engine/refunds.ts';
import { type Call, withReply } from '../http.ts';
import { names } from '../locales.ts';
import { type allOffers, offersFor } from './offers.ts';
import { dateRanges } from './previews.ts';
import { addressPart, nearbyPlaces, sized } from './stays.ts';

type Asked = Pick<Call, 'db' | 'locale' | 'origin'>;

/** A paid, booked or waiting order can be cancelled until the check-in day is over, but for products without refunds. */
export function isCancelable(db: Db, order: Order): boolean {
  const status = orderStatus(db, order);
  const item = findItem(db, order.itemId);
  const isSettled = !['confirming', 'unpaid', 'deposit', 'success'].includes(status);
  const isTooLate = now(db) >= rulesOfOrder(db, order).at(-1)!.startTimestamp * 1000;
  if (isSettled || isTooLate || !item) return false;
  if (item.type === TYPE.RAIL_BUNDLE && order.kind !== 'rail') return status === 'confirming';
  return !(item.type === TYPE.GROUP || item.type === TYPE.CRUISE || item.isPackageMode || order.esims);
}

function bnbType(order: Order, item: Item): number {
  return order.kind === 'rail' ? TYPE.RAIL_ADD_ON : item.type;
}

export function reviewUrl({ origin, locale }: Pick<Call, 'origin' | 'locale'>, orderId: string): string {
  return `${origin}/site/${locale}/review/write?orderId=${orderId}`;
}

/** Orders name the receipt that the property's number stands for. */
const RECEIPTS: Record<number, string> = { 2: 'host_provide', 3: 'host_invoice', 6: 'orvane_invoice' };

const HOME_LOCALES: Record<number, Locale> = {
  [COUNTRY_ID.TW]: 'zh-tw',
  [COUNTRY_ID.JP]: 'ja-jp',
  [COUNTRY_ID.KR]: 'ko-kr',
};

/** Rail tickets are the agency's business, not the hotel's: its number, and its receipt. */
const AGENCY = [{ type: 'phone', value: '886 2 0000 0000' }];

/** What stands in the order about its stay or product, whoever asks. */
function bnbRecord({ db, locale }: Asked, order: Order, item: Item) {
  const { stay } = item;
  const type = bnbType(order, item);
  const isRail = order.kind === 'rail';
  const homeLocale = HOME_LOCALES[item.countryId] ?? 'en-us';
  const nearby = stay ? nearbyPlaces(db, stay, locale) : [];
  const typeNames = stayTypeNames(type);
  return {
    id: item.id,
    name: isRail ? RAIL_TICKET[locale] : item.names[locale],
    bnbType: type,
    bnbTypeName: typeNames[locale],
    bnbTypeNameEn: typeNames['en-us'],
    isActivity: isRail || item.isActivity,
    isGroup: type === TYPE.GROUP,
    isPackageMode: item.isPackageMode,
    isTHSRHoliday: type === TYPE.RAIL_BUNDLE,
    isSubProduct: item.isSubProduct,
    isNeedInfoCollection: item.isNeedInfoCollection,
    isInstantBooking: item.instantBooking,
    partnerNameHash: partnerHash(item.partner),
    locale: homeLocale,
    timezone: item.timezone,
    currency: item.currency,
    images: item.images.map(({ url }) => ({ url })),
    coverImage: {
      lg: sized(
        item.images.map(({ url }) => url),
        '750xauto',
      ),
    },
    invoiceType: isRail ? 'orvane_invoice' : (RECEIPTS[stay?.invoiceType ?? 0] ?? 'not_provide'),
    ...(stay && {
      location: { lat: stay.lat, lng: stay.lng },
      spots: nearby,
      trafficDescription: directions(nearby[0], locale),
      ...phonesOf(isRail ? AGENCY : stay.contacts),
      email: isRail ? '' : `stay-${stay.id}@example.test`,
      extraContacts: isRail ? [] : [{ type: 'line', value: `orvane-${stay.id}` }],
      checkInInfo: stay.checkInInfo,
      isAllowChild: true,
      description: stay.descriptions[locale],
    }),
  };
}

function directions(place: { name: string; distance: number } | undefined, locale: Locale): string {
  if (!place) return '';
  const minutes = Math.max(1, Math.round(place.distance * 13));
  const { name } = place;
  return names(
    `Walk for ${minutes} minutes from ${name}.`,
    `自${name}步行約 ${minutes} 分鐘。`,
    `${name}から徒歩約 ${minutes} 分。`,
    `${name}에서 도보 약 ${minutes}분.`,
  )[locale];
}

/** "886 2 2700 1001" is the country, then the number without its leading 0. */
function phonesOf(contacts: Record<string, unknown>[]) {
  const [phone, second] = contacts.filter(({ type }) => type === 'phone').map(({ value }) => readPhone(String(value)));
  return { phone: null, phoneSecond: null, tel: phone ?? null, telSecond: second ?? null };
}

function readPhone(text: string): { countryCode: string; value: string } {
  const [countryCode = '', ...rest] = text.split(' ');
  return { countryCode, value: rest.join('') };
}

function parentRecord({ db, locale }: Asked, order: Order) {
  const parent = order.parentOrderId ? db.orders.get(order.parentOrderId) : undefined;
  const item = parent && findItem(db, parent.itemId);
  return item ? { id: parent.id, bnb: { id: item.id, name: item.names[locale], bnbType: item.type } } : null;
}

function railRecord({ rail, bill }: Order) {
  if (!rail) return null;
  return {
    price: totalsOf(bill).final,
    outbound: rail.outbound,
    inbound: rail.inbound,
    passengers: rail.passengers ?? [],
    ...(rail.voucher && { voucher: rail.voucher }),
    ...(rail.rooms && { room: countRooms(rail.rooms) }),
  };
}

function countRooms(rooms: NonNullable<RailTrip['rooms']>) {
  const total = (field: keyof (typeof rooms)[number]) => rooms.reduce((sum, room) => sum + room[field], 0);
  return {
    adultWithBedCount: total('adultWithBed'),
    additionalAdultCount: total('additionalAdult'),
    childWithBedCount: total('childWithBed'),
    additionalChildCount: total('additionalChild'),
    childNotOccupyBedCount: total('childNotOccupyBed'),
  };
}

/** Products whose travellers' papers are collected say how that stands, also before it begins. */
function collectionRecord({ infoCollection }: Order, item: Item) {
  if (infoCollection) return infoCollection;
  return item.isNeedInfoCollection ? { isFinished: false, expiredTime: null } : undefined;
}

function countNights({ checkInDate, checkOutDate, kind }: Order, item: Item): number {
  // An activity of one day begins and ends on it, and so does a journey there and back.
  return item.isActivity || kind === 'rail'
    ? daysBetween(checkInDate, checkOutDate) + 1
    : nightsOf(checkInDate, checkOutDate).length;
}

/** How a request ends that was not accepted. */
const NEVER_CHARGED = new Set<unknown>([CANCELED_BY.DECLINED, CANCELED_BY.NOT_ANSWERED]);

/** What the member's order and the order being paid have in common. */
function orderRecord(call: Asked, order: Order, item: Item, currency = order.bill.currency) {
  const { db, locale } = call;
  const { sale, coupon } = order.bill;
  const { room, guests } = sale;
  const status = orderStatus(db, order);
  const ages = guests.flat();
  const collection = collectionRecord(order, item);
  const owner = db.members.get(String(order.memberId));
  const amount = amountRecord(db, order.bill, { locale, currency }, order);
  // An order on request is charged only once it is accepted.
  const isCharged = order.paid > 0 && (!order.lastAcceptAt || order.acceptedAt !== undefined);
  return {
    orderId: order.id,
    orderStatus: status,
    isPaid: isCharged || order.paymentMethod === 'free' || coupon?.isLodgingVoucher === true,
    isInstantBooking: item.instantBooking && !order.rail,
    cancelable: isCancelable(db, order),
    ...(order.parentId && { parentId: order.parentId }),
    ...(order.childId && { childId: order.childId }),
    checkInDate: order.checkInDate,
    checkOutDate: order.checkOutDate,
    checkInHour: order.form.checkInTime ?? '',
    checkOutHour: item.stay?.checkInInfo.checkOutTime ?? '',
    nights: countNights(order, item),
    createdAt: toSeconds(order.createdAt),
    ...(order.acceptedAt && { acceptedAt: toSeconds(order.acceptedAt) }),
    ...(status === 'confirming' && { lastAcceptAt: toSeconds(order.lastAcceptAt!) }),
    ...(status === 'unpaid' && { lastPayAt: toSeconds(order.lastPayAt!), vatm: order.vatm }),
    ...(order.canceledAt && {
      canceledAt: toSeconds(order.canceledAt),
      cancelReason: order.cancelReason,
      refund: NEVER_CHARGED.has(order.cancelReason?.type) ? { price: 0, rate: 0 } : order.refund,
    }),
    paymentType: sale.deposit === undefined ? 1 : 2,
    depositType: order.isInstalment ? 1 : 2,
    // Added tickets ask for no review: the hotel gets it with its own order.
    isReviewed: order.isReviewed || order.kind === 'rail',
    reviewUrl: reviewUrl(call, order.id),
    refundPolicyRules: rulesOfOrder(db, order).map((rule) => ({
      ...rule,
      refundPrice: Math.max(0, chargeUnder(order, rule).finalPrice),
    })),
    nonrefundableDateRanges: dateRanges(order.refundPolicy.noRefundDates),
    adultCount: ages.filter((age) => age >= ADULT_AGE).length,
    childCount: ages.filter((age) => age < ADULT_AGE).length,
    childAges: ages.filter((age) => age < ADULT_AGE),
    staffings: {
      adult: guests.map((inRoom) => inRoom.filter((age) => age >= ADULT_AGE).length),
      child: guests.map((inRoom) => inRoom.filter((age) => age < ADULT_AGE).length),
      childAges: guests.map((inRoom) => inRoom.filter((age) => age < ADULT_AGE)),
    },
    member: {
      id: order.memberId,
      email: owner?.email ?? '',
      countryName: findCountry(owner?.countryId ?? 0)?.name ?? '',
      registeredDate: owner ? dayIn('Asia/Taipei', owner.registeredAt) : '',
    },
    parentOrder: parentRecord(call, order),
    // Products tell more in Chinese only.
    ...('contents' in item.record && locale === 'zh-tw' && { dynamicContents: item.record.contents }),
    specialRequest: order.form.specialRequest,
    ubn: order.form.ubn,
    consumers: order.form.consumers ?? [],
    ...(order.form.checkCustomer && { checkCustomer: translateAll(order.form.checkCustomer, locale) }),
    ...(collection && { infoCollection: collection }),
    room: {
      id: room.id,
      name: room.names[locale],
      count: room.count,
      groupType: room.type,
      images: { lg: sized(room.images, '750xauto') },
      hasMultiBedTypes: false,
    },
    ...(item.isPackageMode && { package: { id: room.id, name: room.names[locale] } }),
    combinationOption: amount.combinationOption ?? {},
    amount,
    thsr: railRecord(order),
    esims: order.esims ?? null,
    rtx: item.partner === 'RTX' ? rtxNotices(locale) : null,
    ...(item.stay && { houseRule: { specialNotices: {}, ...item.stay.houseRule } }),
  };
}

export function memberOrderRecord(call: Asked, order: Order, item: Item) {
  const { db, locale } = call;
  return withReply(order, {
    ...orderRecord(call, order, item),
    bnb: { ...bnbRecord(call, order, item), address: addressOf(db, item, locale) },
  });
}

function addressOf(db: Db, item: Item, locale: Locale) {
  const { stay, cityId, areaId, countryId } = item;
  const fullAddress = stay?.addresses[locale] ?? '';
  return {
    country: { id: countryId, name: countryName(countryId, locale), secName: findCountry(countryId)?.name ?? '' },
    city: addressPart(cityId, findCity(db, cityId), locale),
    area: addressPart(areaId, findArea(db, areaId), locale),
    fullAddress,
    multiLangFullAddress: fullAddress,
    localeAddress: stay?.addresses[HOME_LOCALES[countryId] ?? 'en-us'] ?? '',
    // A guest on the way has to find the door.
    showPreciseLocation: true,
  };
}

/** The order being paid, or just paid, for whoever holds its payment token. Its address is flat. */
export function paymentRecord(call: Asked, order: Order, item: Item, currency?: string) {
  const { db, locale } = call;
  const { country, city, area, multiLangFullAddress, localeAddress } = addressOf(db, item, locale);
  const { sale } = order.bill;
  const { final } = totalsOf(order.bill);
  return withReply(order, {
    ...orderRecord(call, order, item, currency),
    bnb: {
      ...bnbRecord(call, order, item),
      address: {
        country: country.name,
        city: city.name,
        area: area.name,
        countryEnName: country.secName,
        cityEnName: city.secName,
        areaEnName: area.secName,
        countryId: country.id,
        cityId: city.id,
        areaId: area.id,
        multiLangFullAddress,
        localeAddress,
        showPreciseLocation: true,
      },
    },
    childNotOccupyBed: order.rail?.rooms ? countRooms(order.rail.rooms).childNotOccupyBedCount : 0,
    ...(order.status === 'incomplete' && { paymentExpireAt: toSeconds(order.expireAt) }),
    depositTypes: depositTypes(db, order),
    ...(sale.deposit !== undefined && {
      tour: {
        depositPrice: sale.deposit,
        balancePrice: Math.max(0, final - sale.deposit),
        balanceDate: balanceDate(order.checkInDate),
      },
    }),
  });
}

export function listEntry(call: Call, order: Order, item: Item, offers: ReturnType<typeof allOffers>) {
  const { locale } = call;
  const detail = memberOrderRecord(call, order, item);
  const { bnb, room, amount } = detail;
  const { startTime = '' } = (item.stay?.checkInInfo.checkInTime ?? {}) as { startTime?: string };
  return {
    order: {
      id: order.id,
      orderStatus: detail.orderStatus,
      ...(detail.lastAcceptAt && { hostConfirmDeadline: detail.lastAcceptAt }),
      ...(detail.lastPayAt && { payDeadline: detail.lastPayAt, vatm: detail.vatm }),
      ...(amount.balance && { balance: { ...amount.balance, final: amount.final.payment } }),
      paymentCardCode: order.paymentCardCode,
      checkInDate: order.checkInDate,
      checkOutDate: order.checkOutDate,
      checkInTime: startTime,
      checkOutTime: detail.checkOutHour,
      stayNights: detail.nights,
      roomCounts: room.count,
      groupType: room.groupType,
      ratePlan: order.bill.sale.plan?.names[locale] ?? '',
      isDefaultRatePlan: order.bill.sale.plan?.isDefault ?? false,
      isReviewed: detail.isReviewed,
      reviewUrl: detail.reviewUrl,
      ...(detail.infoCollection && { infoCollection: detail.infoCollection }),
      isThsrVoucherProvided: order.rail?.voucher !== undefined,
      thsr: detail.thsr,
      parentOrder: detail.parentOrder,
      upselling: offersFor(call, order, offers),
      combinationOption: detail.combinationOption,
    },
    bnb: {
      id: bnb.id,
      name: bnb.name,
      city: bnb.address.city,
      partnerNameHash: bnb.partnerNameHash,
      photoUrl: item.images[0]?.url ?? '',
      bnbType: bnb.bnbType,
      isSelfCheckIn: item.stay?.checkInInfo.type === 0 || item.stay?.checkInInfo.type === 2,
      isActivity: bnb.isActivity,
      isGroup: bnb.isGroup,
      isNeedInfoCollection: bnb.isNeedInfoCollection,
      isTHSRHoliday: bnb.isTHSRHoliday,
      isSubProduct: bnb.isSubProduct,
      isPackageMode: bnb.isPackageMode,
    },
    room: { name: room.name },
    ...(detail.package && { package: detail.package }),
  };
}
