import { Image } from 'expo-image';
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Circle = styled.View<{ $size: number; $color: string }>`
  align-items: center;
  justify-content: center;
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
  border-radius: ${({ $size }) => $size / 2}px;
  background-color: ${({ $color }) => $color};
  overflow: hidden;
`;

export const Picture = styled(Image)<{ $size: number }>`
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
  border-radius: ${({ $size }) => $size / 2}px;
`;

export const Initial = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[0]};
`;
