import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Card = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const ContactText = styled.Text`
  margin-top: ${spacing[1]};
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
