/*
 * Frames for the review list: the grey page, the area that holds the loading sign, and the space
 * above the empty notice.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Area = styled.View`
  flex: 1;
`;

export const EmptyFrame = styled.View`
  flex: 1;
  padding-top: 32px;
`;
