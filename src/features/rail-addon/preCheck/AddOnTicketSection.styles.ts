import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const AddOnLeftPeopleCountBlock = styled.View`
  padding: ${spacing[3]};
  border: 1px solid rgba(30, 159, 210, 0.16);
  border-radius: 4px;
  background-color: ${colors.primary[0]};
`;

export const AddOnLeftPeopleCountText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
