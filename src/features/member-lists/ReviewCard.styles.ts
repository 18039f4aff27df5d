/*
 * Lays out the review card: Card is the rounded frame, a photo lies directly in it, and Body pads
 * the text and button below. The padding belongs to Body, not Card, so that the photo can reach
 * the frame's edges. SmallText is also used outside the card, by the reviewed rows.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

/**
 * overflow: hidden cuts the photo to the 4px corners; without it the square picture would cover
 * them.
 */
export const Card = styled.View`
  margin-top: 8px;
  border: 0.5px solid ${colors.neutral[4]};
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
  overflow: hidden;
`;

export const Body = styled.View`
  padding: 12px 16px 16px;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

/**
 * React Native views do not shrink by default, so flex-shrink lets the city give way when it and
 * the order number do not fit in one Row.
 */
export const CityWrap = styled.View`
  flex-direction: row;
  align-items: center;
  flex-shrink: 1;
`;

export const SmallText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const Name = styled.Text`
  margin: 4px 0;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Days = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const ButtonPlace = styled.View`
  margin-top: 16px;
`;

export const Note = styled.Text`
  margin-top: 8px;
  font-size: 12px;
  line-height: 16px;
  text-align: center;
  color: ${colors.success[5]};
`;
