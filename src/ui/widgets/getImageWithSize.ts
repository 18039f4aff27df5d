export const IMAGE_SIZE = { SM: 'sm', MD: 'md', LG: 'lg', OG: 'og' } as const;

export type ImageSize = (typeof IMAGE_SIZE)[keyof typeof IMAGE_SIZE];

/** Width and height as the image host reads them. */
export const IMAGE_SIZE_MAP: Record<ImageSize, string> = {
  sm: '112xauto',
  md: '370xauto',
  lg: '750xauto',
  og: 'autoxauto',
};

/** Server pictures come as templates that wait for a size. */
export function getImageWithSize(url: unknown = '', size: ImageSize = IMAGE_SIZE.OG): string {
  return typeof url === 'string' ? url.replace('{size}', IMAGE_SIZE_MAP[size]) : '';
}
