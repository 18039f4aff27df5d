/*
 * Turns a stay record from the back end into the shape the store holds. The reply is spread first
 * and the derived fields are laid over it, so images, spots and stations are replaced by their
 * converted forms. Missing lists become empty ones, so a sparse record still gives a whole stay.
 */
import { CHOICE_BNB_TAG_CODE, HIGHLIGHT_FACILITIES_IDS, NEW_BNB_TAG_CODE } from '@/core/utils';
import type { Bnb, BnbReply, Facility, FacilityGroup, ImageLists, NearbySpot, SizedImage } from '@/data/http';

/** The pictures in the sizes that the app shows, as lists in the same order. */
export function toImageLists(images: SizedImage[] = []): ImageLists {
  // An image without a url gives an empty text instead of being skipped, which keeps the size
  // lists and the descriptions aligned by index.
  const inSize = (size: string) => images.map(({ url = '' }) => url.replace('{size}', size));
  return {
    sm: inSize('112xauto'),
    md: inSize('370xauto'),
    lg: inSize('750xauto'),
    og: inSize('autoxauto'),
    description: images.map(({ desc }) => desc ?? ''),
  };
}

function withDistance(spot: NearbySpot): NearbySpot {
  const kilometers = Number(spot.distance);
  // The unit is chosen before rounding: 1.234 becomes "1.23" kilometres, while 0.85 becomes 850
  // metres.
  return kilometers >= 1
    ? { ...spot, distance: kilometers.toFixed(2), unit: 'kilometer' }
    : { ...spot, distance: Math.round(kilometers * 1000), unit: 'meter' };
}

function groupFacilities(facilities: Facility[]): FacilityGroup[] {
  const groups = new Map<number, Facility[]>();
  for (const facility of facilities) {
    // A group comes into being with its first facility, so it is never empty and `members[0]`
    // below can be relied on.
    groups.set(facility.typeSort, [...(groups.get(facility.typeSort) ?? []), facility]);
  }
  // Higher numbers come first, for groups and within them. Type and type name are taken from the
  // member that arrived first, before the inner sort.
  return [...groups]
    .sort(([a], [b]) => b - a)
    .map(([typeSort, members]) => ({
      facilityType: members[0]!.type,
      type: String(typeSort),
      typeSort,
      typeName: members[0]!.typeName,
      bnbFacilities: [...members].sort((a, b) => b.sort - a.sort),
    }));
}

/** The stay record as all of the app reads it. */
export function normalizeBnb(reply: BnbReply): Bnb {
  const { propertyTags = {} } = reply;
  // The ids exist as keys of the reply's object, so they are written into the facilities before
  // the keys are lost.
  const facilities = Object.entries(reply.facilities ?? {}).map(([id, facility]) => ({ id, ...facility }));
  return {
    ...reply,
    city: reply.address?.city,
    country: reply.address?.country,
    images: toImageLists(reply.images),
    spots: (reply.spots ?? []).map(withDistance),
    stations: (reply.stations ?? []).map(withDistance),
    tags: propertyTags,
    isNewBnb: Object.hasOwn(propertyTags, NEW_BNB_TAG_CODE),
    isChoiceBnb: Object.hasOwn(propertyTags, CHOICE_BNB_TAG_CODE),
    infoKeySet: {
      bnbFacility: groupFacilities(facilities),
      highlightFacility: facilities.filter(({ id, owned }) => owned && HIGHLIGHT_FACILITIES_IDS.includes(String(id))),
    },
  };
}
