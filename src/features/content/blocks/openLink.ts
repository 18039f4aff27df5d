import { openUrl } from '@/data/links';

/** Opens what an editor has linked: a page of the app, or else one outside. A text that is no address opens nothing. */
export function openLink(link: string | undefined): void {
  openUrl(link, false, true).catch(() => undefined);
}
