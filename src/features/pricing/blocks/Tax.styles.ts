import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const TaxRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
`;

export const TaxSection = styled.Text`
  flex-shrink: 1;
  margin-left: ${spacing[0.5]};
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
