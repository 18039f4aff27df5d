import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Column = styled.View<{ $isFullWidth: boolean }>`
  flex: ${({ $isFullWidth }) => ($isFullWidth ? '1' : 'none')};
  align-items: ${({ $isFullWidth }) => ($isFullWidth ? 'stretch' : 'flex-end')};
`;

export const UrgencyText = styled.Text`
  margin-bottom: ${spacing[1]};
  font-size: 12px;
  line-height: 16px;
  color: ${colors.danger[5]};
`;
