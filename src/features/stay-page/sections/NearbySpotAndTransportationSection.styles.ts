import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const LinkButton = styled.Pressable`
  align-self: flex-end;
`;

export const LinkLabel = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.primary[5]};
`;
