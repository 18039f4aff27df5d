import styled from 'styled-components/native';

import { isAndroid } from '@/core/config';
import { colors, spacing } from '@/ui/tokens';

export const Bar = styled.View`
  border-top-width: ${isAndroid ? 1 : 0}px;
  border-top-color: #eee;
  background-color: ${colors.neutral[0]};
  shadow-color: rgba(0, 0, 0, 0.25);
  shadow-offset: 0 -4px;
  shadow-radius: 4px;
  shadow-opacity: 1;
  elevation: 3;
`;

export const ButtonWrap = styled.View`
  align-self: flex-end;
  margin: ${spacing[4]};
`;
