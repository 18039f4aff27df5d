import type { ComponentProps } from 'react';

import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { markdownToHtml } from '@/ui/widgets/markdownToHtml';
import { LIST_STYLES, TABLE_STYLES, TEXT_STYLES } from './Markdown.styles';

type MarkdownProps = Omit<ComponentProps<typeof HTMLRenderer>, 'source'> & { source?: string };

/** A text of the page files. */
export function Markdown({ source, ...renderer }: MarkdownProps) {
  const html = markdownToHtml(source);
  const hasTable = html.includes('<table>');
  return (
    <HTMLRenderer
      source={{ html }}
      // Only texts with a table draw bullets and numbers: in the others the editors write their own.
      tagStyles={hasTable ? TEXT_STYLES : { ...TEXT_STYLES, marker: { display: 'none' } }}
      blockStyles={hasTable ? TABLE_STYLES : LIST_STYLES}
      {...renderer}
    />
  );
}
