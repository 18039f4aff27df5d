import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const Stack = styled.View<{ $isAtEnd: boolean }>`
  gap: ${spacing[2]};
  align-items: ${({ $isAtEnd }) => ($isAtEnd ? 'flex-end' : 'stretch')};
`;

export const PriceRow = styled.View<{ $isVertical: boolean }>`
  flex-direction: ${({ $isVertical }) => ($isVertical ? 'column' : 'row')};
  align-items: flex-end;
  justify-content: space-between;
  gap: ${spacing[2]};
`;

export const Actions = styled.View`
  align-items: flex-end;
  gap: ${spacing[1]};
`;

export const ButtonPlace = styled.View`
  align-items: flex-end;
`;

export const Wide = styled.View`
  gap: ${spacing[2]};
`;

export const StatusText = styled.Text<{ $color: string }>`
  font-size: 14px;
  line-height: 20px;
  color: ${({ $color }) => $color};
`;
