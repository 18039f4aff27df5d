import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/** Begins level with the option's title. */
export const MessageWrapper = styled.View`
  flex-direction: row;
  padding: 0 ${spacing[4]} ${spacing[2]} ${spacing[12]};
`;

export const Message = styled.Text`
  flex: 1;
  font-size: 12px;
  line-height: 16px;
  color: ${colors.warning[5]};
`;
