import { dayIn } from '../clock.ts';
import type { CalendarDay, Package, PaidItem, Product } from '../db.ts';
import { sameEverywhere } from '../locales.ts';
import { createActivities } from './activities.ts';
import { createCruises } from './cruises.ts';
import { EVERY_DAY, EXTRA, type PackageSketch, photo } from './productSketch.ts';
import { POLICY } from './stays.ts';
import { createTours } from './tours.ts';

/** What every buyer agrees to. */
export const CONTRACT =
  '<h3>國內外旅遊服務契約</h3><p>本契約自付款完成時生效，由旅客與承辦業者共同遵守。</p>' +
  '<ol><li>旅客應於集合時間前抵達，逾時視同放棄。</li><li>業者因不可抗力取消時，應全額退還已付費用。</li>' +
  '<li>旅客取消時，依各方案所示之退費標準辦理。</li></ol>';

/** Activities, group tours and cruises, and what of them can be booked. They are sold in Chinese only. */
export function createProducts(now: number): { products: Product[]; packages: Package[]; calendar: CalendarDay[] } {
  const today = dayIn('Asia/Taipei', now);
  const sketches = [...createActivities(today), ...createTours(today), ...createCruises(today)];
  return {
    products: sketches.map(({ packages, soldOut: _, ...product }) => ({
      ...product,
      packageIds: packages.map(({ id }) => id),
    })),
    packages: sketches.flatMap(({ id: productId, packages }) => packages.map((sketch) => fillIn(productId, sketch))),
    calendar: sketches.flatMap(({ soldOut = [] }) =>
      soldOut.map(([unit, day]) => ({ id: `${unit}/${day}`, units: 0 })),
    ),
  };
}

function fillIn(productId: number, sketch: PackageSketch): Package {
  return {
    productId,
    people: 1,
    price: 0,
    extra: { maxCount: 0, bands: [] },
    discount: 0,
    memberRate: 0,
    units: 20,
    departures: { weekdays: EVERY_DAY, daysAhead: 180 },
    refundPolicyId: POLICY.STEPS,
    advanceDays: 1,
    paidItemIds: [],
    ...sketch,
  };
}

export function createProductExtras(): PaidItem[] {
  const item = (id: number, name: string, description: string, images: string[] = []): PaidItem => ({
    id,
    names: sameEverywhere(name),
    descriptionList: { description },
    images,
  });
  return [
    item(EXTRA.GEAR, '裝備租借', '登山杖、頭燈與雨衣各一份，出發當天於集合地點領取。', [
      photo('gear', 1, 'wide'),
      photo('gear', 2, 'wide'),
    ]),
    item(EXTRA.LUNCH, '在地餐點', '採用當季食材，可於備註欄告知素食需求。', [photo('food', 'lunch', 'wide')]),
    item(EXTRA.INSURANCE, '旅遊平安險', '保額新台幣 200 萬元，含醫療險 20 萬元。'),
    item(EXTRA.TRANSFER, '車站接送', ''),
  ];
}
