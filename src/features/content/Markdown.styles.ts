/*
 * Holds the styles that Markdown hands to the HTML renderer, keyed by tag: text styles for every
 * text, and block styles for either lists or tables.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import { colors } from '@/ui/tokens';

const body: TextStyle = { fontSize: 14, lineHeight: 20, color: colors.neutral[7] };
/**
 * Copies body and then darkens it, so cells follow changes of body's size.
 */
const cell: TextStyle = { ...body, color: colors.neutral[8] };

export const TEXT_STYLES: Record<string, TextStyle> = {
  body,
  p: body,
  ul: body,
  ol: body,
  strong: { fontWeight: '500', color: colors.neutral[8] },
  a: { textDecorationLine: 'underline', color: colors.primary[5] },
  th: { ...cell, fontWeight: '700' },
  td: cell,
};

export const LIST_STYLES: Record<string, ViewStyle> = { li: { flex: 1 } };

const cellBox: ViewStyle = { flex: 1, padding: 12, borderWidth: 1, borderColor: colors.neutral[3] };

/**
 * Clipping lets the table's rounded corners cut the square corners of its cells.
 */
export const TABLE_STYLES: Record<string, ViewStyle> = {
  table: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.neutral[4],
    borderRadius: 8,
    backgroundColor: colors.neutral[0],
  },
  th: { ...cellBox, backgroundColor: colors.primary[0] },
  td: cellBox,
};
