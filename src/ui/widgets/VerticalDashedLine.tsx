import type { StyleProp, ViewStyle } from 'react-native';

import { colors } from '@/ui/tokens';
import { Column, Dash } from './VerticalDashedLine.styles';

type VerticalDashedLineProps = {
  height?: number;
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  dashColor?: string;
  style?: StyleProp<ViewStyle>;
};

export function VerticalDashedLine({
  height = 400,
  dashGap = 2,
  dashLength = 2,
  dashThickness = 1,
  dashColor = colors.neutral[4],
  style,
}: VerticalDashedLineProps) {
  const count = Math.max(0, Math.ceil(height / (dashLength + dashGap)));
  return (
    <Column style={[{ height: Math.max(0, height), gap: dashGap }, style]}>
      {Array.from({ length: count }, (_, index) => (
        <Dash key={index} style={{ width: dashThickness, height: dashLength, backgroundColor: dashColor }} />
      ))}
    </Column>
  );
}
