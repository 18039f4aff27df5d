import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

export const Row = styled.View<{ $isSmall: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: ${({ $isSmall }) => ($isSmall ? 'space-around' : 'space-between')};
  width: ${({ $isSmall }) => ($isSmall ? '24px' : '40px')};
`;

export const Dot = styled(Animated.View)<{ $isSmall: boolean; $color: string }>`
  width: ${({ $isSmall }) => ($isSmall ? '4px' : '8px')};
  height: ${({ $isSmall }) => ($isSmall ? '4px' : '8px')};
  border-radius: ${({ $isSmall }) => ($isSmall ? '2px' : '4px')};
  background-color: ${({ $color }) => $color};
  opacity: 0;
`;
