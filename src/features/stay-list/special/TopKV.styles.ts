import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  justify-content: flex-end;
  height: 240px;
  padding: ${spacing[4]};
  background-color: ${colors.primary[8]};
`;

const fill = 'position: absolute; top: 0; right: 0; bottom: 0; left: 0;';

export const Background = styled(Image)`
  ${fill}
`;

/** Keeps white words legible on any picture. */
export const Gradient = styled(LinearGradient).attrs({
  colors: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.8)'],
  locations: [0, 0.5, 1],
})`
  ${fill}
`;

export const Title = styled.Text`
  font-size: 24px;
  line-height: 32px;
  font-weight: 700;
  color: ${colors.neutral[0]};
  text-shadow: 0 1px 4px rgba(0, 0, 0, 0.48);
`;

export const Description = styled.Text<{ $isLast: boolean }>`
  margin: ${spacing[1]} 0 ${({ $isLast }) => spacing[$isLast ? 6 : 3]};
  font-size: 14px;
  line-height: 20px;
  font-weight: 700;
  color: ${colors.neutral[0]};
`;
