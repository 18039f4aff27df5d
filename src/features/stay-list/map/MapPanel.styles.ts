import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

import { deviceInfo } from '@/platform/deviceInfo';
import { colors } from '@/ui/tokens';

export const Panel = styled(Animated.View)`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
`;

export const ToggleBnbListButton = styled.Pressable`
  align-self: center;
  width: 40px;
  height: 24px;
`;

export const ToggleBnbListBlock = styled.View<{ $isPressed: boolean }>`
  justify-content: center;
  height: 24px;
  padding-left: 9px;
  border-top-left-radius: 4px;
  border-top-right-radius: 4px;
  background-color: ${({ $isPressed }) => ($isPressed ? colors.primary[7] : 'rgba(0, 0, 0, 0.8)')};
`;

export const BnbListWrapper = styled.View`
  padding: 8px 0 ${deviceInfo.hasNotch ? 34 : 8}px;
  background-color: rgba(255, 255, 255, 0.8);
  box-shadow: 0 -1px 4px rgba(0, 0, 0, 0.2);
`;

export const SingleCard = styled.View`
  align-items: center;
`;

export const GroupCard = styled.View`
  padding-left: 8px;
`;
