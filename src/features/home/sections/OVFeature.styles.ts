/*
 * Styles a column of rows, each with an icon beside a title and a description.
 */
import { Image } from 'expo-image';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  gap: ${spacing[4]};
  padding: ${spacing[6]} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Row = styled.View`
  flex-direction: row;
  gap: ${spacing[4]};
`;

export const FeatureIcon = styled(Image)`
  width: 40px;
  height: 40px;
`;

/**
 * Takes the width that the icon leaves, so long texts wrap inside the row and do not run past its
 * edge.
 */
export const Texts = styled.View`
  flex: 1;
`;

export const Title = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 300;
  color: ${colors.neutral[7]};
`;
