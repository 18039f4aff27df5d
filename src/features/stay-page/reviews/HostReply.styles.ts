import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Box = styled.View`
  margin: 12px 0 0 16px;
  padding: 12px;
  border-radius: 4px;
  background-color: ${colors.neutral[2]};
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin-bottom: 4px;
`;

export const From = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Time = styled.Text`
  margin-left: 8px;
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const Reply = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
