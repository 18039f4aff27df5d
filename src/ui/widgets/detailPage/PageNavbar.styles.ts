import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { ifIOS, isAndroid } from '@/core/config';
import { NAV_BAR_HEIGHT } from '@/core/utils';
import { colors } from '@/ui/tokens';

export const OVERLAY = { position: 'absolute', top: 0, right: 0, left: 0 } as const;

export const Shade = styled(LinearGradient).attrs({
  colors: ['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)'],
  locations: [0, 0.5, 1],
  pointerEvents: 'none',
})`
  position: absolute;
  top: 0px;
  right: 0px;
  bottom: 0px;
  left: 0px;
`;

export const TransparentBar = styled.View.attrs({ pointerEvents: 'box-none' })<{ $top: number }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  height: ${({ $top }) => NAV_BAR_HEIGHT + $top}px;
  padding-top: ${({ $top }) => $top}px;
`;

export const BackChevron = styled.Image.attrs({
  source: require('../../../../assets/images/chevron-left.png'),
  tintColor: colors.neutral[0],
})`
  width: 24px;
  height: 24px;
`;

export const Actions = styled.View`
  flex-direction: row;
`;

export const ActionButton = styled.Pressable`
  align-items: center;
  justify-content: center;
  width: 48px;
  height: 48px;
`;

/** On iOS the title stays in the middle beside a second button. */
export const TitleArea = styled.View<{ $isWide: boolean }>`
  align-self: stretch;
  align-items: ${isAndroid ? 'flex-start' : 'center'};
  margin-left: ${({ $isWide }) => ($isWide ? ifIOS(60, 0) : 0)}px;
`;

export const SolidTitle = styled.Text`
  font-size: 16px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;
