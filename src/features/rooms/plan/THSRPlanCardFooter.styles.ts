import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View<{ $isSelected: boolean }>`
  padding: ${spacing[3]};
  background-color: ${({ $isSelected }) => ($isSelected ? colors.primary[0] : colors.neutral[0])};
`;

export const BaseSection = styled.View`
  flex-direction: row;
  align-items: flex-start;
  justify-content: space-between;
`;

export const UnselectedSection = styled(BaseSection)`
  align-items: flex-end;
`;

export const BookingSection = styled(BaseSection)`
  align-items: flex-end;
  padding-top: ${spacing[3]};
`;

export const Divider = styled.View`
  height: 1px;
  margin-top: ${spacing[3]};
  background-color: ${colors.neutral[4]};
`;

export const PriceSide = styled.View`
  flex: 1;
  padding-right: 16px;
`;

export const Guests = styled.View`
  flex: 1;
  gap: ${spacing[2]};
  padding-right: ${spacing[4]};
`;

export const RoomTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const GuestCount = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
