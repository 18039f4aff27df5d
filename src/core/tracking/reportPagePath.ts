import { segmentation } from '@/platform/segmentation';

/** By then the navigation has reported the page by its name, which the path replaces. */
const DELAY_MS = 300;

/** Tells the segmentation service which page the guest has opened, also when it is closed again by then. */
export function reportPagePath(path: string): void {
  setTimeout(() => segmentation.setCurrentPage(path), DELAY_MS);
}
