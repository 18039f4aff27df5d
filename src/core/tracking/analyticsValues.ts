import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN, getTHSRPeopleCount, type THSRGuestRoom } from '@/core/utils';

type Id = string | number | null;
type Text = string | null;

export interface LocationLevel {
  id?: Id;
  defaultName?: Text;
  secName?: Text;
  enName?: Text;
  name?: Text;
}

/** The place of a list or a product, as the server sends it. */
export interface LocationInfo {
  country?: LocationLevel | null;
  city?: LocationLevel | null;
  area?: LocationLevel | null;
  spot?: LocationLevel | null;
  station?: LocationLevel | null;
  subway?: LocationLevel | null;
}

type FlatLevel = 'country' | 'city' | 'area' | 'spot' | 'subway';

/** The same place as orders carry it. */
export type FlatAddress = {
  [Key in FlatLevel | `${FlatLevel}EnName`]?: Text;
} & { [Key in `${FlatLevel}Id`]?: Id };

interface Product {
  typeId?: number | null;
  bnbType?: number | null;
  /** A record with an English name on activities alone. */
  type?: unknown;
  activityDays?: number | null;
}

/** What search, order and page criteria tell of dates and guests. */
export interface DateAndGuestCriteria {
  activityStartDate?: Text;
  checkInDate?: Text;
  checkinDate?: Text;
  checkOutDate?: Text;
  checkoutDate?: Text;
  departureFrom?: Text;
  departureTo?: Text;
  startDate?: Text;
  endDate?: Text;
  people?: number | string | null;
  adult?: number | null;
  childAges?: readonly unknown[] | null;
  /** The ages, as searches keep them. */
  child?: readonly unknown[] | null;
  thsrGuests?: readonly THSRGuestRoom[] | null;
}

const FROM_MOST_SPECIFIC = ['spot', 'subway', 'area', 'city', 'country'] as const;
const FROM_COUNTRY = ['country', 'city', 'area', 'spot', 'station', 'subway'] as const;

export const getTypeNameEn = (product: Product | undefined): string | undefined =>
  (product?.type as { nameEn?: string } | null | undefined)?.nameEn || undefined;

/** The most specific level of a place. */
export function getLocationInfo(location: LocationInfo | FlatAddress): { id: string; name: string } {
  if (location.country) {
    const nested = location as LocationInfo;
    const level = FROM_MOST_SPECIFIC.map((key) => nested[key]).find((candidate) => candidate?.id);
    if (!level) return { id: '', name: '' };
    return { id: String(level.id), name: level.defaultName ?? level.secName ?? level.enName ?? level.name ?? '' };
  }
  const flat = location as FlatAddress;
  const key = FROM_MOST_SPECIFIC.find((level) => flat[`${level}Id`]);
  return key ? { id: String(flat[`${key}Id`]), name: flat[`${key}EnName`] ?? '' } : { id: '', name: '' };
}

export function getItemListValue({
  location,
  poi,
}: {
  location?: LocationInfo | FlatAddress | null;
  poi?: { id?: Id; name?: Text } | null;
}): { id: string | null; name: string } {
  if (location) return getLocationInfo(location);
  return { id: poi?.id === undefined || poi.id === null ? null : String(poi.id), name: poi?.name ?? '' };
}

export function transformFlatAddressToLocationInfo(address: FlatAddress | null | undefined): LocationInfo {
  const location: LocationInfo = {};
  for (const level of ['area', 'city', 'country', 'spot', 'subway'] as const) {
    if (!address?.[`${level}Id`]) continue;
    const enName = address[`${level}EnName`] ?? '';
    location[level] = {
      id: address[`${level}Id`],
      name: address[level],
      secName: level === 'country' ? enName : enName.toLowerCase().replace(/\s+/g, '-'),
    };
  }
  return location;
}

/** `item_location` for the country, `item_location2` for the city and so on; a level without a name is left out. */
export function getItemLocations(location: LocationInfo | null | undefined): Record<string, string> {
  const names: Record<string, string> = {};
  for (const [index, key] of FROM_COUNTRY.entries()) {
    const level = location?.[key];
    const name = level?.defaultName || level?.secName || level?.name;
    if (level?.id && name) names[index === 0 ? 'item_location' : `item_location${index + 1}`] = name;
  }
  return names;
}

export function getItemCategory(product: Product): string {
  return (
    BNB_TYPE_TO_TYPE_NAME_EN[product.typeId ?? 0] ??
    BNB_TYPE_TO_TYPE_NAME_EN[product.bnbType ?? 0] ??
    getTypeNameEn(product) ??
    (BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.GROUP] as string)
  );
}

export const getPeopleCount = ({
  adultCount,
  childCount,
}: {
  adultCount?: number | null;
  childCount?: number | null;
} = {}): number => (adultCount ?? 0) + (childCount ?? 0);

const countParty = ({ adult, child, childAges = child }: DateAndGuestCriteria) =>
  adult ? getPeopleCount({ adultCount: adult, childCount: childAges?.length }) : undefined;

function getActivityDateParams(product: Product, criteria?: DateAndGuestCriteria, session?: DateAndGuestCriteria) {
  const startDate =
    criteria?.startDate || (criteria ?? session)?.activityStartDate || criteria?.checkinDate || criteria?.departureFrom;
  return {
    start_date: startDate,
    end_date: criteria?.departureTo || criteria?.endDate,
    duration: product.activityDays,
  };
}

const getActivityGuestsParam = (record: DateAndGuestCriteria) => ({ guests: countParty(record) });

const getAccommodationDateParams = (record: DateAndGuestCriteria) => ({
  start_date: record.checkInDate || record.checkinDate,
  end_date: record.checkOutDate || record.checkoutDate,
});

function getAccommodationGuestsParam(record: DateAndGuestCriteria) {
  const rooms = record.thsrGuests?.length ? record.thsrGuests : undefined;
  return { guests: record.people || countParty(record) || (rooms && getTHSRPeopleCount(rooms).total) };
}

export interface DateAndGuestParams {
  start_date?: string;
  end_date?: string;
  duration?: number;
  guests?: number;
}

/** Dates and guests of a product: of a search or an order (`criteria`), or of a product page (`session`). */
export function getDateAndGuestParams({
  bnb,
  criteria,
  session,
}: {
  bnb: Product;
  criteria?: DateAndGuestCriteria;
  session?: DateAndGuestCriteria;
}): DateAndGuestParams {
  const record = criteria ?? session ?? {};
  const isActivity = getTypeNameEn(bnb) !== undefined || Boolean(bnb.activityDays);
  const params = isActivity
    ? { ...getActivityDateParams(bnb, criteria, session), ...getActivityGuestsParam(record) }
    : { ...getAccommodationDateParams(record), ...getAccommodationGuestsParam(record) };
  return Object.fromEntries(Object.entries(params).filter(([, value]) => value));
}
