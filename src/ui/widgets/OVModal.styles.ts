import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Overlay = styled.View`
  flex: 1;
  justify-content: center;
  padding: 0 5%;
`;

export const Backdrop = styled.Pressable`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  background-color: rgba(0, 0, 0, 0.7);
`;

export const Wrap = styled.View`
  align-items: flex-start;
  padding: 16px;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Content = styled.Text`
  margin-top: 8px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Footer = styled.View`
  flex-direction: row-reverse;
  flex-wrap: wrap;
  width: 100%;
`;

export const RightButtonWrap = styled.View`
  margin-top: 16px;
  margin-left: 16px;
`;

export const LeftButtonWrap = styled.View`
  margin-top: 16px;
`;
