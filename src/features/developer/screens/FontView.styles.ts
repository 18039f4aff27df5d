import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const List = styled.ScrollView`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Lines = styled.View<{ $bottomSpace: number }>`
  padding: 8px 16px ${({ $bottomSpace }) => $bottomSpace}px;
`;

export const Line = styled.Text<{ $weight: string }>`
  font-size: 20px;
  font-weight: ${({ $weight }) => $weight};
`;
