/*
 * Draws the same price pin in two ways: as a marker that the map places by its coordinate, or as a
 * view at a point of the screen. Both hand their look to PinView, which turns it into the style
 * flags that the frame, price and badge share.
 */
import type { ComponentProps } from 'react';

import { MapMarker } from '@/platform/MapSurface';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Amount, Arrow, Badge, Container, PinContainer, PinPress, Price, Wrapper } from './MapPin.styles';

type PinLook = {
  /** Pressed last. */
  active?: boolean;
  visited?: boolean;
  favorited?: boolean;
  /** How many stays are at the place. */
  amount?: number;
};

type PinProps = PinLook & Omit<ComponentProps<typeof MapMarker>, 'image' | 'children'> & { children: string };

/** A price that stands on the map. */
export function Pin({ active, visited, favorited, amount, children, ...marker }: PinProps) {
  return (
    <MapMarker {...marker}>
      <PinView price={children} active={active} visited={visited} favorited={favorited} amount={amount} />
    </MapMarker>
  );
}

type OverlayPinProps = PinLook & { price: string; x?: number; y?: number; onPress?: () => void; testID?: string };

/** The same pin as a view over the map, with the tip of its arrow on a point of the screen. */
export function OverlayPin({ x, y, onPress, testID, ...look }: OverlayPinProps) {
  // Compared with undefined because 0 is a real point at the edge of the screen.
  if (x === undefined || y === undefined) return null;
  // The container's top is at y, and moving it up by its own height puts the arrow's tip there: a
  // pin 32 high at y 300 spans 268 to 300. The box is wider than the pin, and box-none lets
  // touches beside the pin through.
  return (
    <PinContainer $x={x} $y={y} pointerEvents="box-none" style={{ transform: [{ translateY: '-100%' }] }}>
      <PinPress testID={testID} onPress={onPress}>
        <PinView {...look} />
      </PinPress>
    </PinContainer>
  );
}

function PinView({
  price,
  active: $isActive = false,
  visited = false,
  favorited = false,
  amount = 0,
}: PinLook & { price: string }) {
  // Active wins over visited, so the two flags are not set together.
  const look = { $isActive, $isVisited: visited && !$isActive };
  return (
    <Container>
      <Wrapper {...look}>
        {!!favorited && <Icon type="solid" name="heart" size={$isActive ? 19.2 : 16} color={colors.danger[5]} />}
        <Price {...look}>{price}</Price>
        {amount > 1 && (
          <Badge {...look}>
            <Amount {...look} allowFontScaling={false}>
              {amount}
            </Amount>
          </Badge>
        )}
      </Wrapper>
      <Arrow />
    </Container>
  );
}
