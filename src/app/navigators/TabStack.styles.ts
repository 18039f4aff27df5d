import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const IconWrapper = styled.View<{ $isTablet: boolean }>`
  position: relative;
  min-height: 24px;
  margin: ${({ $isTablet }) => ($isTablet ? '0' : `${spacing[2]} ${spacing[1]} 0`)};
`;

export const Dot = styled.View`
  position: absolute;
  z-index: 1;
  top: -${spacing[1]};
  right: -${spacing[1]};
  width: 8px;
  height: 8px;
  border: 1px solid ${colors.neutral[0]};
  border-radius: 4px;
  background-color: ${colors.danger[5]};
`;

// A tab keeps 5px free on both sides, which the longest label needs on a phone. A browser would hold it to the rest.
export const TabBarLabel = styled.Text.attrs({ numberOfLines: 1, allowFontScaling: false })<{
  $isTablet: boolean;
  $color: string;
}>`
  margin: ${spacing[1]} -5px 0 ${({ $isTablet }) => ($isTablet ? spacing[4] : '-5px')};
  max-width: 120%;
  font-size: 12px;
  line-height: ${({ $isTablet }) => ($isTablet ? '24px' : '16px')};
  color: ${({ $color }) => $color};
`;
