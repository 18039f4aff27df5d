/*
 * Shows a sight as an icon marker that the map places, and its name as a bubble over the map at a
 * point of the screen.
 */
import { useEffect, useState } from 'react';

import { type LatLng, MapMarker } from '@/platform/MapSurface';
import { Icon } from '@/ui/icons/Icon';
import {
  Arrow,
  ArrowBorder,
  ArrowContainer,
  Bubble,
  BubbleContainer,
  BubbleText,
  NearbyMapMarker,
} from './SpotMarkers.styles';

/**
 * The marker tracks changes of its view for this long after mounting, which gives the icon time to
 * be drawn, and then stops for good.
 */
const DRAWN_AFTER_MS = 100;

/** A sight near a stay. */
export function BubbleMarker({ latitude, longitude }: LatLng) {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDrawn(true), DRAWN_AFTER_MS);
    // A marker that goes away earlier must not set its state afterwards.
    return () => clearTimeout(timer);
  }, []);
  return (
    <MapMarker
      testID="spot-marker"
      coordinate={{ latitude, longitude }}
      anchor={{ x: 0.5, y: 0.5 }}
      tracksViewChanges={!isDrawn}
    >
      <NearbyMapMarker>
        <Icon type="solid" name="map-marker" size={18} gapWidth={0} />
      </NearbyMapMarker>
    </MapMarker>
  );
}

type OverlayBubbleProps = { name: string; x?: number; y?: number; showPreciseLocation?: boolean };

/** A sight's name at its point of the screen, over the map. */
export function OverlayBubble({ name, x, y, showPreciseLocation = false }: OverlayBubbleProps) {
  if (x === undefined || y === undefined) return null;
  // With y at 300 and $isAbove set, the box spans 164 to 284 and its content sits at the lower
  // end, 16 above the point. Otherwise the box starts at y itself.
  return (
    <BubbleContainer $x={x} $y={y} $isAbove={showPreciseLocation}>
      <Bubble>
        <BubbleText>{name}</BubbleText>
      </Bubble>
      <ArrowContainer>
        <ArrowBorder />
        <Arrow />
      </ArrowContainer>
    </BubbleContainer>
  );
}
