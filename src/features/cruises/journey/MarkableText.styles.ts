import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const MarkedBlock = styled.View`
  margin: 0 ${spacing[4]};
`;
