import { now } from '../clock.ts';
import type { Coupon, Db, Member, Stay } from '../db.ts';

export const VERDICT = {
  ACCEPTED: 0,
  UNKNOWN: 504001,
  ANOTHER_MEMBERS: 504002,
  USED: 504003,
  EXPIRED: 505003,
  WRONG_CITY: 505005,
  QUOTA_GONE: 505007,
  USED_UP_BY_MEMBER: 505008,
  BELOW_MINIMUM: 505009,
  WRONG_STAY: 505010,
  FIRST_BOOKING_ONLY: 505011,
  TOO_SOON: 505020,
} as const;

/** What a coupon shall be taken off. */
export interface Purchase {
  /** A stay or a product. */
  item: { id: number; cityId?: number };
  payable: number;
  member: Member | undefined;
}

export function judgeCoupon(db: Db, code: string, { item, payable, member }: Purchase): number {
  const coupon = db.coupons.get(code);
  if (!coupon) return VERDICT.UNKNOWN;
  const usesByMember = coupon.usedBy.filter((use) => use.memberId === member?.id).length;

  if (coupon.ownerId !== undefined && coupon.ownerId !== member?.id) return VERDICT.ANOTHER_MEMBERS;
  if (coupon.ownerId !== undefined && coupon.usedBy.length > 0) return VERDICT.USED;
  if (now(db) < coupon.startDate) return VERDICT.TOO_SOON;
  if (now(db) >= coupon.expireDate) return VERDICT.EXPIRED;
  if (coupon.usedBy.length >= coupon.quota) return VERDICT.QUOTA_GONE;
  if (usesByMember >= coupon.perMember) return VERDICT.USED_UP_BY_MEMBER;
  if (coupon.firstOnly && member && hasBooked(db, member)) return VERDICT.FIRST_BOOKING_ONLY;
  if (payable < (coupon.minAmount ?? 0)) return VERDICT.BELOW_MINIMUM;
  if (coupon.cityIds && !coupon.cityIds.includes(item.cityId ?? 0)) return VERDICT.WRONG_CITY;
  if (coupon.stayIds && !coupon.stayIds.includes(item.id)) return VERDICT.WRONG_STAY;
  return VERDICT.ACCEPTED;
}

function hasBooked(db: Db, member: Member): boolean {
  return [...db.orders.values()].some(
    (order) => order.memberId === member.id && order.status !== 'incomplete' && order.status !== 'canceled',
  );
}

export function couponValue(coupon: Coupon, payable: number): number {
  const value = coupon.type === 1 ? coupon.cost : Math.round((payable * coupon.rate) / 100);
  return Math.min(value, coupon.maxDiscount ?? Infinity, payable);
}

/** The coupon that a stay or product gives to everybody, while it runs. */
export function runningOwnCoupon(db: Db, item: Pick<Stay, 'ownCoupon'>): Coupon | undefined {
  const coupon = item.ownCoupon ? db.coupons.get(item.ownCoupon) : undefined;
  return coupon && coupon.startDate <= now(db) && now(db) < coupon.expireDate ? coupon : undefined;
}
