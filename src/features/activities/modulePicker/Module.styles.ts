/*
 * Sets a module's name above its chips, which wrap onto further rows when one is too narrow.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  gap: ${spacing[3]};
  padding: ${spacing[4]} 0 0;
`;

export const ModuleName = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Chips = styled.View`
  flex-flow: row wrap;
  gap: ${spacing[2]};
`;
