/*
 * Draws the rating prompt as a card in the middle of a dark, pressable backdrop that fills the
 * screen.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Backdrop = styled.Pressable`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: rgba(0, 0, 0, 0.8);
`;

/**
 * Takes the full width up to 320px. The padding counts within that width, so 288px are left for
 * the content.
 */
export const Card = styled.View`
  align-items: center;
  width: 100%;
  max-width: 320px;
  padding: 16px;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const Picture = styled.Image`
  width: 200px;
  height: 200px;
`;

export const Title = styled.Text`
  margin-top: 16px;
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  text-align: center;
  color: ${colors.neutral[8]};
`;

export const Description = styled.Text`
  margin-top: 8px;
  font-size: 16px;
  line-height: 24px;
  text-align: center;
  color: ${colors.neutral[7]};
`;

/**
 * As wide as the content of a full card (320 less twice 16). On a narrower screen max-width takes
 * over: a card of 300 leaves 268 for the buttons.
 */
export const ButtonPlace = styled.View`
  width: 288px;
  max-width: 100%;
  margin-top: 16px;
`;
