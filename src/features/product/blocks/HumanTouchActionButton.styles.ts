import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

const BUBBLE_COLOR = 'rgba(0, 0, 0, 0.8)';

export const ActionButtonWrap = styled.View<{ $edge: number }>`
  position: absolute;
  right: 8px;
  bottom: ${({ $edge }) => $edge + 8}px;
  z-index: 1;
  border-radius: 24px;
  box-shadow: 0 3px 6px rgba(0, 0, 0, 0.16);
`;

export const TooltipContainer = styled.View<{ $edge: number }>`
  position: absolute;
  right: 14px;
  bottom: ${({ $edge }) => $edge + 44 + 16}px;
  z-index: 2;
  align-items: center;
`;

export const TooltipBubble = styled.View`
  padding: ${spacing[1]};
  border-radius: ${spacing[1]};
  background-color: ${BUBBLE_COLOR};
`;

export const TooltipText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  font-weight: 400;
  text-align: center;
  color: ${colors.neutral[0]};
`;

export const TooltipArrow = styled.View`
  width: 0;
  height: 0;
  border-top-width: 5px;
  border-right-width: 5px;
  border-left-width: 5px;
  border-top-color: ${BUBBLE_COLOR};
  border-right-color: transparent;
  border-left-color: transparent;
`;
