import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Line = styled.Text`
  margin: 8px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Count = styled.Text`
  font-weight: 500;
  color: ${colors.primary[5]};
`;
