import { type ComponentRef, useEffect, useRef } from 'react';

import { type LatLng, MapCircle, MapMarker } from '@/platform/MapSurface';

const MIDDLE = { x: 0.5, y: 0.5 };
const RANGE_METERS = 120;
const RANGE_LOOK = { fillColor: 'rgba(30,161,214,0.24)', strokeColor: '#1EA1D6', strokeWidth: 2 };

type PinProps = { location: LatLng };

/** Where a stay is. */
export function HomePin({ location }: PinProps) {
  return (
    <MapMarker
      testID="home-pin"
      coordinate={location}
      anchor={MIDDLE}
      zIndex={10}
      image={require('../../../../assets/images/bnb_icon_mobile.png')}
    />
  );
}

/** The middle of the circle in which a stay is. */
export function HomePinRange({ location }: PinProps) {
  return (
    <MapMarker
      testID="home-pin-range"
      coordinate={location}
      anchor={MIDDLE}
      zIndex={10}
      image={require('../../../../assets/images/bnb_fuzzy_icon_mobile.png')}
    />
  );
}

type HomePinMarkerProps = LatLng & {
  zoom: number;
  /** Some stays tell their address only to guests who have booked. */
  showPreciseLocation?: boolean;
};

export function HomePinMarker({ latitude, longitude, zoom, showPreciseLocation = false }: HomePinMarkerProps) {
  const location = { latitude, longitude };
  if (showPreciseLocation) return <HomePin location={location} />;
  return (
    <>
      <HomeRange location={location} zoom={zoom} />
      <HomePinRange location={location} />
    </>
  );
}

function HomeRange({ location, zoom }: PinProps & { zoom: number }) {
  const circle = useRef<ComponentRef<typeof MapCircle>>(null);
  // Some phones lose the circle's colours when the map zooms.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the zoom is the occasion, not an input.
  useEffect(() => {
    circle.current?.setNativeProps({ ...RANGE_LOOK, zIndex: 100 });
  }, [zoom]);
  return <MapCircle ref={circle} center={location} radiusMeters={RANGE_METERS} zIndex={20} {...RANGE_LOOK} />;
}
