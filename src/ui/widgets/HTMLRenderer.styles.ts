import type { TextStyle, ViewStyle } from 'react-native';

import { colors, spacing } from '@/ui/tokens';

const toNumber = (length: string) => Number.parseInt(length, 10);

export const BODY_TEXT: TextStyle = { color: colors.neutral[7], fontSize: 16, lineHeight: 24 };

const heading = (fontSize: number, lineHeight: number): TextStyle => ({
  color: colors.neutral[8],
  fontWeight: '700',
  fontSize,
  lineHeight,
});

export const TEXT_STYLES: Record<string, TextStyle> = {
  h1: heading(28, 36),
  h2: heading(24, 32),
  h3: heading(20, 28),
  h4: heading(16, 24),
  h5: heading(14, 20),
  h6: heading(12, 16),
  p: BODY_TEXT,
  ul: BODY_TEXT,
  ol: BODY_TEXT,
  a: { textDecorationLine: 'underline', fontWeight: '500', color: colors.primary[4] },
  strong: { fontWeight: '500' },
  mark: { ...BODY_TEXT, backgroundColor: '#FEFF02', paddingHorizontal: 2 },
  b: { fontWeight: 'bold' },
  th: { fontWeight: 'bold' },
  em: { fontStyle: 'italic' },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  small: { fontSize: 14, lineHeight: 20 },
};

/** The bullet or number stands in the list's own indent. */
export const LIST_INDENTS: Record<string, number> = { ul: toNumber(spacing[3]), ol: toNumber(spacing[4]) };

export const BLOCK_STYLES: Record<string, ViewStyle> = {
  li: { flex: 1, paddingLeft: toNumber(spacing[1]) },
  tr: { flexDirection: 'row' },
  td: { flex: 1, padding: 4 },
  th: { flex: 1, padding: 4 },
  blockquote: { marginHorizontal: 16 },
  hr: { marginVertical: 8, borderBottomWidth: 1, borderBottomColor: colors.neutral[3] },
};
