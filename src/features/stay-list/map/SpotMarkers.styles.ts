import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const NearbyMapMarker = styled.View`
  align-items: center;
  justify-content: center;
  width: 24px;
  height: 24px;
  border: 1px solid ${colors.neutral[0]};
  border-radius: 12px;
  background-color: ${colors.warning[5]};
`;

const WIDEST_NAME = 320;
const TALLEST_NAME = 120;
const GAP = 16;

/** Stands on the point with its middle, or ends above it. A phone cuts the name off at the height that is given here. */
export const BubbleContainer = styled.View<{ $x: number; $y: number; $isAbove: boolean }>`
  position: absolute;
  top: ${({ $y, $isAbove }) => ($isAbove ? $y - GAP - TALLEST_NAME : $y)}px;
  left: ${({ $x }) => $x - WIDEST_NAME / 2}px;
  align-items: center;
  justify-content: flex-end;
  width: ${WIDEST_NAME}px;
  height: ${({ $isAbove }) => ($isAbove ? `${TALLEST_NAME}px` : 'auto')};
`;

export const Bubble = styled.View`
  padding: 4px 6px;
  border: 0.5px solid ${colors.primary[7]};
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const BubbleText = styled.Text`
  flex-shrink: 0;
  font-size: 14px;
  line-height: 16px;
  color: ${colors.primary[7]};
`;

export const ArrowContainer = styled.View`
  align-items: center;
  width: 18px;
  height: 9px;
  margin-top: -1px;
`;

export const ArrowBorder = styled.View`
  border-top-width: 9px;
  border-right-width: 9px;
  border-left-width: 9px;
  border-style: solid;
  border-top-color: ${colors.primary[7]};
  border-right-color: transparent;
  border-left-color: transparent;
`;

export const Arrow = styled.View`
  position: absolute;
  top: 0;
  border-top-width: 8px;
  border-right-width: 8px;
  border-left-width: 8px;
  border-style: solid;
  border-top-color: ${colors.neutral[0]};
  border-right-color: transparent;
  border-left-color: transparent;
`;
