import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';
import { Wrapper } from '../blocks/Wrapper';

export const Screen = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Cover = styled(Wrapper)`
  position: absolute;
  inset: 0;
`;
