import type { TextStyle, ViewStyle } from 'react-native';

import { colors } from '@/ui/tokens';

const body: TextStyle = { fontSize: 14, lineHeight: 20, color: colors.neutral[7] };
const heading: TextStyle = { fontSize: 16, lineHeight: 24, fontWeight: 'bold' };

export const TEXT_STYLES: Record<string, TextStyle> = {
  body,
  p: body,
  ul: body,
  ol: body,
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
  h5: heading,
  a: { color: colors.primary[5], textDecorationLine: 'underline' },
};

const spaced: ViewStyle = { marginVertical: 16 };

export const BLOCK_STYLES: Record<string, ViewStyle> = {
  p: { marginVertical: 10 },
  ul: spaced,
  ol: spaced,
  pre: spaced,
  hr: { ...spaced, height: 1, backgroundColor: colors.neutral[3] },
};
