import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Bar = styled.Pressable`
  align-items: center;
  justify-content: center;
  height: 48px;
  border-radius: 4px;
  background-color: ${colors.neutral[9]};
`;

export const Label = styled.Text`
  font-size: 22px;
  font-weight: 600;
  color: ${colors.neutral[0]};
`;
