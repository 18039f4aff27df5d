/** How a member logs in, as the member record tells it. */
export const LOGIN_TYPES = { OV: 'orvane', FACEBOOK: 'fb', APPLE: 'apple' } as const;

export const STATUS = { INIT: 'init', IS_VERIFIED: 'verified', IS_DELETED: 'deleted' } as const;

export type Status = (typeof STATUS)[keyof typeof STATUS];
