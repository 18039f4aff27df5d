/*
 * Holds the layout and text styles for the dates, rooms, guests and plan of a reservation. Colours
 * and gaps come from the shared tokens, so a change of token reaches all of them.
 */
import styled from 'styled-components/native';

import { basicTextStyle } from '@/features/pricing/blocks/amountRows.styles';
import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Columns = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
  padding: ${spacing[4]};
`;

/**
 * Takes an equal share of the row; CheckOutColumn builds on it and differs only in aligning to the
 * right edge.
 */
export const CheckInColumn = styled.View`
  flex: 1;
`;

export const CheckOutColumn = styled(CheckInColumn)`
  align-items: flex-end;
`;

/**
 * Has no flex, so it stays as wide as its content, which sits at the bottom between the two date
 * columns.
 */
export const MiddleColumn = styled.View`
  align-items: center;
  justify-content: flex-end;
`;

export const Year = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.primary[8]};
`;

export const DateText = styled.Text`
  font-size: 20px;
  font-weight: 700;
  line-height: 28px;
  color: ${colors.primary[8]};
`;

export const Time = styled.Text`
  ${basicTextStyle}
  color: ${colors.neutral[7]};
`;

export const LongArrowRightIcon = styled(Icon).attrs({
  name: 'long-arrow-right',
  size: 20,
  gapWidth: 0,
  color: colors.neutral[6],
})``;

export const Line = styled.View`
  height: 1px;
  margin: 0 ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;

export const LinkRow = styled.Pressable.attrs({ role: 'button' })`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${spacing[4]};
`;

export const RoomRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${spacing[4]};
`;

/**
 * Grows into the width that its siblings in a row leave free.
 */
export const RoomLines = styled.View`
  flex: 1;
  gap: ${spacing[1]};
`;

/**
 * A plain style object rather than a component, to be passed as a style.
 */
export const roomPicture = { width: 56, height: 56, borderRadius: 4 } as const;

export const GuestLine = styled.Text`
  ${basicTextStyle}
  padding: ${spacing[2]} 0;
  color: ${colors.neutral[7]};
`;

export const GuestDivider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

/**
 * Unlike LinkRow it has padding only at the top and sets no button role, so a user of it has to
 * add a role where one is needed.
 */
export const PlanRow = styled.Pressable`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding-top: ${spacing[4]};
`;
