import styled from 'styled-components/native';

import { isAndroid } from '@/core/config';
import { deviceInfo } from '@/platform/deviceInfo';
import { colors } from '@/ui/tokens';

export const Bar = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  padding-bottom: ${deviceInfo.hasNotch ? '34px' : '0px'};
  border-top-width: ${isAndroid ? '1px' : '0px'};
  border-top-color: #eeeeee;
  background-color: ${colors.neutral[0]};
  shadow-offset: 0px -1px;
  shadow-opacity: 1;
  shadow-radius: 2px;
  shadow-color: rgba(0, 0, 0, 0.16);
`;

export const Button = styled.TouchableOpacity`
  align-items: center;
  justify-content: center;
  height: 40px;
  margin: 16px;
  border-radius: 4px;
  background-color: #1ea1d6;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Text = styled.Text`
  font-size: 18px;
  font-weight: 600;
  color: ${colors.neutral[0]};
`;

export const Bubble = styled.View`
  width: 18px;
  height: 18px;
  margin-left: 8px;
  margin-top: ${isAndroid ? '4px' : '0px'};
  border-radius: 10px;
  background-color: #e8f6fc;
`;

export const Count = styled.Text`
  font-size: 14px;
  line-height: 16px;
  text-align: center;
  color: #1ea1d6;
`;

export const SubText = styled.Text`
  font-size: 11px;
  color: ${colors.neutral[0]};
`;
