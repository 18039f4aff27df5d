import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

type Look = { $isInverse: boolean; $isVisited: boolean };

const fill = ({ $isInverse, $isVisited }: Look) => {
  if ($isInverse) return colors.primary[5];
  return $isVisited ? colors.primary[3] : colors.neutral[0];
};
const edge = ({ $isInverse }: Look) => ($isInverse ? colors.primary[6] : colors.primary[7]);

export const Container = styled.View`
  align-items: center;
  padding-right: 8px;
`;

export const Bubble = styled.View<Look & { $top?: number }>`
  margin-top: ${({ $top = 0 }) => $top}px;
  padding: 4px;
  border: 0.5px solid ${edge};
  border-radius: 4px;
  background-color: ${fill};
`;

export const StackedBubble = styled(Bubble)<{ $top: number }>`
  position: absolute;
  top: 0;
  right: 8px;
  left: 0;
  height: 16px;
`;

export const PriceText = styled.Text<Look & { $fontSize: number }>`
  font-size: ${({ $fontSize }) => $fontSize}px;
  color: ${({ $isInverse, $isVisited }) => ($isInverse || $isVisited ? colors.neutral[0] : colors.primary[7])};
`;

export const ArrowBorder = styled.View<Look>`
  border-top-width: 8px;
  border-right-width: 8px;
  border-left-width: 8px;
  border-style: solid;
  border-top-color: ${edge};
  border-right-color: transparent;
  border-left-color: transparent;
`;

export const Arrow = styled(ArrowBorder)`
  margin-top: -9px;
  border-top-color: ${fill};
  border-right-color: transparent;
  border-left-color: transparent;
`;
