import {
  type CSSProperties,
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Image } from 'react-native';

import { createMapPane, type MapPane } from './createMapPane';
import type { LatLng, MapPoint } from './MapSurface';
import { GROUND_PICTURE } from './mapGround';
import { project } from './mercator';
import { recordCall } from './recordCall';

const EARTH_GIRTH_METERS = 40_075_016.686;

const paneStyle: CSSProperties = {
  position: 'relative',
  flex: 1,
  overflow: 'hidden',
  backgroundColor: '#e9edef',
  backgroundImage: GROUND_PICTURE,
  userSelect: 'none',
};

const MapOrigin = createContext<MapPoint>({ x: 0, y: 0 });

export const needsPinLayer: typeof import('./MapSurface').needsPinLayer = false;

/** There is no real map in the browser: markers move over streets that are nowhere, as they would over a map. */
export const MapSurface: typeof import('./MapSurface').MapSurface = ({
  ref,
  region,
  styleRules,
  minZoom = 0,
  maxZoom = 20,
  isStill = false,
  children,
  testID,
  ...events
}) => {
  const element = useRef<HTMLDivElement>(null);
  const world = useRef<HTMLDivElement>(null);
  const pane = useRef<MapPane>(null);
  const [origin] = useState(() => project(region));
  const handleLoaded = useEffectEvent(() => events.onLoaded?.());
  const handleMove = useEffectEvent(() => events.onMove?.());
  const handleMoveEnd = useEffectEvent((shown: typeof region) => events.onMoveEnd?.(shown));

  // No layout effects: those end while other screens cover the map, which would then come back to its first region.
  useEffect(() => {
    const created = createMapPane({
      element: element.current!,
      world: world.current!,
      origin,
      zoomLimits: [minZoom, maxZoom],
      isStill,
      onMove: () => handleMove(),
      onMoveEnd: (shown) => handleMoveEnd(shown),
      onLoaded: () => handleLoaded(),
    });
    pane.current = created;
    return () => created.remove();
  }, [origin, minZoom, maxZoom, isStill]);

  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  useEffect(() => {
    pane.current?.showRegion({ latitude, longitude, latitudeDelta, longitudeDelta });
  }, [latitude, longitude, latitudeDelta, longitudeDelta]);

  const rules = JSON.stringify(styleRules ?? []);
  useEffect(() => recordCall('map', 'setStyle', [JSON.parse(rules)]), [rules]);

  useImperativeHandle(ref, () => ({
    getCamera: async () => pane.current!.getCamera(),
    setCamera: (camera) => pane.current?.setCamera(camera),
    animateCamera: (camera) => pane.current?.animateCamera(camera),
    pointForCoordinate: async (place) => pane.current!.getPoint(place),
    fitToCoordinates: (places, insets) => pane.current?.fit(places, insets),
  }));

  return (
    <div
      ref={element}
      data-testid={testID}
      style={{ ...paneStyle, touchAction: isStill ? 'auto' : 'none' }}
      onClick={() => events.onPress?.()}
    >
      <div ref={world} style={{ position: 'absolute', top: 0, left: 0 }}>
        <MapOrigin value={origin}>{children}</MapOrigin>
      </div>
    </div>
  );
};

/** The pane keeps the width of the world in --world, so that nothing but the style has to follow its zoom. */
function usePlaceStyle(place: LatLng, anchor: MapPoint): CSSProperties {
  const origin = use(MapOrigin);
  const { x, y } = project(place);
  const toLength = (distance: number) => `calc(var(--world) * ${distance.toFixed(12)}px)`;
  return {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 'max-content',
    transform: [
      `translate(${toLength(x - origin.x)}, ${toLength(y - origin.y)})`,
      `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`,
    ].join(' '),
  };
}

export const MapMarker: typeof import('./MapSurface').MapMarker = ({
  coordinate,
  anchor = { x: 0.5, y: 1 },
  zIndex,
  image,
  children,
  onPress,
  testID,
}) => {
  const place = usePlaceStyle(coordinate, anchor);
  const content = image ? <Image source={image} /> : children;
  if (!onPress) {
    return (
      <div data-testid={testID} style={{ ...place, zIndex, pointerEvents: 'none' }}>
        {content}
      </div>
    );
  }
  return (
    <div
      role="button"
      data-testid={testID}
      style={{ ...place, zIndex, cursor: 'pointer' }}
      onClick={(event) => {
        event.stopPropagation();
        onPress();
      }}
    >
      {content}
    </div>
  );
};

export const MapCircle: typeof import('./MapSurface').MapCircle = ({
  ref,
  center,
  radiusMeters,
  fillColor,
  strokeColor,
  strokeWidth = 1,
  zIndex,
}) => {
  const place = usePlaceStyle(center, { x: 0.5, y: 0.5 });
  const share = (2 * radiusMeters) / (EARTH_GIRTH_METERS * Math.cos((center.latitude * Math.PI) / 180));
  const diameter = `calc(var(--world) * ${share.toFixed(12)}px)`;
  // The browser needs no second drawing.
  useImperativeHandle(ref, () => ({ setNativeProps: () => undefined }));
  return (
    <div
      style={{
        ...place,
        zIndex,
        boxSizing: 'border-box',
        width: diameter,
        height: diameter,
        border: `${strokeWidth}px solid ${strokeColor ?? '#000'}`,
        borderRadius: '50%',
        backgroundColor: fillColor,
        pointerEvents: 'none',
      }}
    />
  );
};
