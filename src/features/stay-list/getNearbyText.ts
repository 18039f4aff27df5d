import type { useLocale } from '@/core/locale';
import type { StayListItem } from '@/data/http';

type Translate = ReturnType<typeof useLocale>['t'];

/** How far the nearest spot is, in words, or null when that is not known. */
export function getNearbyText(closestSpot: StayListItem['closestSpot'] | null, t: Translate): string | null {
  const { name: spot, distance } = closestSpot ?? {};
  if (!spot || !distance) return null;
  if (distance < 1) return t('list.wording.spot_distance_m', { spot, distance: Math.round(distance * 1000) });
  return t('list.wording.spot_distance_km', { spot, distance: Math.round(distance * 10) / 10 });
}
