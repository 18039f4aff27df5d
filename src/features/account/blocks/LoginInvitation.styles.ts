/*
 * Styles a centred column of picture, text and button.
 */
import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const ContentWrapper = styled.View`
  flex: 1;
  align-items: center;
  padding: ${spacing[16]} ${spacing[8]} 0;
`;

export const Picture = styled.Image``;

export const Announcement = styled.Text`
  margin-top: ${spacing[6]};
  font-size: 16px;
  font-weight: 400;
  text-align: center;
`;

/**
 * The wrapper centres its children at their own width; the minimum of 100% stretches the button
 * across the column.
 */
export const LoginButton = styled.View`
  min-width: 100%;
  margin-top: ${spacing[4]};
`;
