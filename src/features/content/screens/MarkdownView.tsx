import { ScrollView } from 'react-native';

import { isIOS } from '@/core/config';
import { openUrl } from '@/data/links';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { colors } from '@/ui/tokens';
import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { markdownToHtml } from '@/ui/widgets/markdownToHtml';
import { BLOCK_STYLES, TEXT_STYLES } from './MarkdownView.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MarkdownModalSheet: { title?: string; content?: string };
    Markdown: { title?: string; content?: string };
  }
}

const padding = { paddingTop: 8, paddingHorizontal: 16, paddingBottom: isIOS && deviceInfo.hasNotch ? 34 : 0 };

/** The terms of a promotion or campaign, as its editors wrote them. */
export function MarkdownView() {
  const { content } = useRouteParams(ROUTE_NAME_MAP.MARKDOWN_MODAL_SHEET);
  return (
    <ScrollView
      testID="markdown-sheet"
      style={{ flex: 1, backgroundColor: colors.neutral[0] }}
      contentContainerStyle={padding}
    >
      <HTMLRenderer
        source={{ html: markdownToHtml(content) }}
        tagStyles={TEXT_STYLES}
        blockStyles={BLOCK_STYLES}
        onLinkPress={(url) => openUrl(url, false, true).catch(() => undefined)}
      />
    </ScrollView>
  );
}
