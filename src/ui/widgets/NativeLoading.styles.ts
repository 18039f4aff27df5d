/*
 * Styles a translucent layer that fills its parent, and the text on it.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

/**
 * Android also orders views by elevation, so `z-index` alone could leave raised siblings on top.
 */
export const LoadingWrap = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  z-index: 999;
  elevation: 999;
  align-items: center;
  justify-content: center;
  background-color: rgba(255, 255, 255, 0.8);
`;

export const LoadingText = styled.Text`
  margin-top: 8px;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;
