import { Pagination } from 'react-native-reanimated-carousel';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { StillPressable } from './StillPressable';

export const Wrapper = styled.View<{ $height: number; $marginBottom: number }>`
  position: relative;
  height: ${({ $height }) => $height}px;
  margin-bottom: ${({ $marginBottom }) => $marginBottom}px;
`;

export const ImageWrapper = styled(StillPressable)<{ $height: number; $borderRadius: number }>`
  height: ${({ $height }) => $height}px;
  border-radius: ${({ $borderRadius }) => $borderRadius}px;
  overflow: hidden;
`;

export const DescriptionWrapper = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  padding: ${spacing[2]};
  background-color: ${colors.neutral[9]}7A;
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 400;
  color: ${colors.neutral[0]};
`;

export const ArrowPlace = styled.View<{ $top: number; $side: 'left' | 'right' }>`
  position: absolute;
  top: ${({ $top }) => $top}px;
  ${({ $side }) => $side}: 8px;
`;

export const ImageCount = styled.View<{ $isListCard: boolean }>`
  position: absolute;
  right: 8px;
  bottom: ${({ $isListCard }) => ($isListCard ? '8px' : '16px')};
  padding: ${spacing[1]} ${spacing[2]};
  border-radius: 4px;
  background-color: ${({ $isListCard }) => ($isListCard ? colors.neutral[9] : `${colors.neutral[9]}8A`)};
  opacity: ${({ $isListCard }) => ($isListCard ? 0.8 : 1)};
`;

const dot = { width: 8, height: 8, borderRadius: 8, opacity: 0.8 };

export const Dots = styled(Pagination).attrs<{ $bottom: number }>(({ $bottom }) => ({
  dotStyle: { ...dot, backgroundColor: colors.neutral[9] },
  activeDotStyle: { ...dot, backgroundColor: colors.primary[5] },
  containerStyle: { position: 'absolute', bottom: $bottom, alignSelf: 'center', gap: 4 },
}))``;
