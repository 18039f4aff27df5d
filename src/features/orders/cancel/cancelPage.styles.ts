import styled from 'styled-components/native';

import { Row } from '@/features/pricing/blocks/orderSection.styles';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { colors, spacing } from '@/ui/tokens';
import type { RefundType } from './refundTerms';

export const Page = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Scroller = styled(FormScrollView).attrs({ showsVerticalScrollIndicator: false })`
  flex: 1;
`;

export const Section = styled.View`
  background-color: ${colors.neutral[0]};
`;

/** The text part of a section, down to its lower edge. */
export const SectionText = styled.View`
  padding: ${spacing[4]};
`;

export const Paragraph = styled.View`
  margin-top: ${spacing[4]};
`;

export const Gap = styled.View`
  height: ${spacing[2]};
`;

const HIGHLIGHTS: Record<RefundType, string> = {
  FULL_REFUND: colors.success[5],
  PARTIAL_REFUND: colors.warning[5],
  NO_REFUND: colors.danger[5],
};

export const RefundPolicyText = styled.Text<{ $refundType: RefundType }>`
  color: ${({ $refundType }) => HIGHLIGHTS[$refundType]};
`;

export const AmountRow = styled(Row).attrs({ $isFirst: true })`
  align-items: center;
  padding: ${spacing[4]};
`;

export const AmountDivider = styled.View`
  height: 1px;
  margin: 0 ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;

const amountText = `
  font-size: 14px;
  line-height: 20px;
`;

export const AmountLabel = styled.Text`
  ${amountText}
  flex: 1;
  color: ${colors.neutral[6]};
`;

export const Amount = styled.Text`
  ${amountText}
  color: ${colors.neutral[8]};
`;

export const TotalRow = styled(AmountRow)<{ $isOwed: boolean }>`
  background-color: ${({ $isOwed }) => ($isOwed ? colors.danger[0] : colors.success[0])};
`;

export const TotalLabel = styled.Text`
  ${amountText}
  flex: 1;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Total = styled.Text`
  font-size: 20px;
  font-weight: 700;
  line-height: 28px;
  color: ${colors.neutral[8]};
`;

export const ReasonError = styled.View`
  margin: -${spacing[2]} ${spacing[4]} 0;
`;

export const ReasonField = styled.View`
  padding: 0 ${spacing[4]} ${spacing[4]} ${spacing[12]};
`;

export const Field = styled.View`
  padding: 0 ${spacing[4]} ${spacing[4]};
`;

export const TickError = styled.View`
  margin: -${spacing[2]} ${spacing[4]} ${spacing[4]} ${spacing[11]};
`;

export const Buttons = styled.View`
  gap: ${spacing[2]};
  padding: ${spacing[4]};
`;
