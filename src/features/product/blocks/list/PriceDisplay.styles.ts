import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

type Special = { $isSpecial: boolean };

const priceColor = ({ $isSpecial }: Special) => ($isSpecial ? colors.danger[5] : colors.primary[9]);

export const PriceContainer = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: flex-end;
`;

export const PriceBlock = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Price = styled.Text<Special>`
  margin-right: ${spacing[1]};
  font-size: 16px;
  line-height: 24px;
  font-weight: bold;
  color: ${priceColor};
`;

export const Unit = styled.Text<Special>`
  font-size: 12px;
  line-height: 16px;
  color: ${priceColor};
`;

/** Read out, it would sound like a price that holds. */
export const OriginalPrice = styled.Text.attrs({ 'aria-hidden': true })`
  margin-left: ${spacing[1]};
  font-size: 12px;
  line-height: 16px;
  text-decoration: line-through;
  color: ${colors.neutral[7]};
`;
