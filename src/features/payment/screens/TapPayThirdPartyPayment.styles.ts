/*
 * Styles a full-height page and an error panel with its text.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Page = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

/**
 * Pinned to all four edges with an opaque background, it hides the page beneath without unmounting
 * it.
 */
export const ErrorPanel = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  align-items: center;
  justify-content: center;
  background-color: ${colors.neutral[0]};
`;

export const ErrorText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;
