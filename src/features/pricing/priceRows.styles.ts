import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { basicTextStyle, FlexColumn, FlexItem, FlexRow } from './blocks/amountRows.styles';

export { Container, Header, Title } from './blocks/section.styles';

// The lines of a price, from which every breakdown of one is made.

const getBackground = ({ $isHighlight }: { $isHighlight?: boolean }) =>
  $isHighlight ? colors.primary[0] : colors.neutral[0];

export const Content = styled.View<{ $isHighlight?: boolean }>`
  background-color: ${getBackground};
`;

export const Block = styled.View<{ $isHighlight?: boolean }>`
  padding: 0 ${spacing[4]};
  background-color: ${getBackground};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const Row = FlexRow;

export const RoomRow = styled(FlexRow)`
  padding: 0;
`;

export const AddingPeopleRow = styled(FlexRow)`
  padding: ${spacing[1]} 0 0;
`;

export const Column = FlexColumn;

export const RoomColumn = styled.View`
  padding: ${spacing[4]} 0;
`;

export const Spacing = styled.View`
  height: 16px;
`;

export const Item = styled(FlexItem)`
  color: ${colors.neutral[7]};
`;

/** Stands above its lines, not beside an amount. */
export const GroupTitle = styled(Item)`
  flex: none;
`;

export const Value = styled.Text`
  ${basicTextStyle}
  margin-left: ${spacing[4]};
  color: ${colors.primary[8]};
`;

export const DiscountItem = styled(Item)<{ $paddingRight?: number }>`
  padding-right: ${({ $paddingRight = 0 }) => $paddingRight}px;
  color: ${colors.success[5]};
`;

export const DiscountValue = styled(Value)`
  color: ${colors.success[5]};
`;

export const TotalPrice = styled.Text`
  font-size: 20px;
  font-weight: 700;
  line-height: 24px;
  color: ${colors.primary[8]};
`;

export const TotalPriceWrapper = styled.View`
  flex-shrink: 1;
  align-items: flex-end;
  margin-left: ${spacing[4]};
`;

export const TaxWrapper = styled.View`
  margin-top: ${spacing[1]};
`;

export const NoticeItem = styled(FlexItem)`
  color: ${colors.neutral[6]};
`;
