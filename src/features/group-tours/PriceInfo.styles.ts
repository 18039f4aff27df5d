import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View<{ $isPriceFirst: boolean }>`
  flex-direction: ${({ $isPriceFirst }) => ($isPriceFirst ? 'column-reverse' : 'column')};
  align-items: flex-end;
  gap: ${spacing[1]};
`;

export const PriceRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  justify-content: flex-end;
  column-gap: ${spacing[1]};
`;

const getColor = ({ $isSpecial }: { $isSpecial: boolean }) => ($isSpecial ? colors.danger[5] : colors.primary[9]);

export const Price = styled.Text<{ $isSpecial: boolean }>`
  font-size: 16px;
  line-height: 24px;
  font-weight: bold;
  color: ${getColor};
`;

export const Unit = styled.Text<{ $isSpecial: boolean }>`
  font-size: 12px;
  line-height: 16px;
  color: ${getColor};
`;

/** Read out, it would sound like a price that holds. */
export const OriginalPrice = styled.Text.attrs({ 'aria-hidden': true })`
  font-size: 12px;
  line-height: 16px;
  text-decoration: line-through;
  color: ${colors.neutral[6]};
`;
