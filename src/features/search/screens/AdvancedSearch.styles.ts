import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/** The margins and half a thumb: the slider is as long as the sheet is wide, less 56. */
export const Section = styled.View`
  padding: ${spacing[4]} 28px;
`;

export const HotFilters = styled.View`
  padding: ${spacing[1]} ${spacing[3]};
`;

export const SectionTitle = styled.Text`
  margin-bottom: ${spacing[3]};
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const PriceLabels = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

export const PriceLabel = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
