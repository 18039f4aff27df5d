/** The agency's review form of an order, which knows the member by the token in its address. */
export const getReviewFormAddress = (reviewUrl: string, memberToken: string | null) =>
  `${reviewUrl}&memberToken=${memberToken ?? ''}&app=true`;
