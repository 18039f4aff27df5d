import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const SeeMoreBox = styled.View<{ $bottom: number }>`
  position: absolute;
  right: 0;
  bottom: ${({ $bottom }) => $bottom}px;
  left: 0;
`;

export const GradientBox = styled(LinearGradient)`
  width: 100%;
  height: 40px;
`;

export const SeeMoreButtonWrapper = styled.View<{ $height: number }>`
  align-items: center;
  justify-content: center;
  width: 100%;
  height: ${({ $height }) => $height}px;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const ButtonText = styled.Text<{ $isSmall: boolean }>`
  font-size: ${({ $isSmall }) => ($isSmall ? '14px' : '16px')};
  line-height: ${({ $isSmall }) => ($isSmall ? '20px' : '24px')};
  font-weight: 500;
  color: ${colors.primary[5]};
`;
