import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

/** The white ground of the views that stand in place of a list. */
export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;
