import type { GestureResponderEvent, PressableProps } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { BackgroundColor, Container } from './SwiperButton.styles';

export const DIRECTION = { RIGHT: 'right', LEFT: 'left' } as const;

export type Direction = (typeof DIRECTION)[keyof typeof DIRECTION];

type SwiperButtonProps = Omit<PressableProps, 'children' | 'onPress'> & {
  direction?: Direction;
  onDirectionPress?: (direction: Direction, event: GestureResponderEvent) => void;
  isListCard?: boolean;
};

export function SwiperButton({
  direction = DIRECTION.LEFT,
  onDirectionPress,
  isListCard = false,
  ...rest
}: SwiperButtonProps) {
  return (
    <Container accessibilityRole="button" {...rest} onPress={(event) => onDirectionPress?.(direction, event)}>
      {({ pressed }) => (
        <>
          <BackgroundColor $isListCard={isListCard} />
          <Icon
            type="solid"
            name={`chevron-circle-${direction}`}
            size={isListCard ? 28 : 32}
            gapWidth={0}
            color={pressed && isListCard ? colors.primary[5] : colors.neutral[9]}
            style={{ opacity: isListCard && !pressed ? 0.8 : 1 }}
          />
        </>
      )}
    </Container>
  );
}
