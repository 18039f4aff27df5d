/** Whether scroll views tell when a drag or its momentum ends. */
export const hasScrollEndEvents: boolean = true;

/** Where they don't, a scroll view that was quiet for this long has come to rest. */
export const SCROLL_REST_MS = 120;
