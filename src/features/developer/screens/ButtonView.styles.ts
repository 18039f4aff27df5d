import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const List = styled.ScrollView`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Rows = styled.View`
  gap: 8px;
  padding: 16px 16px 0;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: flex-end;
  gap: 8px;
`;
