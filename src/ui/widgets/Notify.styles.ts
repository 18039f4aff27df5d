import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

export const Wrapper = styled(Animated.View)<{ $bottom: number }>`
  position: absolute;
  bottom: ${({ $bottom }) => $bottom}px;
  left: 16px;
  width: 220px;
  padding: 16px;
  border-radius: 4px;
  background-color: rgba(0, 0, 0, 0.8);
`;

export const Title = styled.Text<{ $hasDescription: boolean }>`
  margin-bottom: ${({ $hasDescription }) => ($hasDescription ? '8px' : '0px')};
  font-size: 14px;
  line-height: 20px;
  color: #ffffff;
`;

export const Description = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: #ffffff;
`;
