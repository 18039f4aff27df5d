import styled from 'styled-components/native';

import { basicTextStyle, FlexColumn, FlexItem, FlexRow } from '@/features/pricing/blocks/amountRows.styles';
import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  background-color: ${colors.neutral[0]};
`;

export const ImageBackground = styled.View`
  height: 200px;
`;

export const ImageAlt = styled.Text`
  position: absolute;
  top: ${spacing[2]};
  right: ${spacing[2]};
  padding: ${spacing[0.5]} ${spacing[2]};
  border-radius: 4px;
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[0]};
  background-color: rgba(0, 0, 0, 0.56);
  overflow: hidden;
`;

export const ImageContentWrapper = styled.View`
  padding: ${spacing[4]};
`;

export const BnbTitle = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const RoomTitle = styled.Text`
  margin-top: ${spacing[1]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const PackageName = styled(RoomTitle)`
  color: ${colors.neutral[6]};
`;

export const ReservationBlock = styled.View`
  padding: 0 ${spacing[4]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const Row = FlexRow;
export const Column = FlexColumn;

export const Item = styled(FlexItem)`
  color: ${colors.neutral[6]};
`;

export const Value = styled.Text`
  ${basicTextStyle}
  margin-left: ${spacing[4]};
  color: ${colors.primary[8]};
`;

export const CheckOutColumn = styled(FlexColumn)`
  align-items: flex-end;
`;

/** A label in a column must not take the column's height. */
export const ColumnTitle = styled(Item)`
  flex: none;
`;

export const Day = styled.Text`
  margin-top: ${spacing[1]};
  font-size: 16px;
  font-weight: 700;
  line-height: 24px;
  color: ${colors.primary[5]};
`;

export const Time = styled(Day)`
  margin-top: 0;
  font-weight: 400;
`;

export const RatePlanWrapper = styled.View`
  gap: ${spacing[1]};
  padding: ${spacing[4]} 0;
`;

export const RatePlanName = styled.Text`
  ${basicTextStyle}
  color: ${colors.neutral[7]};
`;
