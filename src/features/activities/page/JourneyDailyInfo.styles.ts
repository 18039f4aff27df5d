import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Panel = styled.View`
  gap: ${spacing[2]};
  padding: ${spacing[3]};
  border-radius: 4px;
  background-color: ${colors.neutral[2]};
`;

export const Group = styled.View`
  flex-direction: row;
`;

export const Lines = styled.View`
  flex: 1;
`;

export const Line = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
