import type { MapStyleRule } from '@/platform/MapSurface';

const rule = (featureType: string, elementType: string, visibility: 'on' | 'off'): MapStyleRule => ({
  featureType,
  elementType,
  stylers: [{ visibility }],
});

/** For maps that show where one stay lies: what helps to find it, and no shops. */
export const LOCATION_MAP_STYLE: MapStyleRule[] = [
  rule('administrative', 'all', 'on'),
  rule('administrative', 'geometry.fill', 'on'),
  rule('administrative', 'geometry.stroke', 'on'),
  rule('administrative', 'labels.text', 'on'),
  rule('landscape', 'all', 'on'),
  rule('poi', 'all', 'on'),
  rule('poi.business', 'all', 'off'),
  rule('poi.government', 'all', 'on'),
  rule('road', 'all', 'on'),
  rule('transit', 'all', 'on'),
  rule('water', 'all', 'on'),
  rule('landscape.man_made', 'all', 'off'),
];
