import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Section = styled.View`
  gap: ${spacing[3]};
  padding: ${spacing[4]};
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Count = styled.Text`
  color: ${colors.neutral[6]};
`;
