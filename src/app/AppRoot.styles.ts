import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
`;

// In the browser dialogs have the order 9999 too, and what came last lies on top: an alert over the veil.
export const LoadingVeil = styled.View`
  position: absolute;
  z-index: 9999;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  align-items: center;
  justify-content: center;
  background-color: rgba(0, 0, 0, 0.6);
`;

export const LoadingText = styled.Text`
  margin-top: 8px;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;

export const OfflineBand = styled.View<{ $height: number }>`
  position: absolute;
  z-index: 10000;
  top: 0;
  right: 0;
  left: 0;
  height: ${({ $height }) => $height}px;
  align-items: center;
  justify-content: flex-end;
  background-color: #1ea1d6;
`;

export const OfflineText = styled.Text`
  font-size: 14px;
  line-height: 24px;
  color: ${colors.neutral[0]};
`;
