import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

type Colored = { $color?: string };

export const Wrap = styled.View`
  padding: ${spacing[2]} 0;
`;

/** Each covers the seam to the one above, so that the bars are one line. */
export const Node = styled.View`
  flex-direction: row;
  margin-top: -1px;
`;

export const LineWrapper = styled.View`
  width: 30px;
`;

export const VerticalLine = styled.View<Colored & { $isFirst: boolean }>`
  flex: 1;
  width: 4px;
  margin-left: 7px;
  border-top-left-radius: ${({ $isFirst }) => ($isFirst ? 4 : 0)}px;
  border-top-right-radius: ${({ $isFirst }) => ($isFirst ? 4 : 0)}px;
  background-color: ${({ $color = colors.neutral[7] }) => $color};
`;

export const Indicator = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Dot = styled.View<Colored>`
  width: 17px;
  height: 17px;
  border: 3px solid ${({ $color = colors.neutral[7] }) => $color};
  border-radius: 9px;
  background-color: ${colors.neutral[0]};
`;

export const Line = styled.View<Colored>`
  width: 8px;
  height: 1px;
  background-color: ${({ $color = colors.neutral[7] }) => $color};
`;

export const Info = styled.View`
  flex: 1;
  padding-top: ${spacing[6]};
`;

export const StyledText = styled.Text<Colored & { $isBold?: boolean }>`
  font-size: 14px;
  font-weight: ${({ $isBold }) => ($isBold ? 500 : 400)};
  line-height: 20px;
  color: ${({ $color = colors.neutral[7] }) => $color};
`;
