import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/** The second line of a card. */
export const SubTitle = styled.Text`
  margin-top: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
