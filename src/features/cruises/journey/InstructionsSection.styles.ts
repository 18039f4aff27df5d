import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const ButtonBlock = styled.View`
  flex-direction: row;
  justify-content: flex-end;
  padding: 0 ${spacing[4]};
`;
