import { useState } from 'react';

import type { CheckRouteParams } from '../blocks/checkRouteParams';
import type { CheckProduct } from './checkRecords';

let lastRefusal = '';

const remember = (attempt: string) => {
  lastRefusal = attempt;
};

/**
 * The product's own coupon, with which a checkout begins. The server may refuse it to this order or this guest, while the
 * page goes on naming it: the same order, booked again, begins without.
 */
export function useOwnCoupon({ ovCoupon }: CheckProduct, memberId: number | undefined, params: CheckRouteParams) {
  const { bnbId, roomId, ratePlanId, roomCount, combinationOptionId, singleCount, ticketCount, thsrInfo } = params;
  const { checkinDate, checkoutDate, adult, child } = params.criteria;
  const wish = [bnbId, roomId, ratePlanId, roomCount, checkinDate, checkoutDate, adult, child];
  const parts = [combinationOptionId, singleCount, ticketCount, thsrInfo?.price];
  const attempt = JSON.stringify([ovCoupon?.code, memberId, wish, parts]);
  // As it was when the checkout opened: what is refused in it stays until the guest goes back.
  const [refusal] = useState(lastRefusal);

  return { ownCoupon: attempt === refusal ? undefined : ovCoupon, rememberRefusal: () => remember(attempt) };
}
