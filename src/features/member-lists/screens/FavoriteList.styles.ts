/*
 * Full-height frames for the loading and empty states, used by the screens of the city list and of
 * a single city.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const PageLoadingWrapper = styled.View`
  flex: 1;
`;

export const NoResultPageWrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;
