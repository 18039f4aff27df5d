/*
 * Styles a centred column of picture, title, subtitle and buttons, for pages that have nothing
 * else to show.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  align-items: center;
  margin-top: 32px;
`;

export const Picture = styled.Image`
  width: 200px;
  height: 200px;
`;

/**
 * The shorthand gives 24px above, 16px below and nothing at the sides.
 */
export const Title = styled.Text`
  margin: 24px 0 16px;
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  text-align: center;
  color: ${colors.neutral[8]};
`;

export const Subtitle = styled.Text`
  margin: 0 32px;
  font-size: 16px;
  line-height: 24px;
  text-align: center;
  color: ${colors.neutral[7]};
`;

/**
 * `ActionButton` passes a darker background through `style` while pressed, which overrides this
 * one.
 */
export const Button = styled.Pressable`
  margin-top: 24px;
  padding: 8px 20px;
  border-radius: 4px;
  background-color: ${colors.primary[5]};
`;

export const ButtonText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;
