/*
 * Lays out the video screen: a filled backdrop that centres its content vertically, with the close
 * button placed over it.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  align-items: flex-start;
  justify-content: center;
  background-color: ${colors.neutral[9]};
`;

export const CloseButton = styled.Pressable`
  position: absolute;
  left: 0;
  padding: 15px;
`;
