import { useRef } from 'react';
import { AccessibilityInfo, type HostInstance, type ScrollViewInstance } from 'react-native';

import type { RegisterFieldRef } from './FormErrorContext';

/** Above the field there is room for its label. */
const SPACE_ABOVE_FIELD = 48;

/** The scrolling has ended by then. Android's screen reader goes to no field that is out of sight. */
const SCROLL_MS = 500;

type ScrollViewRef = { readonly current: ScrollViewInstance | null };

/**
 * Scrolls a form to its first field in error, and takes a screen reader there. `errors` is the outcome of a validation,
 * keyed by dotted paths or nested like the form's values; `fieldOrder` says which path counts as first, and may name a
 * whole list; without it the topmost does.
 */
export function useFormErrorScroll() {
  const views = useRef(new Map<string, HostInstance>());

  const registerFieldRef: RegisterFieldRef = (fieldName, view) => {
    views.current.set(fieldName, view);
  };

  function scrollToFirstError(
    errors: object,
    scrollViewRef: ScrollViewRef,
    { fieldOrder }: { fieldOrder: readonly string[] } = { fieldOrder: [] },
  ) {
    const scrollView = scrollViewRef.current;
    const content = scrollView?.getInnerViewRef();
    if (!scrollView || !content) return;

    const contentTop = content.getBoundingClientRect().top;
    const failed = [...views.current]
      .filter(([fieldName, view]) => view.isConnected && hasError(errors, fieldName))
      .map(([fieldName, view]) => ({ fieldName, view, y: view.getBoundingClientRect().top - contentTop }))
      .sort((a, b) => a.y - b.y);

    // Rows that the order doesn't name (a second guest, say) come after those it names, from top to bottom.
    const first =
      fieldOrder.flatMap((path) => failed.find(({ fieldName }) => `${fieldName}.`.startsWith(`${path}.`)) ?? [])[0] ??
      failed[0];
    if (!first) return;
    scrollView.scrollTo({ y: Math.max(0, first.y - SPACE_ABOVE_FIELD), animated: true });
    setTimeout(() => {
      // Browsers lack the function.
      if (first.view.isConnected) AccessibilityInfo.sendAccessibilityEvent?.(first.view, 'focus');
    }, SCROLL_MS);
  }

  return { registerFieldRef, scrollToFirstError };
}

function hasError(errors: object, fieldName: string): boolean {
  if (Object.hasOwn(errors, fieldName)) return Boolean(errors[fieldName as keyof typeof errors]);
  let branch: unknown = errors;
  for (const key of fieldName.split('.')) branch = (branch as Record<string, unknown> | undefined)?.[key];
  return Boolean(branch);
}
