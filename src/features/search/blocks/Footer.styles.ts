import styled from 'styled-components/native';

import { isAndroid } from '@/core/config';
import { colors, spacing } from '@/ui/tokens';

export const Bar = styled.View<{ $bottomInset: number; $hasSummary: boolean }>`
  align-items: flex-end;
  min-height: ${({ $hasSummary }) => ($hasSummary ? 108 : 72)}px;
  padding: ${spacing[4]};
  padding-bottom: ${({ $bottomInset }) => (isAndroid ? $bottomInset || 16 : $bottomInset + 16)}px;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${isAndroid ? 'transparent' : colors.neutral[0]};
  elevation: 1;
`;

export const Summary = styled.Text`
  margin-bottom: ${spacing[4]};
  font-size: 14px;
  line-height: 20px;
  text-align: right;
  color: ${colors.primary[9]};
`;

/** The button centres itself in whatever holds it. */
export const ButtonSlot = styled.View``;
