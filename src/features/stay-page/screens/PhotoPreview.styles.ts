import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[9]};
`;

export const CloseButton = styled.TouchableOpacity<{ $top: number }>`
  position: absolute;
  top: ${({ $top }) => $top}px;
  left: 0;
  padding: 15px;
`;

export const Footer = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  padding: 16px 16px 50px;
  background-color: rgba(0, 0, 0, 0.8);
`;

export const Position = styled.Text`
  align-self: flex-end;
  padding: 2px 8px;
  border-radius: 4px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[0]};
  background-color: ${colors.neutral[8]};
  overflow: hidden;
`;

export const Description = styled.Text`
  margin-top: 8px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[0]};
`;
