import { useAppSelector } from '@/data/store';
import { clusterPins, getClusterLevel, toMapStays, toPins } from './mapPins';

/** The stays of the last map search, and the pins and clusters in which they stand on the map. */
export function useMapPins(zoom: number | undefined) {
  const list = useAppSelector(({ search }) => search.mapList.list);
  const favoriteIds = useAppSelector(({ bnb }) => bnb.favoriteListByBnbId);
  const level = getClusterLevel(zoom);
  const stays = toMapStays(list, favoriteIds);
  const pins = toPins(stays);
  return { stays, pins, ...clusterPins(pins, level) };
}
