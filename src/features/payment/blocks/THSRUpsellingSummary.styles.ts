import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const SummaryWrapper = styled.View`
  margin-bottom: ${spacing[2]};
`;

export const ButtonWrapper = styled.View`
  padding: ${spacing[4]};
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.primary[0]};
`;
