import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const InfoRow = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
  align-items: flex-start;
`;

export const InfoLabel = styled.Text`
  width: 98px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const InfoValue = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

/** Holds the rows of one person. */
export const ConsumerInfoRowWrapper = styled.View`
  gap: ${spacing[2]};
`;
