import { Image } from 'expo-image';
import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

export const Stage = styled(Animated.View)`
  flex: 1;
  overflow: hidden;
`;

export const Strip = styled(Animated.View)`
  flex: 1;
`;

export const Page = styled.View<{ $left: number; $width: number }>`
  position: absolute;
  top: 0;
  bottom: 0;
  left: ${({ $left }) => $left}px;
  width: ${({ $width }) => $width}px;
`;

export const Zoom = styled(Animated.View)`
  flex: 1;
`;

export const Photo = styled(Image)`
  width: 100%;
  height: 100%;
`;
