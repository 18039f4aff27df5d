import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Section = styled.View``;

export const StyledTitle = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
