import { renderHook } from '@testing-library/react-native';

import type { CheckRouteParams } from '../blocks/checkRouteParams';
import { useOwnCoupon } from './useOwnCoupon';

const criteria = { checkinDate: '2031-03-04', checkoutDate: '2031-03-05', adult: 2, child: [] };
const params: CheckRouteParams = { bnbId: 1016, roomId: 1161, ratePlanId: 1, roomCount: 1, criteria };

const open = async (code: string, memberId: number | undefined, order: CheckRouteParams) =>
  (await renderHook(() => useOwnCoupon({ ovCoupon: { code } }, memberId, order))).result;

test.each([
  ['the same order', 'OWN500', undefined, params, undefined],
  ['another coupon', 'WELCOME300', undefined, params, 'WELCOME300'],
  ['a member', 'OWN500', 1, params, 'OWN500'],
  ['more nights', 'OWN500', undefined, { ...params, criteria: { ...criteria, checkoutDate: '2031-03-07' } }, 'OWN500'],
  ['more tickets', 'OWN500', undefined, { ...params, ticketCount: [{ id: 3, count: 4 }] }, 'OWN500'],
  ['dearer trains', 'OWN500', undefined, { ...params, thsrInfo: { itinerary: {}, token: '', price: 9000 } }, 'OWN500'],
])('after a refusal %s begins with the coupon that it may have', async (_, code, memberId, order, expected) => {
  const refused = await open('OWN500', undefined, params);
  refused.current.rememberRefusal();
  const next = await open(code, memberId, order);
  expect(next.current.ownCoupon?.code).toBe(expected);
});
