import type { GroupRegion } from '@/data/http';

export interface RegionRow {
  icon: 'map' | 'map-marker';
  title: string;
  subtitle: string;
  /** The name of the place, or of the region whose places are all meant. */
  name: string;
  regionId: number;
  poiId: number | null;
}

interface RegionSection {
  title: string;
  data: RegionRow[];
}

/** The destinations that contain the text, by region. Each part of a region can be chosen as a whole. */
export function listRegionRows(
  regions: readonly GroupRegion[],
  text: string,
  getWholeTitle: (name: string) => string,
): RegionSection[] {
  return regions
    .map((region) => ({
      title: region.name,
      data: region.subRegions
        .flatMap(({ id: regionId, name, pois }): RegionRow[] => {
          const shared = { regionId, subtitle: `${name}，${region.name}` };
          return [
            { ...shared, icon: 'map', title: getWholeTitle(name), name, poiId: null },
            ...pois.map((poi) => ({
              ...shared,
              icon: 'map-marker' as const,
              title: poi.name,
              name: poi.name,
              poiId: poi.id,
            })),
          ];
        })
        .filter(({ title }) => title.includes(text)),
    }))
    .filter(({ data }) => data.length > 0 || text === '');
}
