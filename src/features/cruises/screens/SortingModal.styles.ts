import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  padding: ${spacing[4]} ${spacing[4]} ${spacing[4]} 0;
  background-color: ${colors.neutral[0]};
`;

export const SortTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;
