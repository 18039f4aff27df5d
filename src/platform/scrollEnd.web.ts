/**
 * Makes callers judge the end of a scroll by 120 ms of quiet.
 */
export const hasScrollEndEvents: typeof import('./scrollEnd').hasScrollEndEvents = false;

export const SCROLL_REST_MS: typeof import('./scrollEnd').SCROLL_REST_MS = 120;
