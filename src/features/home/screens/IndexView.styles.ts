import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';
import { HEADER_HEIGHT } from '../sections/HomeHeader.styles';
import { SEARCH_HEIGHT } from '../sections/Search.styles';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Background = styled.View<{ $topInset: number }>`
  justify-content: flex-end;
  height: ${({ $topInset }) => $topInset + HEADER_HEIGHT + SEARCH_HEIGHT}px;
  background-color: ${colors.primary[5]};
`;

export const fill = StyleSheet.absoluteFill;
