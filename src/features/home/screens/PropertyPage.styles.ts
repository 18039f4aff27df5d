import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { getPropertySearchMargin, isAndroid, isIOS } from '@/core/config';
import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

const TITLE_ROW_HEIGHT = 56;

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

/** The search bar hangs out of it, over the list. */
export const BackgroundContainer = styled.View`
  z-index: 1;
  height: 126px;
`;

export const pictureStyle = { width: '100%', height: 126 } as const;
export const pictureFrameStyle = { position: 'absolute', top: 0, right: 0, left: 0 } as const;

export const BackgroundMask = styled(LinearGradient).attrs({
  colors: ['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)'],
  locations: [0, 0.5, 1],
})<{ $statusBarHeight: number }>`
  position: absolute;
  top: 0;
  right: 0;
  left: 0;
  height: ${({ $statusBarHeight }) => $statusBarHeight + TITLE_ROW_HEIGHT}px;
`;

export const TopWrap = styled.View<{ $statusBarHeight: number }>`
  flex-direction: row;
  align-items: center;
  height: ${TITLE_ROW_HEIGHT}px;
  margin-top: ${({ $statusBarHeight }) => $statusBarHeight}px;
`;

export const BackButton = styled.TouchableOpacity`
  width: 48px;
  margin-left: ${spacing[1]};
  padding: ${spacing[3]};
`;

export const BackIcon = styled(Icon).attrs({
  type: 'line',
  name: isAndroid ? 'long-arrow-left' : 'chevron-left',
  size: 24,
  color: colors.neutral[0],
  gapWidth: 0,
})``;

export const TitleWrap = styled.View`
  flex: 1;
  align-items: ${isIOS ? 'center' : 'flex-start'};
  margin-right: 60px;
`;

export const Title = styled.Text.attrs({ numberOfLines: 1 })`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;

const SEARCH_BAR_OVERHANG = isAndroid ? 30 : getPropertySearchMargin() - 6;

export const Wrap = styled.View<{ $statusBarHeight: number }>`
  flex: 1;
  margin-top: ${({ $statusBarHeight }) => $statusBarHeight + SEARCH_BAR_OVERHANG}px;
  margin-bottom: -35px;
`;
