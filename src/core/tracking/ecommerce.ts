import { envConfig } from '@/core/config';
import { dateLibrary } from '@/core/locale';
import { BNB_TYPE, getBnbTypeFlags } from '@/core/utils';
import {
  type DateAndGuestCriteria,
  type DateAndGuestParams,
  type FlatAddress,
  getDateAndGuestParams,
  getItemCategory,
  getItemListValue,
  getItemLocations,
  getTypeNameEn,
  type LocationInfo,
  transformFlatAddressToLocationInfo,
} from './analyticsValues';
import { ITEM_KEY } from './attributionValues';
import { TrackingStorage } from './TrackingStorage';

type Id = string | number;
type Maybe<Value> = Value | null | undefined;

/** One line of an e-commerce event; `item_location`, `item_location2` … name its place from the country down. */
export interface GaEcommerceItem extends DateAndGuestParams {
  item_id: string;
  item_name: string;
  index: number;
  item_category: string;
  item_list_id: string | null;
  item_list_name: string;
  item_variant?: string;
  price: number;
  quantity?: number;
  [location: `item_location${string}`]: string | undefined;
}

interface Attribution {
  aff_id: number | null;
  utm_source: string | null;
  utm_medium: string | null;
  utm_campaign: string | null;
}

export interface GaEcommercePayload extends Attribution {
  transaction_id?: string;
  item_list_id?: string | null;
  item_list_name?: string;
  currency: string;
  value?: number;
  payment_type?: string;
  coupon?: string;
  page_location: string;
  active_tag_ids?: string | null;
  items: GaEcommerceItem[];
  [name: string]: unknown;
}

interface Product {
  id: Id;
  name?: Maybe<string>;
  typeId?: Maybe<number>;
  bnbType?: Maybe<number>;
  type?: unknown;
  activityDays?: Maybe<number>;
  address?: unknown;
}

type ListedProduct = Product & { price?: Maybe<number> } & Partial<Record<(typeof OWN_LOCATIONS)[number], string>>;

interface RatePlan {
  id: Id;
  price?: Maybe<number>;
  defaultPrice?: Maybe<number>;
  meta?: Maybe<{ defaultPrice?: Maybe<number> }>;
}

type PageQuery = DateAndGuestCriteria & Record<string, unknown>;

async function getGlobalTrackingProperties(): Promise<Attribution> {
  const stored = await TrackingStorage.getAll().catch(() => ({}) as Record<string, unknown>);
  const getText = (key: string) => (stored[key] as string | undefined) ?? null;
  return {
    aff_id: Number(stored[ITEM_KEY.AFF_ID]) || null,
    utm_source: getText(ITEM_KEY.UTM_SOURCE),
    utm_medium: getText(ITEM_KEY.UTM_MEDIUM),
    utm_campaign: getText(ITEM_KEY.UTM_CAMPAIGN),
  };
}

// A missing id fails the event, which is better than one about nothing.
const toText = (id: Id): string => id.toString();

function getWebPage(path: string, query: Record<string, unknown>): string {
  const page = new URL(path, envConfig.WEB_DOMAIN);
  for (const [name, value] of Object.entries(query)) {
    if (value !== undefined && value !== null) page.searchParams.set(name, String(value));
  }
  return page.href;
}

function getListPage(first: Maybe<ListedProduct>, baseUrl: string, query: PageQuery): string {
  if (!getTypeNameEn(first ?? undefined)) {
    const stay = { adult: query.adult, check_in_date: query.checkinDate, check_out_date: query.checkoutDate };
    if (first?.typeId === BNB_TYPE.THSR_BNB) {
      return getWebPage(`${query.locale}/thsr/list/${query.city}/`, {
        ...stay,
        sortBy: query.sortBy || '',
        quantity: query.roomQuantity || '',
      });
    }
    return getWebPage(`${query.locale}/${baseUrl}`, {
      adult: query.adult,
      child: query.child,
      check_in_date: query.checkinDate,
      check_out_date: query.checkoutDate,
      sort_by: query.sortBy,
      quantity: query.roomQuantity,
    });
  }
  if (query.listType === 'group') {
    return getWebPage(`zh-tw/group/list/region/${query.regionId}/area/${query.poiId}/`, {
      departure: query.departure === 'ALL' ? '' : query.departure,
      departureFrom: query.departureFrom,
      departureTo: query.departureTo,
      sortBy: query.sortBy,
    });
  }
  const port = first?.item_location2 ?? '';
  const route = first?.item_location ?? '';
  return getWebPage(`zh-tw/cruise/list/port/${port}/route/${route}/`, {
    startDate: query.startDate,
    endDate: query.endDate,
  });
}

const PACKAGE_PAGES: Record<number, string> = {
  [BNB_TYPE.SPORT_ACTIVITIES_PACKAGE]: 'sport-activity/item',
  [BNB_TYPE.LAND_TOUR]: 'land-tour/item',
  [BNB_TYPE.STAY_PACKAGES]: 'bundle/item',
};

function getProductPage(product: Product, query: PageQuery): string {
  const id = product.id ?? '';
  const typeName = getTypeNameEn(product);
  if (!typeName) {
    if (product.bnbType === BNB_TYPE.THSR_BNB) {
      return getWebPage(`${query.locale}/thsr/item/${id}/`, {
        check_in_date: query.checkInDate,
        check_out_date: query.checkOutDate,
      });
    }
    return `${envConfig.WEB_DOMAIN}${query.locale}/view/${query.countryCode}/${query.identifier}/${id}/`;
  }
  const named: Record<string, string> = { 'Group tour': 'group', Cruise: 'cruise/item' };
  const section = named[typeName] ?? PACKAGE_PAGES[product.bnbType ?? 0] ?? 'activity';
  return getWebPage(`zh-tw/${section}/${id}/`, { activityStartDate: query.activityStartDate });
}

/** What every line of one product says. */
function describeProduct(product: Product, location: Maybe<LocationInfo>) {
  const place = getItemListValue({ location });
  return {
    item_id: toText(product.id),
    item_name: product.name ?? '',
    item_category: getItemCategory(product),
    item_list_id: place.id,
    item_list_name: place.name,
    ...getItemLocations(location),
  };
}

const getDefaultPrice = (ratePlan: Maybe<RatePlan>): number =>
  ratePlan?.defaultPrice ?? ratePlan?.meta?.defaultPrice ?? 0;

export async function generateViewPromotion({
  urlName,
  mainTab,
  subTab,
  isJourney,
  baseUrl,
}: {
  urlName: string;
  mainTab?: Maybe<Id>;
  subTab?: Maybe<Id>;
  isJourney?: boolean;
  baseUrl?: string;
}) {
  const page = baseUrl || `${envConfig.WEB_DOMAIN}zh-tw/${isJourney ? 'journey' : 'package'}/${urlName}`;
  const tabs = mainTab ? `?mainTab=${mainTab}${subTab ? `&subTab=${subTab}` : ''}` : '';
  return {
    promotion_name: urlName,
    creative_name: mainTab,
    creative_slot: subTab,
    page_location: page + tabs,
    ...(await getGlobalTrackingProperties()),
  };
}

const OWN_LOCATIONS = [
  'item_location',
  'item_location2',
  'item_location3',
  'item_location4',
  'item_location5',
] as const;

export async function generateViewItemList({
  bnbListData,
  location,
  offset,
  currency,
  poi,
  baseUrl = '',
  query,
}: {
  bnbListData: readonly ListedProduct[];
  location?: Maybe<LocationInfo>;
  offset: number;
  currency: string;
  poi?: Maybe<{ id?: Maybe<Id>; name?: Maybe<string> }>;
  baseUrl?: string;
  query: PageQuery;
}): Promise<GaEcommercePayload> {
  const list = getItemListValue({ location, poi: poi && { id: poi.id ?? null, name: poi.name } });
  const listLocations = getItemLocations(location);
  return {
    item_list_id: list.id,
    item_list_name: list.name,
    currency,
    page_location: getListPage(bnbListData[0], baseUrl, query),
    active_tag_ids: (query.tags as string | undefined) || null,
    ...(await getGlobalTrackingProperties()),
    items: bnbListData.map((product, position) => ({
      item_id: toText(product.id),
      item_name: product.name ?? '',
      index: offset + position,
      item_category: getItemCategory(product),
      item_list_id: list.id,
      item_list_name: list.name,
      price: product.price ?? 0,
      ...getDateAndGuestParams({ bnb: product, criteria: query }),
      ...('item_location' in product
        ? Object.fromEntries(OWN_LOCATIONS.filter((key) => product[key]).map((key) => [key, product[key]]))
        : listLocations),
    })),
  };
}

export async function generateViewItem({
  bnbData,
  roomsData,
  quantity,
  currency,
  query,
}: {
  bnbData: Product;
  /** Rooms with their rate plans for stays, else entries with one rate plan each. */
  roomsData: readonly { ratePlans?: readonly RatePlan[]; ratePlan?: Maybe<RatePlan> }[];
  quantity?: number;
  currency: string;
  query: PageQuery;
}): Promise<GaEcommercePayload> {
  const product = describeProduct(bnbData, bnbData.address as Maybe<LocationInfo>);
  const datesAndGuests = getDateAndGuestParams({ bnb: bnbData, session: query });
  const isStay = !getTypeNameEn(bnbData);
  const offers = roomsData.flatMap((room, index) =>
    (isStay ? (room.ratePlans ?? []) : [room.ratePlan]).map((ratePlan) => ({ index, ratePlan })),
  );
  const items = offers.map(({ index, ratePlan }) => ({
    ...product,
    index,
    item_variant: ratePlan ? toText(ratePlan.id) : '',
    price: getDefaultPrice(ratePlan),
    quantity,
    ...datesAndGuests,
  }));
  return {
    currency,
    value: items.reduce((sum, { price }) => sum + price, 0),
    items,
    page_location: getProductPage(bnbData, query),
    ...(await getGlobalTrackingProperties()),
  };
}

export async function generateBeginCheckout({
  bnbData,
  quantity,
  currency,
  ratePlanData,
  criteria,
}: {
  bnbData: Product;
  quantity?: number;
  currency: string;
  ratePlanData: RatePlan;
  criteria: DateAndGuestCriteria;
}): Promise<GaEcommercePayload> {
  const price = ratePlanData.price ?? getDefaultPrice(ratePlanData);
  return {
    currency,
    value: price,
    page_location: '',
    ...(await getGlobalTrackingProperties()),
    items: [
      {
        ...describeProduct(bnbData, bnbData.address as Maybe<LocationInfo>),
        index: 0,
        item_variant: toText(ratePlanData.id),
        price,
        quantity,
        ...getDateAndGuestParams({ bnb: bnbData, criteria }),
      },
    ],
  };
}

export async function generateAddPaymentInfo({
  bnbData,
  orderData,
  price,
  quantity,
  coupon,
  currency,
  criteria,
  isPackageMode,
}: {
  bnbData: Product;
  orderData: {
    amount: { ratePlan?: Maybe<{ id: Id }>; combinationOption?: Maybe<{ combinationOptionId?: Maybe<Id> }> };
  };
  price: number;
  quantity?: number;
  coupon?: string;
  currency: string;
  criteria: DateAndGuestCriteria;
  isPackageMode?: boolean;
}): Promise<GaEcommercePayload> {
  const { ratePlan, combinationOption } = orderData.amount;
  const variant = isPackageMode ? combinationOption?.combinationOptionId : toText((ratePlan as { id: Id }).id);
  return {
    currency,
    value: price,
    coupon,
    page_location: '',
    ...(await getGlobalTrackingProperties()),
    items: [
      {
        ...describeProduct(bnbData, bnbData.address as Maybe<LocationInfo>),
        index: 0,
        item_variant: variant as string,
        price,
        quantity,
        ...getDateAndGuestParams({ bnb: bnbData, criteria }),
      },
    ],
  };
}

export async function generatePurchase({
  orderData,
  currency,
  quantity,
  criteria,
}: {
  orderData: {
    orderId: string;
    checkInDate?: Maybe<string>;
    checkOutDate?: Maybe<string>;
    nights?: Maybe<number>;
    adultCount?: Maybe<number>;
    childAges?: Maybe<readonly unknown[]>;
    bnb: Product;
    amount: {
      final: { payment: number };
      paymentMethod?: Maybe<string>;
      ratePlan?: Maybe<{ id: Id }>;
      combinationOption?: Maybe<{ combinationOptionId?: Maybe<Id> }>;
    };
  };
  currency: string;
  quantity?: number;
  criteria?: DateAndGuestCriteria;
}): Promise<GaEcommercePayload> {
  const { bnb, amount, nights } = orderData;
  const checkIn = orderData.checkInDate || '';
  const lastDay = checkIn && nights ? dateLibrary(checkIn).add(nights, 'day').format('YYYY-MM-DD') : '';
  const checkOut = orderData.checkOutDate || lastDay;
  const typeId = (bnb.type as Maybe<{ id?: number }>)?.id ?? bnb.bnbType;
  const { isActivity } = getBnbTypeFlags(typeId, getTypeNameEn(bnb) !== undefined);
  const product = { ...bnb, activityDays: bnb.activityDays || (isActivity ? nights : undefined) };
  const location = transformFlatAddressToLocationInfo(bnb.address as Maybe<FlatAddress>);
  const variant = amount.ratePlan?.id ?? amount.combinationOption?.combinationOptionId;
  return {
    transaction_id: orderData.orderId,
    currency,
    value: amount.final.payment,
    payment_type: amount.paymentMethod ?? undefined,
    page_location: '',
    ...(await getGlobalTrackingProperties()),
    items: [
      {
        ...describeProduct(bnb, location),
        index: 0,
        item_variant: variant?.toString(),
        price: amount.final.payment,
        quantity,
        ...getDateAndGuestParams({
          bnb: product,
          criteria: {
            ...criteria,
            checkinDate: checkIn,
            checkoutDate: checkOut,
            adult: orderData.adultCount,
            childAges: orderData.childAges ?? [],
          },
        }),
        start_date: checkIn,
        end_date: checkOut,
      },
    ],
  };
}
