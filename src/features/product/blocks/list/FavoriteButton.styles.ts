import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Square = styled.Pressable`
  width: 40px;
  height: 40px;
  align-items: center;
  justify-content: center;
  border: 1px solid ${colors.neutral[5]};
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;
