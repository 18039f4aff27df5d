import { dateLibrary } from '@/core/locale';
import type { NearbySpot, Place, ReviewRate } from '@/data/http';

/** A stay, an activity, a tour or a cruise, as its page holds it. */
export interface ViewedProduct {
  id?: number;
  name?: string;
  area?: Place;
  city?: Place;
  images?: { lg?: string[] };
  bnbType?: number;
  bnbTypeName?: string;
  type?: { id?: number; name?: string };
  spots?: NearbySpot[];
  stations?: NearbySpot[];
  rate?: ReviewRate | number;
}

export interface BrowsingHistoryEntry {
  id?: number;
  name?: string;
  image: string;
  area?: Place;
  city?: Place;
  bnbType?: number;
  bnbTypeName?: string;
  nearbySpotAndTransportation: NearbySpot[] | null;
  rate?: ReviewRate | number;
  lastVisited: string;
}

const LONGEST_HISTORY = 10;
const KEPT_DAYS = 30;

/** The two nearest sights and the two nearest stations. */
export function getNearbySpotAndTransportation({
  spots,
  stations,
}: Pick<ViewedProduct, 'spots' | 'stations'>): NearbySpot[] | null {
  if (!spots && !stations) return null;
  return [...(spots ?? []).slice(0, 2), ...(stations ?? []).slice(0, 2)];
}

/** Puts a product first in the history and drops what is too old. Without a product it only does the latter. */
export function addToHistory(
  history: BrowsingHistoryEntry[],
  product: ViewedProduct | null,
  time: string,
): BrowsingHistoryEntry[] {
  const recent = history.filter((entry) => dateLibrary(time).diff(entry.lastVisited, 'day') < KEPT_DAYS);
  if (!product || Object.keys(product).length === 0) return recent;
  const entry: BrowsingHistoryEntry = {
    id: product.id,
    name: product.name,
    image: product.images?.lg?.[0] ?? '',
    area: product.area,
    city: product.city,
    bnbType: product.bnbType || product.type?.id,
    bnbTypeName: product.bnbTypeName || product.type?.name,
    nearbySpotAndTransportation: getNearbySpotAndTransportation(product),
    rate: product.rate,
    lastVisited: time,
  };
  return [entry, ...recent.filter(({ id }) => id !== product.id)].slice(0, LONGEST_HISTORY);
}
