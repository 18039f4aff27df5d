import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex-direction: row;
  align-items: flex-start;
  gap: ${spacing[1]};
`;

export const Description = styled.Text`
  flex: 1;
  margin-top: ${spacing[1]};
  font-size: 12px;
  line-height: 16px;
  text-align-vertical: center;
  color: ${colors.danger[5]};
`;
