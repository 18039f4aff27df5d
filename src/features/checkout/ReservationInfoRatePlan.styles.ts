import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const List = styled.View`
  gap: ${spacing[1]};
`;

export const RatePlanItemWrapper = styled.View`
  flex-direction: row;
  align-items: flex-start;
`;

export const RatePlanItemText = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Dot = styled(RatePlanItemText)`
  flex: none;
  margin: 0 ${spacing[1]};
`;
