/*
 * Styles for the price side of a departure row: right-aligned sections for the tags, the
 * struck-through price, the final price and the button.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/**
 * Lets this column give way in a narrow row, since React Native views do not shrink by default.
 */
export const TourPriceWrapper = styled.View`
  flex-shrink: 1;
  align-items: flex-end;
  gap: ${spacing[2]};
`;

export const PriceSection = styled.View`
  align-items: flex-end;
`;

export const DiscountSection = styled.View`
  align-items: flex-end;
  gap: ${spacing[1]};
`;

export const TagsWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[1]};
`;

/**
 * The hidden overflow is needed on iOS, where the background of a Text otherwise ignores the
 * rounded corners.
 */
export const DiscountTag = styled.Text`
  padding: ${spacing[0.5]} ${spacing[1.5]};
  border-radius: 4px;
  overflow: hidden;
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[0]};
  background-color: ${colors.danger[5]};
`;

export const PriceBefore = styled.Text`
  font-size: 12px;
  line-height: 16px;
  text-decoration-line: line-through;
  color: ${colors.neutral[6]};
`;

export const FinalPrice = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

/**
 * Nested inside FinalPrice, so the weight is set here to undo the inherited 700.
 */
export const PricePerson = styled.Text`
  font-size: 12px;
  line-height: 16px;
  font-weight: 400;
`;

export const ViewButton = styled.View`
  align-items: flex-end;
`;
