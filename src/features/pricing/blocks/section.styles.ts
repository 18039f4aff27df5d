import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

// A section of a page of prices or orders, under a title.

export const Container = styled.View`
  margin-top: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const Header = styled.View`
  padding: ${spacing[4]} ${spacing[4]} 0;
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;
