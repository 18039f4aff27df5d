import styled from 'styled-components/native';

import { COUPON_STATUS } from '@/data/rules/coupons';
import { colors, spacing } from '@/ui/tokens';

const GREEN = colors.success[5];
const PALE_GREEN = 'rgba(4, 173, 0, 0.48)';

export type TicketLook = { background: string; border: string; plainBorder: string; title: string; mark: string };

const LOOKS: Record<string, TicketLook> = {
  [COUPON_STATUS.NORMAL]: {
    background: colors.neutral[0],
    border: PALE_GREEN,
    plainBorder: PALE_GREEN,
    title: GREEN,
    mark: PALE_GREEN,
  },
  [COUPON_STATUS.IS_SELECTED]: {
    background: colors.success[0],
    border: GREEN,
    plainBorder: PALE_GREEN,
    title: GREEN,
    mark: PALE_GREEN,
  },
  [COUPON_STATUS.IS_DISABLED]: {
    background: colors.neutral[2],
    border: colors.neutral[4],
    plainBorder: colors.neutral[3],
    title: colors.neutral[6],
    mark: colors.neutral[4],
  },
};

const UNKNOWN: TicketLook = {
  background: colors.neutral[0],
  border: 'transparent',
  plainBorder: 'transparent',
  title: GREEN,
  mark: PALE_GREEN,
};

export const getTicketLook = (displayStatus: string): TicketLook => LOOKS[displayStatus] ?? UNKNOWN;

export const Card = styled.Pressable<{ $look: TicketLook; $isListed: boolean }>`
  margin-bottom: ${({ $isListed }) => spacing[$isListed ? 2 : 4]};
  border: 1px solid ${({ $look, $isListed }) => ($isListed ? $look.border : $look.plainBorder)};
  border-radius: 8px;
  background-color: ${({ $look }) => $look.background};
`;

export const Content = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: ${spacing[4]};
`;

/** Reaches over the card's full height, past its inner space. */
export const Divider = styled.View<{ $look: TicketLook }>`
  align-self: stretch;
  width: 0.5px;
  margin: -${spacing[4]} ${spacing[4]} -${spacing[4]} ${spacing[2.5]};
  background-color: ${({ $look }) => $look.mark};
`;

export const Texts = styled.View`
  flex: 1;
`;

export const Title = styled.Text<{ $look: TicketLook }>`
  font-size: 14px;
  line-height: 20px;
  color: ${({ $look }) => $look.title};
`;

export const SubTitle = styled.Text`
  margin-top: ${spacing[2]};
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const ErrorBox = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[1]};
  border-radius: 4px;
  background-color: ${colors.neutral[3]};
`;

export const ErrorText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const LabelColumn = styled.View`
  align-items: center;
  gap: ${spacing[1]};
  margin-left: ${spacing[4]};
`;

export const Label = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${GREEN};
`;
