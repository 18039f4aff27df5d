import styled from 'styled-components/native';

import { isTablet } from '@/core/config';
import { spacing } from '@/ui/tokens';

export const STRIP_HEIGHT = isTablet ? 200 : 100;

export const Strip = styled.View`
  height: ${STRIP_HEIGHT}px;
  border-top-left-radius: 8px;
  border-top-right-radius: 8px;
  overflow: hidden;
`;

export const Tile = styled.Pressable`
  margin-right: 4px;
`;

export const Stub = styled.Image`
  width: ${STRIP_HEIGHT}px;
  height: ${STRIP_HEIGHT}px;
  margin-right: 2px;
`;

export const Count = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  padding: ${spacing[0.5]} ${spacing[2]};
  background-color: rgba(0, 0, 0, 0.56);
`;
