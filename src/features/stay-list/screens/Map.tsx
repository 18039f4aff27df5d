import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import type { Bnb } from '@/data/http';
import { useRouteParams, useSetRouteParams } from '@/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { type MapCamera, type MapPoint, MapSurface, type MapSurfaceHandle } from '@/platform/MapSurface';
import { HomePinMarker } from '../blocks/HomePin';
import { LOCATION_MAP_STYLE } from '../blocks/locationMapStyle';
import { regionFrom } from '../blocks/regionFrom';
import { toLatLng } from '../map/mapPins';
import { ScaleBar } from '../map/ScaleBar';
import { BubbleMarker, OverlayBubble } from '../map/SpotMarkers';
import { Column, MapCaption, OverlayContainer } from './Map.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    BnbMap: {
      bnb: Pick<Bnb, 'location' | 'spots' | 'address'>;
      /** Shown in place of the stay's own. */
      location?: { lat: number; lng: number };
      /** Leaves out when the exact address will be told. */
      isHideDescription?: boolean;
      modal?: boolean;
      /** Set by the screen for its header. */
      onHomePress?: () => void;
    };
  }
}

// The scale goes by one latitude for all places, about midway between Taiwan's and Hokkaido's.
const SCALE_LATITUDE = 35;

/** Where a stay lies, with the sights around it. */
function LocationMap() {
  const { t } = useLocale();
  const { bnb, location, isHideDescription = false } = useRouteParams('BnbMap');
  const { height } = useWindowDimensions();
  const map = useRef<MapSurfaceHandle>(null);
  const cameraAtLoad = useRef<MapCamera>(undefined);
  const [zoom, setZoom] = useState(1);
  const [isMoving, setIsMoving] = useState(false);
  const [spotPoints, setSpotPoints] = useState<Record<string, MapPoint>>({});

  const showPreciseLocation = bnb.address?.showPreciseLocation ?? false;
  const { latitude, longitude } = toLatLng(location ?? bnb.location);
  const spots = (bnb.spots ?? []).filter(({ lat, lng }) => lat && lng);

  const setRouteParams = useSetRouteParams();
  const offerWayHome = useEffectEvent((center: { latitude: number; longitude: number }) => {
    setRouteParams({
      onHomePress: () => {
        if (cameraAtLoad.current) map.current?.animateCamera({ center, zoom: cameraAtLoad.current.zoom });
      },
    });
  });
  useEffect(() => offerWayHome({ latitude, longitude }), [latitude, longitude]);

  async function handleLoaded() {
    // Android loads the map anew when the guest comes back to it.
    if (!cameraAtLoad.current) cameraAtLoad.current = await map.current?.getCamera();
  }

  async function handleMoveEnd() {
    const camera = await map.current?.getCamera();
    if (!camera) return;
    setZoom(camera.zoom ?? zoom);
    setIsMoving(false);
    try {
      const points = await Promise.all(spots.map((spot) => map.current!.pointForCoordinate(toLatLng(spot))));
      setSpotPoints(Object.fromEntries(spots.map(({ name }, index) => [name, points[index]!])));
    } catch {
      // The names stay where they were.
    }
  }

  return (
    <Column testID="bnb-map">
      {!showPreciseLocation && !isHideDescription && (
        <MapCaption>{t('view.wording.get_complete_address_after_booking')}</MapCaption>
      )}
      <MapSurface
        ref={map}
        testID="map-surface"
        region={regionFrom(latitude, longitude, 1.5 * height)}
        styleRules={LOCATION_MAP_STYLE}
        minZoom={10}
        maxZoom={20}
        onLoaded={handleLoaded}
        onMove={() => setIsMoving(true)}
        onMoveEnd={handleMoveEnd}
      >
        {spots.map((spot) => (
          <BubbleMarker key={spot.name} {...toLatLng(spot)} />
        ))}
        <HomePinMarker
          latitude={latitude}
          longitude={longitude}
          zoom={zoom}
          showPreciseLocation={showPreciseLocation}
        />
      </MapSurface>
      <OverlayContainer>
        {!isMoving &&
          spots.map(({ name }) => (
            <OverlayBubble key={name} name={name} {...spotPoints[name]} showPreciseLocation={showPreciseLocation} />
          ))}
        <ScaleBar left={80} bottom={deviceInfo.hasNotch ? 50 : 20} zoom={zoom} latitude={SCALE_LATITUDE} />
      </OverlayContainer>
    </Column>
  );
}

export { LocationMap as Map };
