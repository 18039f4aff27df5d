/*
 * Styles the badge as a dark, slightly see-through box with room for an icon before the name.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Box = styled.View`
  flex-direction: row;
  align-items: center;
  padding: 4px;
  border-radius: 4px;
  background-color: rgba(0, 0, 0, 0.8);
`;

/**
 * The right margin keeps the icon off the name.
 */
export const ChoiceIcon = styled.Image`
  width: 16px;
  height: 16px;
  margin-right: 4px;
`;

export const Name = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[0]};
`;
