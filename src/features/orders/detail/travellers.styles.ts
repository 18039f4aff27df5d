import styled from 'styled-components/native';

import { basicTextStyle } from '@/features/pricing/blocks/amountRows.styles';
import { ConsumerInfoRowWrapper } from '@/features/travellers/blocks/ConsumerInfoRow.styles';
import { colors, spacing } from '@/ui/tokens';

// What is known of the travellers on an order.

export const Wrapper = styled.View``;

export const TitleContainer = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: flex-start;
  justify-content: space-between;
  gap: ${spacing[2]};
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const SubTitle = styled.Text`
  ${basicTextStyle}
  margin-top: ${spacing[4]};
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const StyledText = styled.Text`
  ${basicTextStyle}
  margin-top: ${spacing[1]};
  color: ${colors.neutral[7]};
`;

export const Divider = styled.View`
  height: 1px;
  margin-top: ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;

export const Uncompleted = styled.Text<{ $isFirst?: boolean }>`
  ${basicTextStyle}
  margin-top: ${({ $isFirst }) => ($isFirst ? 0 : spacing[2])};
  color: ${colors.neutral[5]};
`;

export const ButtonWrapper = styled.View`
  margin-top: ${spacing[4]};
`;

export const FinishedWrapper = styled.View`
  margin-top: ${spacing[2]};
`;

export const MessageWrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const MessageText = styled.Text<{ $isWarning?: boolean }>`
  ${basicTextStyle}
  color: ${({ $isWarning }) => ($isWarning ? colors.warning[5] : colors.success[5])};
`;

export const CsText = styled.Text`
  ${basicTextStyle}
  color: ${colors.neutral[7]};
`;

export const FlatLink = styled.Text.attrs({ role: 'link', suppressHighlighting: true })`
  text-decoration: underline;
  text-decoration-color: ${colors.primary[5]};
  color: ${colors.primary[5]};
`;

export const PersonRows = styled(ConsumerInfoRowWrapper)`
  margin-top: ${spacing[2]};
`;
