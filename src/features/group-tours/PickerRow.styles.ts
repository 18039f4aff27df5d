import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Title = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;
