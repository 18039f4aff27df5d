/*
 * Styles for a reminder: a bordered box in a row, with a column of text.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const ReminderBox = styled.View`
  flex-direction: row;
  margin-top: ${spacing[2]};
  padding: ${spacing[2]} ${spacing[3]};
  border: 1px solid rgba(255, 179, 0, 0.16);
  border-radius: 4px;
  background-color: ${colors.warning[0]};
`;

/**
 * Takes the width left by the icon, so long texts wrap inside the box.
 */
export const ReminderText = styled.View`
  flex: 1;
`;

export const ReminderTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

/**
 * Sets its own weight because text nested in a title would inherit the bolder one.
 */
export const ReminderDesc = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 400;
  color: ${colors.neutral[7]};
`;
