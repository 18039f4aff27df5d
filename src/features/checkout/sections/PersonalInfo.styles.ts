import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const NextField = styled.View`
  margin-top: ${spacing[4]};
`;
