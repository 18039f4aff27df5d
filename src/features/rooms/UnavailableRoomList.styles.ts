/*
 * Styles the message shown in place of rooms: a full-width picture strip above a padded column
 * with a prompt.
 */
import { Image } from 'expo-image';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const PictureStrip = styled.View`
  align-items: center;
  width: 100%;
  background-color: ${colors.neutral[3]};
`;

/**
 * The height is fixed, so the strip keeps its size whatever the picture's proportions.
 */
export const Picture = styled(Image)`
  width: 100%;
  height: 160px;
`;

export const Content = styled.View`
  gap: ${spacing[4]};
  padding: ${spacing[4]};
`;

export const Prompt = styled.Text`
  font-size: 16px;
  line-height: 24px;
  text-align: center;
  color: ${colors.neutral[7]};
`;
