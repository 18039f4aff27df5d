/** A member's own stays: with a review, and waiting for one. */
export const REVIEW_TYPES = { REVIEWED: 'reviewed', UNREVIEWED: 'unreviewed' } as const;

/** Who wrote a stay's reviews: our guests, those of partner sites, or both. */
export const REVIEW_STATUS = { OV_ONLY: 1, PARTNER_ONLY: 2, BOTH: 3 } as const;

/** The partner sites whose reviews the server passes on. */
export const REVIEW_CM = { EXPEDIA: 'Expedia', HOTELS: 'Hotels.com' } as const;

const LOGOS = new Map<string | undefined, number>([
  [REVIEW_CM.EXPEDIA, require('../../../assets/images/review-expedia.png')],
  [REVIEW_CM.HOTELS, require('../../../assets/images/review-hotels.png')],
]);

/** The logo of a partner site; other names have none. */
export const displayReviewCM = (source?: string) => LOGOS.get(source);
