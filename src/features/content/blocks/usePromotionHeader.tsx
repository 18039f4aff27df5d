import { useEffect, useEffectEvent } from 'react';

import { useScreen, useSetHeader } from '@/navigation';
import { share } from '@/platform/share';
import { Header } from '@/ui/widgets/Header';
import { ShareButton, ShareIcon } from './usePromotionHeader.styles';

/** Gives a promotion page a header with its own title and a way to share it. */
export function usePromotionHeader(title: string | undefined, getShareLink: () => string): void {
  const screen = useScreen();
  const setHeader = useSetHeader();
  const sharePage = useEffectEvent(() => {
    share({ message: [title, 'Orvane'].filter(Boolean).join(' - '), url: getShareLink() });
  });
  const replaceHeader = useEffectEvent(() => {
    setHeader(() => (
      <Header
        title={title}
        onLeftButtonPressed={screen.close}
        rightButton={
          <ShareButton testID="promotion-share-btn" role="button" onPress={() => sharePage()}>
            <ShareIcon />
          </ShareButton>
        }
      />
    ));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the header is drawn from the title.
  useEffect(() => replaceHeader(), [title]);
}
