/*
 * Styles the legal pages: a scrolling grey page, white blocks of text on it, and tag styles for
 * texts rendered from Markdown.
 */
import type { TextStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Page = styled.ScrollView`
  flex: 1;
  background-color: #f3f3f3;
`;

/**
 * Pads for the safe area except at the top. It repeats the page's grey, so both read as one
 * surface; change the two colours together.
 */
export const Wrapper = styled(SafeAreaView).attrs({ edges: ['bottom', 'left', 'right'] })`
  flex: 1;
  background-color: #f3f3f3;
`;

export const MainTitle = styled.Text`
  padding: ${spacing[4]};
  font-size: 20px;
  line-height: 28px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const ContentBlock = styled.View`
  margin-bottom: 40px;
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Paragraph = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Divider = styled.View`
  height: 1px;
  margin: ${spacing[4]} 0;
  background-color: ${colors.neutral[3]};
`;

export const MarkdownBlock = styled.View`
  margin-top: ${spacing[4]};
`;

/**
 * Shared by the plain and list tags below, and equal to Paragraph in size and colour.
 */
const body: TextStyle = { fontSize: 14, lineHeight: 20, color: colors.neutral[7] };

/**
 * The fixed marker width lets the texts of a list start at the same place after a bullet or a
 * number.
 */
export const TEXT_STYLES: Record<string, TextStyle> = {
  body,
  p: body,
  ul: body,
  ol: body,
  marker: { width: 20, textAlign: 'center' },
  a: { fontWeight: '500', textDecorationLine: 'underline', color: colors.primary[5] },
};
