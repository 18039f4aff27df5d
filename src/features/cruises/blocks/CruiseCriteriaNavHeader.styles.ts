/*
 * Styles the bar below the cruise list's header, and the buttons in it.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const ButtonBar = styled.View`
  flex-direction: row;
  align-items: center;
  height: 48px;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const Divider = styled.View`
  width: 1px;
  height: 24px;
  background-color: ${colors.neutral[3]};
`;

/**
 * Equal flex gives the buttons the same width on both sides of the divider, and the full height
 * can be pressed.
 */
export const BarButton = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 100%;
`;

export const Label = styled.Text`
  margin-left: 4px;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;

/**
 * Taken out of the row's flow, so the badge doesn't push the centred icon and label aside.
 */
export const BadgeBox = styled.View`
  position: absolute;
  top: 4px;
  right: 4px;
`;
