import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { ifAndroid } from '@/core/config';
import { deviceInfo } from '@/platform/deviceInfo';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

/** The distance that a list and its footer keep from the screen's bottom edge. */
export const BOTTOM_GAP = ifAndroid(0, deviceInfo.hasNotch ? 38 : 4);

export const ScrollFooter = styled.View`
  position: absolute;
  right: 0;
  bottom: ${BOTTOM_GAP}px;
  left: 0;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 36px;
  background-color: ${colors.neutral[0]};
`;

export const ScrollFooterGradient = styled(LinearGradient).attrs({
  colors: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)'],
})`
  position: absolute;
  top: -16px;
  right: 0;
  left: 0;
  height: 16px;
`;

export const ScrollFooterIcon = styled(Icon).attrs({
  type: 'line',
  name: 'long-arrow-down',
  size: 14,
  color: colors.neutral[6],
})``;

export const ScrollFooterText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;
