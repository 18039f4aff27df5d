import styled from 'styled-components/native';

import { isIOS } from '@/core/config';

export const Container = styled.View`
  align-items: center;
  justify-content: flex-start;
  padding: ${isIOS ? '8px' : '0px'};
`;

export const Strip = styled.View`
  align-items: center;
  align-self: stretch;
`;
