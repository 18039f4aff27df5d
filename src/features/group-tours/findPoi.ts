import type { GroupRegion } from '@/data/http';

type Id = number | string | null | undefined;
type SubRegion = GroupRegion['subRegions'][number];

interface FoundPlace {
  /** The region, the part of it, and the place there. */
  l1?: GroupRegion;
  l2?: SubRegion;
  l3?: SubRegion['pois'][number];
}

/** Where a search goes. The region's id decides; without one the place leads to its region. */
export function findPoi({
  regions,
  regionId,
  poiId,
}: {
  regions: readonly GroupRegion[];
  regionId?: Id;
  poiId?: Id;
}): FoundPlace {
  const findPlace = ({ pois }: SubRegion) => (poiId ? pois.find(({ id }) => id === Number(poiId)) : undefined);
  const l2 = regions
    .flatMap(({ subRegions }) => subRegions)
    .find((subRegion) => (regionId ? subRegion.id === Number(regionId) : findPlace(subRegion)));
  if (!l2) return {};
  return { l1: regions.find(({ id }) => id === l2.parentRegionId), l2, l3: findPlace(l2) };
}
