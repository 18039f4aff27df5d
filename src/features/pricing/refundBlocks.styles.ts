import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

// The policies of products whose terms are the same for every order.

export const Section = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  margin-bottom: ${spacing[4]};
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
