import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const SwiperBlock = styled.View<{ $height: number }>`
  height: ${({ $height }) => $height}px;
`;

export const FloatTextBlock = styled.View<{ $color: string }>`
  position: absolute;
  top: ${spacing[4]};
  align-self: center;
  max-width: 90%;
  padding: ${spacing[1]} ${spacing[4]};
  border-radius: 4px;
  background-color: ${({ $color }) => $color}CC;
`;

export const FloatText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  text-align: center;
  color: ${colors.neutral[0]};
`;

export const InfoBlock = styled.View`
  gap: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.primary[9]};
`;

export const Title = styled.Text`
  font-size: 24px;
  line-height: 32px;
  font-weight: bold;
  color: ${colors.neutral[0]};
`;

export const Subtitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[0]};
`;
