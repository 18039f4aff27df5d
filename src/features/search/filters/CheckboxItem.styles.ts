/*
 * Lays out one checkbox row: the texts take the width that is left and push the tick box to the
 * far edge.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/**
 * TouchableHighlight takes a single child, so whatever a row shows goes inside Content. Full
 * opacity keeps it from fading while pressed.
 */
export const Row = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: '#DCF1FA' })``;

export const Content = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[3]} ${spacing[4]};
`;

export const Texts = styled.View`
  flex: 1;
  margin-right: ${spacing[4]};
`;

export const LabelRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Label = styled.Text`
  margin-right: ${spacing[1]};
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const SubLabel = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;
