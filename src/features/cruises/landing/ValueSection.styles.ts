import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  gap: ${spacing[4]};
  padding: ${spacing[6]} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const ValueItem = styled.View`
  flex-direction: row;
  align-items: flex-start;
  gap: ${spacing[3]};
`;

export const IconContainer = styled.View<{ $color: string }>`
  flex-shrink: 0;
  overflow: hidden;
  width: 40px;
  height: 40px;
  border-radius: 20px;
  background-color: ${({ $color }) => $color};
`;

export const TextContainer = styled.View`
  flex: 1;
`;
