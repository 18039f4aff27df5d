import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  gap: ${spacing[4]};
  padding: ${spacing[6]} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: bold;
  color: ${colors.neutral[8]};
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

export const ValueTitle = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const ValueContent = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
