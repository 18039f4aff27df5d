import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const FixedBottom = styled.View<{ $bottomInset: number }>`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  align-items: flex-end;
  padding: ${spacing[4]};
  padding-bottom: ${({ $bottomInset }) => $bottomInset + 16}px;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const SearchButton = styled.TouchableOpacity<{ $isDisabled: boolean }>`
  justify-content: center;
  height: 40px;
  padding: 0 ${spacing[4]};
  border-radius: 4px;
  background-color: ${({ $isDisabled }) => ($isDisabled ? '#94d3ec' : '#1ea1d6')};
`;

export const SearchLabel = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;
