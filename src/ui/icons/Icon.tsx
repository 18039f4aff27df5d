import { type StyleProp, Text, type TextStyle } from 'react-native';

import { colors } from '@/ui/tokens';
import { glyphMaps } from './glyphMaps.generated';

type IconSet = { fontFamily: string; glyphs: Record<string, number> };

const line: IconSet = { fontFamily: 'OvWebIconsLine', glyphs: glyphMaps.line };

const ICON_SETS = new Map<string, IconSet>([
  ['line', line],
  ['solid', { fontFamily: 'OvWebIconsSolid', glyphs: glyphMaps.solid }],
  ['facility', { fontFamily: 'OvIconsFacility', glyphs: glyphMaps.facility }],
]);

export type IconProps = {
  /** "line", "solid" or "facility"; anything else means "line". */
  type?: string;
  /** Some names come from the server, so any text may stand here. */
  name?: string;
  /** Drawn when the font lacks `name`. */
  fallbackIcon?: string;
  color?: string;
  size?: number;
  /** Space to the right of the glyph. */
  gapWidth?: number;
  /** Taken for callers that pass it; only `type` chooses a font. */
  solid?: boolean;
  style?: StyleProp<TextStyle>;
};

export function Icon({
  type = 'line',
  name = '',
  fallbackIcon = '',
  color = colors.neutral[0],
  size = 14,
  gapWidth = 4,
  style,
}: IconProps) {
  const { fontFamily, glyphs } = ICON_SETS.get(type) ?? line;
  const glyph = [name, fallbackIcon].find((candidate) => Object.hasOwn(glyphs, candidate));
  if (glyph === undefined) return null;

  return (
    <Text
      allowFontScaling={false}
      aria-hidden
      selectable={false}
      style={[{ fontSize: size, color, marginRight: gapWidth }, style, { fontFamily, fontWeight: 'normal' }]}
    >
      {String.fromCodePoint(glyphs[glyph]!)}
    </Text>
  );
}
