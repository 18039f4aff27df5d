import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Card = styled.View`
  padding: ${spacing[4]};
  border-radius: 8px;
  background-color: ${colors.neutral[0]};
`;

export const BackgroundPlace = styled.View`
  position: absolute;
  top: 16px;
  right: 16px;
  bottom: 16px;
  left: 16px;
`;

export const Content = styled.View`
  align-items: flex-start;
  gap: ${spacing[4]};
  padding: ${spacing[4]};
`;

export const LogoBox = styled.View`
  overflow: hidden;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const Texts = styled.View`
  align-self: stretch;
  gap: ${spacing[4]};
`;

export const Shade = styled(LinearGradient).attrs({ colors: ['transparent', 'rgba(0, 0, 0, 0.64)'] })`
  position: absolute;
  top: -16px;
  right: -16px;
  bottom: -16px;
  left: -16px;
`;

export const Title = styled.Text`
  font-size: 32px;
  line-height: 40px;
  font-weight: bold;
  color: ${colors.neutral[0]};
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[0]};
`;
