import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled(Animated.View)<{ $bottom: number }>`
  position: absolute;
  right: 8px;
  bottom: ${({ $bottom }) => $bottom}px;
  left: 8px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 16px;
  border-radius: 4px;
  background-color: rgba(0, 0, 0, 0.8);
`;

export const Title = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[0]};
`;

export const ButtonWrapper = styled.TouchableOpacity`
  margin-left: 16px;
`;

export const ButtonTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.primary[5]};
`;
