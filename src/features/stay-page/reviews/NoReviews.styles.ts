import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const EmptyText = styled.Text`
  margin-top: 8px;
  font-size: 14px;
  line-height: 20px;
  text-align: center;
  color: ${colors.neutral[6]};
`;
