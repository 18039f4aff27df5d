import { type ComponentRef, useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { useLocale } from '@/core/locale';
import { HomePin, HomePinRange } from '@/features/stay-list/blocks/HomePin';
import { LOCATION_MAP_STYLE } from '@/features/stay-list/blocks/locationMapStyle';
import { regionFrom } from '@/features/stay-list/blocks/regionFrom';
import { type LatLng, MapCircle, MapSurface } from '@/platform/MapSurface';
import { colors } from '@/ui/tokens';
import { MapBox, MapCover } from './MapSection.styles';

type MapSectionProps = {
  latitude: number;
  longitude: number;
  onMapPress?: (event: GestureResponderEvent) => void;
  /** Some stays tell their address only to guests who have booked. */
  showPreciseLocation?: boolean;
};

const SHOWN_METERS = 750;

/** A small picture of the map around a place. */
export function MapSection({ latitude, longitude, onMapPress, showPreciseLocation = false }: MapSectionProps) {
  const { t } = useLocale();
  const isOnGlobe = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  if (!isOnGlobe) return null;

  const location = { latitude, longitude };
  return (
    <MapBox>
      <MapSurface isStill region={regionFrom(latitude, longitude, SHOWN_METERS)} styleRules={LOCATION_MAP_STYLE}>
        {showPreciseLocation ? <HomePin location={location} /> : <HomeRange location={location} />}
      </MapSurface>
      <MapCover
        testID="location-map"
        accessibilityRole="button"
        aria-label={t('list.map_title')}
        onPress={onMapPress}
      />
    </MapBox>
  );
}

const RANGE_METERS = 120;
const RANGE_LOOK = { fillColor: 'rgba(30, 159, 210, 0.24)', strokeColor: colors.primary[5], strokeWidth: 2 };

function HomeRange({ location }: { location: LatLng }) {
  const circle = useRef<ComponentRef<typeof MapCircle>>(null);
  // Some phones draw a new circle without its colours.
  useEffect(() => circle.current?.setNativeProps(RANGE_LOOK), []);
  return (
    <>
      <MapCircle ref={circle} center={location} radiusMeters={RANGE_METERS} zIndex={2} {...RANGE_LOOK} />
      <HomePinRange location={location} />
    </>
  );
}
