import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

type SeparatorProps = {
  /** One to four lengths, as in a style. */
  margin?: string;
  /** Above and below, whatever `margin` says. */
  marginVertical?: string;
};

export const Separator = styled.View<SeparatorProps>`
  height: 1px;
  margin: ${({ margin = `${spacing[6]} ${spacing[4]}` }) => margin};
  ${({ marginVertical }) => marginVertical && `margin-top: ${marginVertical}; margin-bottom: ${marginVertical};`}
  background-color: ${colors.neutral[3]};
`;
