import type { BnbComments } from '@/data/http';

/** All pages of a stay's reviews as one record: every page's reviews, with the last page's scores and counts. */
export function mergeBnbComments(pages: readonly BnbComments[]): BnbComments {
  return {
    ...Object.assign({ rating: 0, numberOfReviews: 0 }, ...pages),
    reviews: pages.flatMap(({ reviews }) => reviews),
    partnerReviews: pages.flatMap(({ partnerReviews }) => partnerReviews ?? []),
  };
}
