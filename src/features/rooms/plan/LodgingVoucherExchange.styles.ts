import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Box = styled.View`
  margin: 0 ${spacing[4]} ${spacing[4]};
  padding: ${spacing[3]};
  border: 1px solid ${colors.danger[5]};
  border-radius: 4px;
  background-color: ${colors.danger[0]};
`;

export const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: ${spacing[1]};
`;

export const Title = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Term = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
