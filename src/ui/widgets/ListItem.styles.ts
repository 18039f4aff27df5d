/*
 * Lays out a menu row: an icon, one or two lines of text, and a trailing mark.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Row = styled.Pressable`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[4]};
`;

/**
 * The automatic right margin takes up the free width and so pushes what follows to the far edge.
 */
export const Texts = styled.View`
  flex-shrink: 1;
  justify-content: center;
  min-height: 40px;
  margin-right: auto;
  padding-right: ${spacing[4]};
`;

export const Label = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const SubLabel = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
