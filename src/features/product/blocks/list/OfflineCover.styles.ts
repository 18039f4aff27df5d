import styled from 'styled-components/native';

import { Wrapper } from './Wrapper';

export const Cover = styled(Wrapper)`
  position: absolute;
  inset: 0;
`;
