import { dayIn, now } from '../clock.ts';
import type { Coupon, Db, Member, Order, Review, Voucher } from '../db.ts';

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
  VOUCHER_WRONG_ROOM: 505018,
  VOUCHER_WRONG_NIGHTS: 505019,
} as const;

/** What a coupon shall be taken off. */
export interface Purchase {
  /** A stay or a product. */
  item: { id: number; cityId?: number };
  payable: number;
  member: Member | undefined;
  /** For lodging vouchers, which are good for certain rooms and so many nights. */
  room?: { id: number; nights: number };
}

/** A lodging voucher with this code. */
export function findVoucher(db: Db, code: string): Voucher | undefined {
  return [...db.vouchers.values()].find((voucher) => voucher.code === code);
}

function judgeVoucher(db: Db, voucher: Voucher, { item, room }: Purchase): number {
  if (voucher.usedBy) return VERDICT.USED;
  if (dayIn('Asia/Taipei', now(db)) < voucher.startDate) return VERDICT.TOO_SOON;
  if (item.id !== voucher.stayId || !room || !voucher.roomIds.includes(room.id)) return VERDICT.VOUCHER_WRONG_ROOM;
  return room.nights === voucher.nights ? VERDICT.ACCEPTED : VERDICT.VOUCHER_WRONG_NIGHTS;
}

export function judgeCoupon(db: Db, code: string, purchase: Purchase): number {
  const { item, payable, member } = purchase;
  const coupon = db.coupons.get(code);
  const voucher = findVoucher(db, code);
  if (voucher) return judgeVoucher(db, voucher, purchase);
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
export function runningOwnCoupon(db: Db, item: { ownCoupon?: string | undefined }): Coupon | undefined {
  const coupon = item.ownCoupon ? db.coupons.get(item.ownCoupon) : undefined;
  return coupon && coupon.startDate <= now(db) && now(db) < coupon.expireDate ? coupon : undefined;
}

/** An order uses its coupon or voucher up; an order that comes to nothing gives it back. */
export function takeCoupon(db: Db, { id, memberId, bill }: Order): void {
  const code = bill.coupon?.code ?? '';
  const voucher = findVoucher(db, code);
  if (voucher) voucher.usedBy = id;
  db.coupons.get(code)?.usedBy.push({ memberId, orderId: id });
}

export function giveCouponBack(db: Db, { id, bill }: Order): void {
  const code = bill.coupon?.code ?? '';
  const coupon = db.coupons.get(code);
  const voucher = findVoucher(db, code);
  if (voucher?.usedBy === id) delete voucher.usedBy;
  if (coupon) coupon.usedBy = coupon.usedBy.filter(({ orderId }) => orderId !== id);
}

/** A review that was checked earns its writer a coupon, once. */
export function thankForReview(db: Db, review: Review): void {
  const order = db.orders.get(review.orderId ?? '');
  const id = `REVIEW-${review.id}`;
  if (!order || db.coupons.has(id)) return;
  db.coupons.set(id, {
    id,
    promotionType: 4,
    type: 1,
    cost: 50,
    rate: 0,
    ownerId: order.memberId,
    quota: 1,
    perMember: 1,
    startDate: now(db),
    expireDate: now(db) + 90 * 86_400_000,
    usedBy: [],
  });
}
