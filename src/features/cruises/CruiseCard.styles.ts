import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const DateText = styled.Text`
  margin-right: 4px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const MoreLink = styled(DateText).attrs({ role: 'link' })`
  color: ${colors.primary[5]};
`;

/** Keeps to the start of its row, and the price to the end. */
export const QuickViewPlace = styled.View`
  margin-right: auto;
`;
