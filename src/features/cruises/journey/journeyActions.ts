import { openInAppBrowser } from '@/core/config';
import { ZuRivivere } from '@/core/tracking';
import { openUrl } from '@/data/links';
import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';

/** Reports what the guest presses. The events bear the page's key, so without its settings there are none. */
export function useJourneyReport() {
  const gaEventKey = useJourneyContext().promotion?.gaEventKey;
  return (action: string, group?: Record<string, unknown>) => reportJourneyPress(gaEventKey, action, group);
}

export function reportJourneyPress(gaEventKey: string | undefined, action: string, group?: Record<string, unknown>) {
  if (gaEventKey) ZuRivivere.logEvent(`Journey_${gaEventKey}_${action}`, group && { group });
}

/** Opens a card's link; the browser may still make something of one that is no address. */
export function openCardLink(link: string | undefined): void {
  if (link) openUrl(link).catch(() => openInAppBrowser(link));
}
