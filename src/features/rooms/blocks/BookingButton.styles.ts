/*
 * Styles the booking button in two looks, filled and outlined, which swap the same two colours
 * between background and text.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/**
 * Box and text must receive the same value, or the text could take the colour of its background.
 */
type Look = { $isFilled: boolean };

export const Box = styled.Pressable<Look>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  min-width: 96px;
  min-height: 40px;
  padding: ${spacing[2]} ${spacing[4]};
  border: 1px solid ${colors.primary[5]};
  border-radius: 4px;
  background-color: ${({ $isFilled }) => ($isFilled ? colors.primary[5] : colors.neutral[0])};
`;

export const ButtonText = styled.Text<Look>`
  flex-shrink: 1;
  font-size: 16px;
  line-height: 22px;
  font-weight: 500;
  text-align: center;
  color: ${({ $isFilled }) => ($isFilled ? colors.neutral[0] : colors.primary[5])};
`;
