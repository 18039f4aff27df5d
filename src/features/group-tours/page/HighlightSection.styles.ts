import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  padding: ${spacing[4]};
`;

export const Highlight = styled.View`
  gap: ${spacing[2]};
  margin-bottom: ${spacing[4]};
`;
