import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Block = styled.View`
  width: 100%;
  margin-bottom: 8px;
  background-color: ${colors.neutral[0]};
`;

export const LastBlock = styled(Block)`
  margin-bottom: 40px;
`;

/** Lies over the end of the page. */
export const BottomBar = styled.View`
  z-index: 1;
`;
