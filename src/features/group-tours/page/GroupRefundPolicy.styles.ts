import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Text = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;
