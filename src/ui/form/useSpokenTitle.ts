import { useId } from 'react';

/**
 * Ties a text box to the title and the error that are drawn beside it. Screen readers differ in what they read of it: an
 * iPhone's the label and the hint, a browser's the views that the box is labelled by. Android's reads the first of these
 * and the hint; the label it leaves out wherever there is a text or a placeholder.
 */
export function useSpokenTitle(title?: string, error?: string | false) {
  const titleId = useId();
  const errorId = `${titleId}-error`;
  return {
    titleId,
    errorId,
    spoken: {
      'aria-label': title || undefined,
      accessibilityLabelledBy: title ? [titleId, errorId] : undefined,
      accessibilityHint: error || undefined,
    },
  };
}
