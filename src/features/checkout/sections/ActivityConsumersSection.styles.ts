import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Divider = styled.View`
  height: 1px;
  margin: ${spacing[4]} 0;
  background-color: ${colors.neutral[3]};
`;
