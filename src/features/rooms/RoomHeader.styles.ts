import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Texts = styled.View`
  padding: ${spacing[4]};
`;

export const Name = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 18px;
  line-height: 26px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const CapacityRow = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 24px;
`;

export const Capacity = styled.Text`
  margin-right: ${spacing[1]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
