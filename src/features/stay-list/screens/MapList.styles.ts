import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const OverlayContainer = styled.View.attrs({ pointerEvents: 'box-none' })`
  position: absolute;
  inset: 0;
`;

export const ReloadPlace = styled.View.attrs({ pointerEvents: 'box-none' })`
  position: absolute;
  top: 16px;
  right: 0;
  left: 0;
  align-items: center;
`;

export const ReloadPill = styled.View<{ $isDark: boolean }>`
  align-items: center;
  justify-content: center;
  min-width: 120px;
  height: 40px;
  padding: 0 16px;
  border-radius: 20px;
  background-color: ${({ $isDark }) => ($isDark ? colors.primary[7] : colors.primary[5])};
  box-shadow: 0 2px 4px rgba(0, 0, 0, 0.3);
`;

export const ReloadText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;

export const Notice = styled.View<{ $bottomInset: number }>`
  position: absolute;
  bottom: ${({ $bottomInset }) => $bottomInset + 16}px;
  left: 16px;
  width: 280px;
  padding: 16px;
  border-radius: 4px;
  background-color: rgba(0, 0, 0, 0.8);
`;

export const NoticeTitle = styled.Text`
  margin-bottom: 8px;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;

export const NoticeText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[0]};
`;
