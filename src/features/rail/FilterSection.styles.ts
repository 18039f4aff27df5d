import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Bar = styled.View`
  flex-direction: row;
  align-items: center;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;
