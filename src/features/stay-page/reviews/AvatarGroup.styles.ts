import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Row = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

export const Texts = styled.View`
  flex: 1;
  margin-left: 8px;
`;

export const Name = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Place = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
