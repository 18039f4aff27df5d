import styled from 'styled-components/native';

import { isAndroid } from '@/core/config';
import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Wrapper = styled.View<{ $bottomInset: number }>`
  min-height: 72px;
  padding: ${spacing[4]};
  padding-bottom: ${({ $bottomInset }) => (isAndroid ? $bottomInset || 16 : $bottomInset + 16)}px;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${isAndroid ? 'transparent' : colors.neutral[0]};
`;

export const ButtonWrapper = styled.View`
  flex-direction: row;
  justify-content: flex-end;
  gap: ${spacing[4]};
`;
