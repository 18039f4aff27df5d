import { withMember } from '../withMember';

/** The agency's review form of an order, which knows the member by the token in its address. */
export const getReviewFormAddress = (reviewUrl: string | undefined, memberToken: string | null): string =>
  withMember(reviewUrl, memberToken) ?? '';
