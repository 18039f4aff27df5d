import { View } from 'react-native';
import Svg, { Circle, Text } from 'react-native-svg';

import { colors } from '@/ui/tokens';

type NumberLike = number | string;

export type CircularProgressProps = {
  size?: NumberLike;
  strokeWidth?: NumberLike;
  text?: string;
  /** From 0 to 1. */
  progress?: NumberLike;
  bgColor?: string;
  pgColor?: string;
  textSize?: NumberLike;
  textColor?: string;
};

/** A ring that fills clockwise from the top, around a text. */
export function CircularProgress({
  size = 68,
  strokeWidth = 4,
  text = '',
  progress = 0.5,
  bgColor = colors.neutral[3],
  pgColor = colors.primary[5],
  textSize = 24,
  textColor = colors.neutral[8],
}: CircularProgressProps) {
  const side = Number(size) || 68;
  const stroke = Number(strokeWidth) || 4;
  const fontSize = Number(textSize) || 24;
  const share = Number.isNaN(Number(progress)) ? 0.5 : Math.min(1, Math.max(0, Number(progress)));

  const middle = side / 2;
  const radius = (side - stroke) / 2;
  const circumference = 2 * Math.PI * radius;
  const ring = { cx: middle, cy: middle, r: radius, strokeWidth: stroke, fill: 'none' };
  return (
    // Phones don't read out what is drawn.
    <View accessible role="img" aria-label={text}>
      <Svg width={side} height={side}>
        <Circle {...ring} stroke={bgColor} />
        {/* At 0 the round end would still draw a dot. */}
        {share > 0 && (
          <Circle
            {...ring}
            stroke={pgColor}
            strokeLinecap="round"
            strokeDasharray={`${circumference} ${circumference}`}
            strokeDashoffset={circumference * (1 - share)}
            transform={`rotate(-90 ${middle} ${middle})`}
          />
        )}
        <Text
          x={middle}
          y={middle + fontSize / 2 - stroke}
          textAnchor="middle"
          // Phones take the first name, which is their own font; a browser knows only the second.
          fontFamily="System, sans-serif"
          fontWeight="700"
          fontSize={fontSize}
          fill={textColor}
        >
          {text}
        </Text>
      </Svg>
    </View>
  );
}
