// The browser's scroll view puts a sticky header into a box of its own and ignores the header's place in it.
export const stickBelow: typeof import('./stickBelow').stickBelow = (header, pageHeaderHeight) => {
  const box = (header as unknown as HTMLElement | null)?.parentElement;
  if (box && getComputedStyle(box).position === 'sticky') box.style.top = `${pageHeaderHeight}px`;
};
