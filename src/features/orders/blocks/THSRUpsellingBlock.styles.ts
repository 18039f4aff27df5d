import styled, { css } from 'styled-components/native';

import { UpsellingInfo, UpsellingLinkWrapper } from '@/features/pricing/blocks/upselling.styles';
import { colors, spacing } from '@/ui/tokens';

export const Block = styled.View`
  background-color: ${colors.neutral[0]};
`;

export const HeadRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${spacing[2]};
  padding: ${spacing[4]};
`;

export const BlockDivider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[2]};
`;

export const PropertyRow = styled(UpsellingLinkWrapper)`
  gap: ${spacing[2]};
  padding: ${spacing[4]};
`;

export const From = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

const bodyText = css`
  font-size: 14px;
  line-height: 20px;
`;

export const PropertyName = styled.Text`
  ${bodyText}
  color: ${colors.neutral[7]};
`;

export const Info = styled(UpsellingInfo)`
  padding: ${spacing[4]};
  color: ${colors.neutral[7]};
`;

export const Counts = styled.View`
  padding: 0 ${spacing[4]};
`;

export const CountRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${spacing[4]};
  padding: ${spacing[4]} 0;
`;

export const CountDivider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const CountLabel = styled.Text`
  ${bodyText}
  flex-shrink: 1;
  color: ${colors.neutral[6]};
`;

export const CountValue = styled.Text`
  ${bodyText}
  color: ${colors.neutral[9]};
`;

export const HintText = styled.Text`
  text-align: justify;
  color: ${colors.neutral[7]};
`;
