import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  border-top-width: 1px;
  border-bottom-width: 1px;
  border-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const Half = styled.Pressable<{ $isPressed: boolean }>`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 40px;
  border-radius: 4px;
  background-color: ${({ $isPressed }) => ($isPressed ? colors.neutral[3] : 'transparent')};
`;

export const Divider = styled.View`
  width: 1px;
  height: 24px;
  background-color: ${colors.neutral[3]};
`;

export const Label = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;

export const BadgeBox = styled.View`
  position: absolute;
  top: 4px;
  right: 4px;
`;
