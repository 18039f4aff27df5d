import { openUrl } from '@/data/links';
import { isSafeLink } from '@/ui/widgets/isSafeLink';

/** Opens a link that editors wrote. A broken one does nothing, and neither does one that would run as a script. */
export function openEditorLink(url: string | null | undefined, extraParams?: object): void {
  if (url && isSafeLink(url)) openUrl(url, false, true, extraParams).catch(() => undefined);
}
