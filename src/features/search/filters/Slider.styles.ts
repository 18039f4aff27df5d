import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  justify-content: center;
  height: 40px;
`;

export const Track = styled.View<{ $width: number }>`
  width: ${({ $width }) => $width}px;
  height: 8px;
  border-radius: 4px;
  background-color: ${colors.neutral[4]};
`;

export const Selected = styled(Animated.View)`
  position: absolute;
  height: 8px;
  background-color: ${colors.primary[5]};
`;

/** A ring that shows while a finger is on the thumb. */
export const Thumb = styled(Animated.View)<{ $isTop?: boolean }>`
  position: absolute;
  z-index: ${({ $isTop }) => ($isTop ? 1 : 0)};
  top: -9px;
  border-width: 2px;
  border-radius: 13px;
`;

export const Disc = styled.View`
  width: 22px;
  height: 22px;
  border: 1px solid ${colors.primary[5]};
  border-radius: 11px;
  background-color: ${colors.neutral[0]};
`;
