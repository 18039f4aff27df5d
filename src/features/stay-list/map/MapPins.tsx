import { type RefObject, useEffect, useState } from 'react';

import { useLocale } from '@/core/locale';
import { useAppSelector } from '@/data/store';
import { MapMarker, type MapPoint, type MapSurfaceHandle, needsPinLayer } from '@/platform/MapSurface';
import { OverlayContainer } from '../screens/MapList.styles';
import { Cluster } from './Cluster';
import { OverlayPin, Pin } from './MapPin';
import { isGroup, type MapPin, type PinCluster, toLatLng } from './mapPins';

type PinsProps = { pins: MapPin[]; activePinId?: MapPin['id']; onPinPress: (pin: MapPin) => void };

function usePinLook(activePinId?: MapPin['id']) {
  const { formatMoney } = useLocale();
  const visitedPins = new Set(useAppSelector(({ bnb }) => bnb.map.visitedPins));
  return (pin: MapPin) => ({
    price: isGroup(pin) ? `${formatMoney(pin.min)} ~` : formatMoney(pin.price),
    active: pin.id === activePinId,
    visited: visitedPins.has(pin.id),
    favorited: isGroup(pin) ? pin.bnbs.some(({ favorite }) => favorite) : pin.favorite,
    amount: isGroup(pin) ? pin.count : 0,
  });
}

/** The pins and clusters that the map itself draws. */
export function MapPins({
  pins,
  clusters,
  activePinId,
  onPinPress,
  onClusterPress,
}: PinsProps & { clusters: PinCluster[]; onClusterPress: (cluster: PinCluster) => void }) {
  const getLook = usePinLook(activePinId);
  // Prices blink on an iPhone when markers change places among each other, so each keeps its own.
  const inOrder = [...pins].sort((a, b) => (String(a.id) < String(b.id) ? -1 : 1));
  return (
    <>
      {!needsPinLayer &&
        inOrder.map((pin) => {
          const look = getLook(pin);
          // Phones keep a marker's first picture, so a pin that looks different is another marker.
          return <PricePin key={[pin.id, ...Object.values(look)].join('-')} pin={pin} onPress={onPinPress} {...look} />;
        })}
      {clusters.map((cluster) => (
        <MapMarker
          key={`${cluster.id}-${cluster.label}`}
          testID="map-cluster"
          coordinate={cluster.location}
          anchor={{ x: 0.5, y: 0.5 }}
          // Above the destination's mark, which often stands in the middle of them.
          zIndex={2}
          onPress={() => onClusterPress(cluster)}
        >
          <Cluster>{cluster.label}</Cluster>
        </MapMarker>
      ))}
    </>
  );
}

type PricePinProps = ReturnType<ReturnType<typeof usePinLook>> & { pin: MapPin; onPress: (pin: MapPin) => void };

/** Its inputs stay the same when another pin is pressed, so that only two of a thousand pins are drawn anew. */
function PricePin({ pin, price, onPress, ...look }: PricePinProps) {
  return (
    <Pin
      testID={`map-pin-${pin.id}`}
      coordinate={toLatLng(pin.location)}
      zIndex={look.active ? 1 : 0}
      onPress={() => onPress(pin)}
      {...look}
    >
      {price}
    </Pin>
  );
}

type PinLayerProps = PinsProps & {
  map: RefObject<MapSurfaceHandle | null>;
  /** Another one after each move of the map, and none before the map can tell its points. */
  view: object | null;
  isMoving: boolean;
};

/** All pins as views over the map. They hide while it moves, since they can't follow it. */
export function PinLayer({ pins, activePinId, onPinPress, map, view, isMoving }: PinLayerProps) {
  const getLook = usePinLook(activePinId);
  const [points, setPoints] = useState<Map<MapPin['id'], MapPoint>>(new Map());

  useEffect(() => {
    if (!view) return undefined;
    let isCurrent = true;
    getPoints(map.current, pins).then((found) => {
      if (isCurrent) setPoints(found);
    });
    return () => {
      isCurrent = false;
    };
  }, [map, view, pins]);

  if (isMoving) return null;
  return (
    <OverlayContainer>
      {pins.map((pin) => (
        <OverlayPin
          key={pin.id}
          testID={`map-pin-${pin.id}`}
          onPress={() => onPinPress(pin)}
          {...points.get(pin.id)}
          {...getLook(pin)}
        />
      ))}
    </OverlayContainer>
  );
}

/** A pin whose point the map can't tell is left out. */
async function getPoints(map: MapSurfaceHandle | null, pins: MapPin[]) {
  const points = new Map<MapPin['id'], MapPoint>();
  await Promise.allSettled(
    pins.map(async ({ id, location }) => {
      const point = location.lat && location.lng && (await map?.pointForCoordinate(toLatLng(location)));
      if (point) points.set(id, point);
    }),
  );
  return points;
}
