import Svg, { Line } from 'react-native-svg';

import { colors } from '@/ui/tokens';

type HorizontalDashedLineProps = {
  height?: number;
  /** All there is, unless given. */
  dashLength?: number | string;
  dashColor?: string;
};

export function HorizontalDashedLine({
  height = 1,
  dashLength = '100%',
  dashColor = colors.primary[4],
}: HorizontalDashedLineProps) {
  return (
    <Svg width={dashLength} height={height}>
      {/* Phones keep the length that "100%" had at first, also when the row grows. */}
      <Line x1="0" y1="0" x2={2000} y2="0" stroke={dashColor} strokeWidth={2} strokeDasharray="4, 2" />
    </Svg>
  );
}
