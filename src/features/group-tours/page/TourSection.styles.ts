import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const TitleWrapper = styled.View`
  align-items: flex-start;
  gap: ${spacing[1]};
  margin-bottom: ${spacing[4]};
`;

/** The button's text begins where the title does. */
export const ExplanationPlace = styled.View`
  flex-direction: row;
  margin-left: -20px;
`;

export const Title = styled.Text`
  font-size: 24px;
  line-height: 32px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const YearPickerWrapper = styled.View`
  width: 100px;
  margin-bottom: ${spacing[3]};
`;
