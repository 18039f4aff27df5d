import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const ErrorRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: ${spacing[4]};
`;

/** Keeps the button as wide as its label. */
export const ButtonRow = styled.View`
  flex-direction: row;
`;
