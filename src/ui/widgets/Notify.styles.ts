import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

/** The one look of all short notices. */
const FLASH_MESSAGE_STYLE = {
  backgroundColor: 'rgba(0, 0, 0, 0.8)',
  width: 220,
  padding: 16,
  fontSize: 14,
  lineHeight: 20,
};

export const Wrapper = styled(Animated.View)<{ $bottom: number }>`
  position: absolute;
  bottom: ${({ $bottom }) => $bottom}px;
  left: 16px;
  width: ${FLASH_MESSAGE_STYLE.width}px;
  padding: ${FLASH_MESSAGE_STYLE.padding}px;
  border-radius: 4px;
  background-color: ${FLASH_MESSAGE_STYLE.backgroundColor};
`;

export const Title = styled.Text<{ $hasDescription: boolean }>`
  margin-bottom: ${({ $hasDescription }) => ($hasDescription ? '8px' : '0px')};
  font-size: ${FLASH_MESSAGE_STYLE.fontSize}px;
  line-height: ${FLASH_MESSAGE_STYLE.lineHeight}px;
  color: ${colors.neutral[0]};
`;

export const Description = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[0]};
`;
