import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const UbnBlock = styled.View`
  margin: ${spacing[4]} -${spacing[4]} 0;
`;

/** In line with the text of the tick row above. */
export const UbnField = styled.View`
  padding: 0 ${spacing[4]} 0 ${spacing[12]};
`;
