/*
 * Shows the reviews of a stay or product, split into the house's own and those that carry a
 * `site`. One sorted list of verified reviews feeds both halves, the overall rating and the
 * highlighted review. Both halves are cut by the same offset and limit, so a page holds up to that
 * many of each.
 */
import type { Locale } from '../basics.ts';
import { dayIn } from '../clock.ts';
import { countryName } from '../data/countries.ts';
import type { Aspect, Db, Review } from '../db.ts';
import { notFound, type Routes, readNumber, withReply } from '../http.ts';

/**
 * Which kinds of review there are, for a single review as well as for a whole property.
 */
const OWN_ONLY = 1;
const PARTNERS_ONLY = 2;
const BOTH = 3;

const slashes = (ms: number) => dayIn('Asia/Taipei', ms).replaceAll('-', '/');

export function reviewRecord(review: Review, locale: Locale) {
  // The original text is in the review's language and the translation in the reader's. The host's
  // answer is looked up by the review's language as well.
  const { hostResponse } = review;
  return withReply(review, {
    id: review.id,
    rating: review.rating,
    content: review.texts[review.language],
    translatedContent: review.texts[locale],
    isTranslated: review.language !== locale,
    publishedDate: slashes(review.at),
    user: {
      name: review.guest.name,
      avatar: '',
      locationName: countryName(review.guest.from, locale),
      isAnonymous: review.guest.isAnonymous ?? false,
      isDeletedMember: review.guest.isDeletedMember ?? false,
    },
    hostResponse: hostResponse && {
      publishedDate: slashes(hostResponse.at),
      content: hostResponse.texts[review.language],
      translatedContent: hostResponse.texts[locale],
    },
    tags: review.tags,
    ...(review.title && { title: review.title[locale] }),
    ...(review.site && { reviewCM: review.site }),
    reviewStatus: review.site ? PARTNERS_ONLY : OWN_ONLY,
    isVerified: review.isVerified,
  });
}

/**
 * Rounds to two decimals, so 5, 4 and 4 give 4.33. An empty list gives 0 instead of NaN.
 */
function average(values: number[]): number {
  return values.length
    ? Math.round((values.reduce((total, value) => total + value, 0) / values.length) * 100) / 100
    : 0;
}

function rate(reviews: Review[]) {
  // A review that does not rate an aspect counts there with its overall rating.
  const aspect = (name: Aspect) => average(reviews.map(({ aspects, rating }) => aspects?.[name] ?? rating));
  return {
    overall: average(reviews.map(({ rating }) => rating)),
    accuracy: aspect('accuracy'),
    service: aspect('service'),
    cleanliness: aspect('cleanliness'),
    location: aspect('location'),
    value: aspect('value'),
  };
}

function reviewsOf(db: Db, stayId: number): Review[] {
  // Newest first, with the lower id first among equals so that pages do not shift between
  // requests.
  return [...db.reviews.values()]
    .filter((review) => review.stayId === stayId && review.isVerified)
    .sort((a, b) => b.at - a.at || a.id - b.id);
}

export const reviewRoutes: Routes = {
  'GET /web-api/v1/bnbs/:id/reviews': ({ db, params, query, locale }) => {
    // Stays are looked up before products, and the reviews are then matched by the id of whichever
    // is found.
    const { id } = db.stays.get(params.id) ?? db.products.get(params.id) ?? notFound('CP04001');
    const all = reviewsOf(db, id);
    const own = all.filter(({ site }) => !site);
    const partners = all.filter(({ site }) => site);
    const offset = readNumber(query.offset, 0);
    const page = (reviews: Review[]) =>
      reviews.slice(offset, offset + readNumber(query.limit, 10)).map((review) => reviewRecord(review, locale));
    // The best rating wins, then the newest, then the lowest id. The copy keeps `all` in its order
    // by date.
    const best = [...all].sort((a, b) => b.rating - a.rating || b.at - a.at || a.id - b.id)[0];
    return {
      rating: average(all.map(({ rating }) => rating)),
      rate: rate(own),
      numberOfReviews: own.length,
      reviews: page(own),
      highlightReview: best ? reviewRecord(best, locale) : null,
      reviewStatus: partners.length === 0 ? OWN_ONLY : own.length === 0 ? PARTNERS_ONLY : BOTH,
      numberOfPartnerReviews: partners.length,
      partnerRate: rate(partners),
      partnerReviews: page(partners),
      reviewCMs: [...new Set(partners.map(({ site }) => site))],
    };
  },

  'POST /web-api/v1/member/report': () => undefined,
};
