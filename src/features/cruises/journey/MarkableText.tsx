import type { ComponentType, ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { colors } from '@/ui/tokens';
import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { MarkedBlock } from './MarkableText.styles';

type MarkableTextProps = {
  text?: string | null;
  /** Draws a text without marks. */
  TextComponent: ComponentType<{ children?: ReactNode }>;
  /** By tag, in place of the styles of marked texts. */
  tagsStyles?: Record<string, TextStyle>;
};

const description: TextStyle = { fontSize: 14, lineHeight: 20, color: colors.neutral[7] };

const TAGS: Record<string, TextStyle> = {
  body: description,
  p: description,
  mark: { ...description, backgroundColor: '#FEFF02', paddingHorizontal: 2 },
};

/** A text of the page file. Only one with marked passages is read as markup. */
export function MarkableText({ text, TextComponent, tagsStyles }: MarkableTextProps) {
  if (typeof text !== 'string' || !text.includes('<mark')) return <TextComponent>{text}</TextComponent>;
  return (
    <MarkedBlock>
      <HTMLRenderer source={{ html: text.replaceAll('\n', '<br/>') }} tagStyles={{ ...TAGS, ...tagsStyles }} />
    </MarkedBlock>
  );
}
