import type { ReactNode } from 'react';

import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { markdownToHtml } from '@/ui/widgets/markdownToHtml';
import {
  ContentBlock,
  Divider,
  MainTitle,
  MarkdownBlock,
  Page,
  Paragraph,
  TEXT_STYLES,
  Title,
  Wrapper,
} from './TextSection.styles';

/** The frame of a legal page. */
export function TextSection({ testID, children }: { testID?: string; children: ReactNode }) {
  return (
    <Page testID={testID} contentInsetAdjustmentBehavior="automatic">
      <Wrapper>{children}</Wrapper>
    </Page>
  );
}

/** One of its texts. Links open outside the app: a telephone link starts a call. */
function Markdown({ children }: { children: string }) {
  return (
    <MarkdownBlock>
      <HTMLRenderer
        source={{ html: markdownToHtml(children) }}
        tagStyles={TEXT_STYLES}
        blockStyles={{ li: { flex: 1 } }}
      />
    </MarkdownBlock>
  );
}

TextSection.Markdown = Markdown;
TextSection.Title = Title;
TextSection.MainTitle = MainTitle;
TextSection.Paragraph = Paragraph;
TextSection.ContentBlock = ContentBlock;
TextSection.Divider = Divider;
