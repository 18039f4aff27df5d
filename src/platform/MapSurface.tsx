import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Image, type ImageRequireSource, Platform } from 'react-native';
import MapView, { Circle, type MapCircle as CircleHandle, Marker, PROVIDER_GOOGLE } from 'react-native-maps';

import { manifestExtra } from './manifest';

/** A place on the globe, in degrees. */
export interface LatLng {
  latitude: number;
  longitude: number;
}

/** A centre, and how many degrees the map shows around it. */
export interface MapRegion extends LatLng {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapCamera {
  center: LatLng;
  /** At zoom 0 the world is 256 points wide, and twice as wide with each level. Apple's map doesn't tell it. */
  zoom?: number;
  heading: number;
  pitch: number;
}

export interface MapPoint {
  x: number;
  y: number;
}

export interface MapInsets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** A rule for the look of one kind of feature, as Google Maps takes it. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: object[];
}

export interface MapSurfaceHandle {
  getCamera(): Promise<MapCamera>;
  setCamera(camera: Partial<MapCamera>): void;
  animateCamera(camera: Partial<MapCamera>): void;
  /** Measured from the map's top left corner. */
  pointForCoordinate(place: LatLng): Promise<MapPoint>;
  /** Shows all of these places, clear of the insets. */
  fitToCoordinates(places: LatLng[], insets: MapInsets): void;
}

export type MapSurfaceProps = {
  ref?: Ref<MapSurfaceHandle>;
  /** What the map opens on. It goes there again when the region changes. */
  region: MapRegion;
  styleRules?: MapStyleRule[];
  minZoom?: number;
  maxZoom?: number;
  /** A map to look at only. */
  isStill?: boolean;
  /** The map can be moved from now on. Android's map tells it again whenever the guest returns to it. */
  onReady?: () => void;
  onLoaded?: () => void;
  /** While the map moves. */
  onMove?: () => void;
  onMoveEnd?: (region: MapRegion) => void;
  /** A press beside all markers. */
  onPress?: () => void;
  /** Markers and circles. */
  children?: ReactNode;
  testID?: string;
};

const isAndroid = Platform.OS === 'android';

/** Android makes pictures of its markers, too slowly for many of them: screens lay their pins over the map instead. */
export const needsPinLayer: boolean = isAndroid;

// An iPhone build without Google's key has Apple's map alone.
const provider = Platform.OS === 'ios' && !manifestExtra.hasGoogleMaps ? undefined : PROVIDER_GOOGLE;

/** A map that fills the view around it. */
export function MapSurface({
  ref,
  region,
  styleRules,
  minZoom,
  maxZoom,
  isStill = false,
  onReady,
  onLoaded,
  onMoveEnd,
  onPress,
  ...others
}: MapSurfaceProps) {
  const view = useRef<MapView>(null);
  const size = useRef({ width: 0, height: 0 });

  useImperativeHandle(ref, () => ({
    getCamera: () => view.current!.getCamera(),
    setCamera: (camera) => view.current?.setCamera(camera),
    animateCamera: (camera) => view.current?.animateCamera(camera),
    pointForCoordinate: (place) => view.current!.pointForCoordinate(place),
    fitToCoordinates(places, insets) {
      // Google's map ends the app when the insets leave nothing of it, as they may on a split screen.
      const hasRoom =
        size.current.width > insets.left + insets.right && size.current.height > insets.top + insets.bottom;
      view.current?.fitToCoordinates(places, hasRoom ? { edgePadding: insets } : {});
    },
  }));

  // Android's map goes back to its `region` whenever the guest returns to it, but to its first one only once.
  const hasFirstRegion = isAndroid && !isStill;
  return (
    <MapView
      key={hasFirstRegion ? Object.values(region).join() : undefined}
      {...(hasFirstRegion ? { initialRegion: region } : { region })}
      {...others}
      ref={view}
      onLayout={({ nativeEvent }) => {
        size.current = nativeEvent.layout;
      }}
      provider={provider}
      style={{ flex: 1 }}
      customMapStyle={styleRules}
      minZoomLevel={minZoom}
      maxZoomLevel={maxZoom}
      liteMode={isStill}
      zoomEnabled={!isStill}
      scrollEnabled={!isStill}
      pitchEnabled={!isStill}
      rotateEnabled={!isStill}
      showsUserLocation={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onMapReady={onReady}
      onMapLoaded={onLoaded}
      onRegionChange={others.onMove}
      onRegionChangeComplete={onMoveEnd}
      onPress={({ nativeEvent }) => {
        if (nativeEvent.action !== 'marker-press') onPress?.();
      }}
    />
  );
}

export type MapMarkerProps = {
  coordinate: LatLng;
  /** The point of the picture or view that stands on the place, from its top left (0, 0) to its bottom right (1, 1). */
  anchor?: MapPoint;
  zIndex?: number;
  image?: ImageRequireSource;
  /** A view of its own in place of a picture. */
  children?: ReactNode;
  /** Draws the view again and again, which is slow: only until it stands. */
  tracksViewChanges?: boolean;
  onPress?: () => void;
  testID?: string;
};

export function MapMarker({ image, children, onPress, tracksViewChanges = false, ...others }: MapMarkerProps) {
  // An iPhone's map loads no pictures, but draws a view that holds one.
  const picture = Platform.OS === 'ios' && image ? <Image source={image} /> : undefined;
  return (
    <Marker
      {...others}
      image={picture ? undefined : image}
      // The picture comes a moment after its view.
      tracksViewChanges={!!picture || tracksViewChanges}
      tracksInfoWindowChanges={false}
      onPress={(event) => {
        event.stopPropagation?.();
        onPress?.();
      }}
    >
      {picture ?? children}
    </Marker>
  );
}

type CircleLook = { fillColor?: string; strokeColor?: string; strokeWidth?: number; zIndex?: number };

export type MapCircleProps = CircleLook & {
  ref?: Ref<{ setNativeProps(look: CircleLook): void }>;
  center: LatLng;
  radiusMeters: number;
};

export function MapCircle({ ref, radiusMeters, ...others }: MapCircleProps) {
  return <Circle {...others} ref={ref as Ref<CircleHandle>} radius={radiusMeters} />;
}
