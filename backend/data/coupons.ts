import { addDays, dayIn } from '../clock.ts';
import type { Coupon, Voucher } from '../db.ts';

const DAY_MS = 86_400_000;

type Sketch = Pick<Coupon, 'id'> & Partial<Coupon>;

export function createCoupons(now: number): Coupon[] {
  const sketches: Sketch[] = [
    { id: 'WELCOME300', cost: 300 },
    { id: 'RATE10', type: 2, rate: 10, maxDiscount: 500 },
    { id: 'FREE', cost: 1_000_000 },
    { id: 'LESS10', cost: 5690 },
    { id: 'QUOTA0', cost: 100, quota: 0 },
    { id: 'FIRSTONLY', cost: 200, firstOnly: true },
    { id: 'OLD', cost: 100, startDate: now - 60 * DAY_MS, expireDate: now - DAY_MS },
    { id: 'SOON', cost: 100, startDate: now + 30 * DAY_MS, expireDate: now + 60 * DAY_MS },
    { id: 'BOSQUE', cost: 400, ownerId: 2 },
    {
      id: 'OWN500',
      cost: 500,
      promotionType: 5,
      stayIds: [1016],
      expireDate: now + DAY_MS,
    },
    { id: 'SEA1000', cost: 1000, promotionType: 5, stayIds: [9103] },
    { id: 'MEI-NEW', cost: 100, promotionType: 2, ownerId: 1 },
    {
      id: 'MEI-REVIEW-1',
      cost: 50,
      promotionType: 4,
      ownerId: 1,
      expireDate: now + 20 * DAY_MS,
    },
    {
      id: 'MEI-REVIEW-2',
      cost: 50,
      promotionType: 4,
      ownerId: 1,
      expireDate: now + 80 * DAY_MS,
    },
    { id: 'MEI-OSAKA', cost: 300, promotionType: 4, ownerId: 1, cityIds: [25] },
  ];
  return sketches.map((sketch) => ({
    promotionType: 11,
    type: 1,
    cost: 0,
    rate: 0,
    quota: 100_000,
    perMember: 1000,
    startDate: now - 30 * DAY_MS,
    expireDate: now + 90 * DAY_MS,
    usedBy: [],
    ...sketch,
  }));
}

export function createVouchers(now: number): Voucher[] {
  return [
    {
      id: '77',
      stayId: 1001,
      roomIds: [12],
      startDate: addDays(dayIn('Asia/Taipei', now), -30),
      nights: 1,
      exchangeTerms: '適用雙人房一晚，結帳時請輸入優惠碼 LV77。',
      code: 'LV77',
    },
  ];
}
