import styled from 'styled-components/native';

import { ifIOS } from '@/core/config';
import { spacing } from '@/ui/tokens';

export const Float = styled.View`
  position: absolute;
  right: 8px;
  /* Clear of the map button. */
  bottom: ${ifIOS(96, 60)}px;
  left: 8px;
  z-index: 1;
`;

export const AnswersBox = styled.View`
  margin-top: ${spacing[4]};
  padding-left: ${spacing[7.5]};
`;
