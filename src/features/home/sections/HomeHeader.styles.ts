import { Image } from 'expo-image';
import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

import { isTablet } from '@/core/config';
import { colors, spacing } from '@/ui/tokens';

export const HEADER_HEIGHT = 56;

const row = `
  flex-direction: row;
  align-items: center;
  justify-content: ${isTablet ? 'center' : 'flex-start'};
  padding: 0 ${spacing[4]};
`;

export const ClearHeader = styled.View<{ $topInset: number }>`
  position: absolute;
  top: ${({ $topInset }) => $topInset}px;
  right: 0;
  left: 0;
  height: ${HEADER_HEIGHT}px;
  ${row}
`;

export const SolidHeader = styled(Animated.View)<{ $topInset: number }>`
  position: absolute;
  top: 0;
  right: 0;
  left: 0;
  padding-top: ${({ $topInset }) => $topInset}px;
  background-color: ${colors.primary[5]};
`;

export const SolidBar = styled.View`
  height: ${HEADER_HEIGHT}px;
  ${row}
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const Logo = styled(Image)`
  width: 104px;
  height: 28px;
`;

export const Rule = styled.View<{ $color: string }>`
  width: 1px;
  height: 20px;
  margin: 0 ${spacing[2]};
  background-color: ${({ $color }) => $color};
`;

export const EnterpriseLabel = styled.Text<{ $color: string }>`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${({ $color }) => $color};
`;
