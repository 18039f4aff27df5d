/**
 * The input element selects its whole content itself, so the text is not needed.
 */
export const selectText: typeof import('./selectText').selectText = (box) =>
  (box as unknown as HTMLInputElement).select();
