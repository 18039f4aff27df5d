import { CDN_URL } from '@/core/config';
import { IMAGE_SIZE_MAP } from '@/ui/widgets/getImageWithSize';

const STAY_PICTURES = `${CDN_URL}/bnb/`;

/** Editors copy the address of a stay's picture in whatever size they saw it; a card needs the medium one. */
export function getImageSize(address: string | null | undefined): string {
  const [before, ...rest] = (address ?? '').split(STAY_PICTURES);
  if (rest.length === 0) return before!;
  const picture = rest.join(STAY_PICTURES).replace(/^([^/]+)\/[^/]+\/(?=[^/])/, `$1/${IMAGE_SIZE_MAP.md}/`);
  return before + STAY_PICTURES + picture;
}
