import styled from 'styled-components/native';

import { deviceInfo } from '@/platform/deviceInfo';
import { colors } from '@/ui/tokens';

export const Float = styled.View`
  position: absolute;
  right: 0;
  bottom: ${deviceInfo.hasNotch ? 50 : 16}px;
  left: 0;
  align-items: center;
`;

export const Pill = styled.Pressable`
  padding: 8px 20px;
  border-radius: 20px;
  background-color: ${colors.primary[5]};
`;

export const Label = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;
