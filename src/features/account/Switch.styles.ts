import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Pill = styled.Pressable<{ $isOn: boolean }>`
  width: 52px;
  padding: 4px;
  border-radius: 16px;
  background-color: ${({ $isOn }) => ($isOn ? colors.primary[5] : colors.neutral[5])};
`;

export const Knob = styled(Animated.View)`
  width: 24px;
  height: 24px;
  border-radius: 12px;
  background-color: ${colors.neutral[0]};
`;
