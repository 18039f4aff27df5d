/*
 * Styled native elements for the guest picker: a spaced column, a heading, a summary line and the
 * coloured amount within it.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  gap: ${spacing[4]};
`;

export const ExtraTitle = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Summary = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Highlight = styled.Text`
  color: ${colors.primary[5]};
`;
