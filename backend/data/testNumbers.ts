import type { Db } from '../db.ts';

/**
 * The app's buttons for developers name records that only the agency has. These samples answer to their numbers too, but
 * stand in each list once. The app has two orders' payment tokens and the coupon from
 * `config/development.json` (`TEST_…`), so a change here goes with one there.
 */
const SAMPLES: { [collection in keyof Db]?: Record<string, string> } = {
  stays: { 12: '1001', 30039: '1001' },
  rooms: { 44742: '12' },
  products: { 58447: '5001', 62980: '7001', 66632: '5002', 68983: '5021', 70154: '9001', 197277: '9103' },
  coupons: { 'orvane-hidden-test': 'SEA1000' },
  orders: {
    T201811130000: 'T00000002',
    T202411270055: 'T00000004',
    T202509240151: 'T00000017',
    T202603180688: 'T00000001',
  },
};

/** The button for the checkout names this room, but no plan. */
export const TEST_PLANS: Record<string, string> = { 44742: '121' };

export function answerToTestNumbers(db: Db): void {
  for (const [name, samples] of Object.entries(SAMPLES)) {
    const records = db[name as keyof Db] as Map<string, unknown>;
    const find = records.get.bind(records);
    records.get = (id) => find(id) ?? find(samples[id] ?? '');
  }
}
