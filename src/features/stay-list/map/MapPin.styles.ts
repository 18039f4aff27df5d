import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

type Look = { $isActive: boolean; $isVisited: boolean };

/** The pin that was pressed last is larger. */
const sized =
  (pixels: number) =>
  ({ $isActive }: Look) =>
    `${$isActive ? pixels * 1.2 : pixels}px`;

const isDark = ({ $isActive, $isVisited }: Look) => $isActive || $isVisited;

function fill({ $isActive, $isVisited }: Look) {
  if ($isActive) return colors.primary[7];
  return $isVisited ? colors.primary[6] : colors.primary[1];
}

export const Container = styled.View`
  align-items: center;
`;

export const Wrapper = styled.View<Look>`
  flex-direction: row;
  align-items: center;
  padding: ${sized(2)} ${sized(8)};
  border: ${({ $isActive }) => ($isActive ? 1.32 : 1)}px solid ${colors.primary[9]};
  border-radius: ${sized(12)};
  background-color: ${fill};
`;

export const Price = styled.Text<Look>`
  font-size: ${sized(14)};
  line-height: ${sized(20)};
  font-weight: ${({ $isActive }) => ($isActive ? 'bold' : 500)};
  color: ${(look) => (isDark(look) ? colors.neutral[0] : colors.primary[9])};
`;

export const Badge = styled.View<Look>`
  align-items: center;
  justify-content: center;
  min-width: ${sized(16)};
  min-height: ${sized(16)};
  margin-right: -4px;
  margin-left: 4px;
  border-radius: 10px;
  background-color: ${(look) => (isDark(look) ? colors.neutral[0] : colors.primary[7])};
`;

export const Amount = styled.Text<Look>`
  font-size: ${sized(12)};
  line-height: ${sized(16)};
  color: ${(look) => (isDark(look) ? colors.primary[9] : colors.neutral[0])};
`;

export const Arrow = styled.View`
  border-top-width: 4px;
  border-right-width: 4px;
  border-left-width: 4px;
  border-style: solid;
  border-top-color: ${colors.primary[9]};
  border-right-color: transparent;
  border-left-color: transparent;
`;

const WIDEST_PIN = 240;

/** Stands on the point with its middle, and is wide enough that no price breaks at the edge of the screen. */
export const PinContainer = styled.View<{ $x: number; $y: number }>`
  position: absolute;
  top: ${({ $y }) => $y}px;
  left: ${({ $x }) => $x - WIDEST_PIN / 2}px;
  align-items: center;
  width: ${WIDEST_PIN}px;
`;

export const PinPress = styled.TouchableOpacity.attrs({ activeOpacity: 0.8 })``;
