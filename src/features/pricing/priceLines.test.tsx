/*
 * Renders the price components with small made-up orders and compares the texts they draw, in
 * order, with literal lines. The fixtures at the top are shared: `readTexts` flattens whatever is
 * on the screen, and `show` renders a breakdown over a default order and reads it. Because charged
 * amounts are ten times the shown ones, an amount taken from the wrong field changes the expected
 * text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { OvLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import type { AmountTriple } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { ActivityExtraPeople } from './ActivityExtraPeople';
import type { PricedAmount } from './blocks/amountParts';
import { MemberOrderPriceBreakdown, type PricedOrder } from './blocks/MemberOrderPriceBreakdown';
import { PriceBreakdown, type PriceBreakdownProps } from './blocks/PriceBreakdown';
import { ExtraPeople } from './ExtraPeople';
import { PackagePrice } from './PackagePrice';

// Stands in for the navigation module while the components load; its route map is empty, so a
// route name read from it is undefined.
jest.mock('@/navigation', () => ({ navigate: jest.fn(), ROUTE_NAME_MAP: {} }));

// The expected lines are English, so the locale is set before a test renders.
beforeEach(() => OvLocale.init({ locale: 'en-us' }));

/** Amounts in the guest's currency; the charged ones are ten times as much, so that a wrong one shows. */
const triple = (show: number): AmountTriple => ({ price: show * 10, payment: show * 10, show });

/**
 * Goes depth first through `children` alone, so texts come in drawing order and props such as test
 * ids stay out. When nothing is rendered the tree is null and the list is empty.
 */
const readTexts = () => {
  const texts: string[] = [];
  const walk = (node: unknown): void => {
    if (typeof node === 'string') texts.push(node);
    else if (Array.isArray(node)) node.forEach(walk);
    else if (node && typeof node === 'object') walk((node as { children?: unknown }).children);
  };
  walk(screen.toJSON());
  // Drops texts that start at or above U+E000, where Unicode's private use area begins. An empty
  // text has no first code point, so the comparison is false and it is dropped too.
  return texts.filter((text) => text.codePointAt(0)! < 0xe000);
};

const currency = { price: 'TWD', payment: 'TWD', show: 'USD', supportedPayments: ['TWD', 'USD'] };
const order = { nights: 3, room: { groupType: 2 } };
/**
 * The second room has no extra people and must bring no heading or lines. The children stand
 * youngest first, so the order that a component gives them shows in the result.
 */
const staffing = [
  {
    seq: 0,
    count: 3,
    adult: { count: 2 },
    child: [
      { age: 4, count: 1 },
      { age: 10, count: 1 },
    ],
  },
  { seq: 1, count: 0, adult: { count: 0 }, child: [] },
];
/**
 * Child prices are keyed by "age" and the number, which must match the ages in `staffing`.
 */
const extraPeople = {
  count: 4,
  staffing,
  unit: triple(500),
  childUnit: { age4: triple(100), age10: triple(300) },
};

/**
 * The overrides replace whole top-level entries, without a deep merge: a case that sets `ratePlan`
 * must repeat its id, name and total.
 */
async function show(amount: Partial<PricedAmount>, props: Partial<PriceBreakdownProps> = {}) {
  const record: PricedAmount = {
    exchange: { currency },
    ratePlan: { id: 1, name: 'Plan', totalWithoutDiscount: triple(90) },
    final: { payment: 900, show: 90 },
    ...amount,
  };
  await render(<PriceBreakdown amount={record} order={order} {...props} />);
  return readTexts();
}

/**
 * Leaves out the star and the closing note about currencies, so that the whole list can be
 * compared exactly.
 */
const hidden = { hideCurrencyDesc: true };
/**
 * The lines before and after those of a case: the plan in the guest's currency, the payment in the
 * charged one.
 */
const start = ['Price details', 'Plan price', 'USD 90.00'];
const end = ['Payment amount', 'TWD 900'];

// The third entry holds just the lines between `start` and `end`. A coupon of zero keeps its name
// but has no amount. With the voucher, 90 less 50 leaves 40, which appears as the surcharge. Of
// the two events, the one of type 2 must leave no line, so its 1.00 is missing from the list.
test.each<[string, Partial<PricedAmount>, string[]]>([
  ['no extras', { coupon: [], memberPriceDiscount: [], events: [] }, []],
  ['a coupon named by its campaign', { coupon: { displayText: 'Spring', show: 0, payment: 0 } }, ['Spring']],
  ['a coupon', { coupon: { show: 5, payment: 50 } }, ['Coupon', '- USD 5.00']],
  [
    'a lodging voucher on a holiday',
    { coupon: { show: 50, payment: 500, isLodgingVoucher: true }, final: { payment: 900, show: 40 } },
    ['Lodging voucher', '- USD 50.00', 'Holiday surcharge', 'USD 40.00'],
  ],
  [
    'fees and discounts in their order',
    {
      cleaningFee: { total: triple(8) },
      discount: { type: 5, rebate: triple(7) },
      ratePlan: {
        id: 1,
        name: 'Plan',
        totalWithoutDiscount: triple(90),
        discount: { sumRatePlanDiscount: triple(6) },
      },
      events: [
        { type: 2, totalEventDiscount: triple(1) },
        { type: 4, totalEventDiscount: triple(4) },
      ],
      memberPriceDiscount: { rebate: triple(3) },
    },
    [
      'Cleaning fee',
      'USD 8.00',
      'Long-stay discount',
      '- USD 7.00',
      'Plan discount',
      '- USD 6.00',
      'Travel subsidy',
      '- USD 4.00',
      'Member discount',
      '- USD 3.00',
    ],
  ],
  ['a discount of an unknown kind', { discount: { type: 4, rebate: triple(7) } }, ['', '- USD 7.00']],
])('the price lines of an order with %s', async (_, amount, lines) => {
  const texts = await show(amount, hidden);
  // The empty name of an unknown discount is filtered out of the expectation, since `readTexts`
  // never returns one. That case therefore checks that the amount stands without a name.
  expect(texts.filter(Boolean)).toEqual([...start, ...lines.filter(Boolean), ...end]);
});

test('an order charged in another currency says both amounts', async () => {
  const texts = await show({ final: { payment: 900, show: 90, priceToShowCurrencyShow: 91.5 } });
  // The payable amount comes from `priceToShowCurrencyShow`, 91.50, and not from the 90 in
  // `final.show`. The star on the payment points to the note that ends the list.
  expect(texts).toEqual(expect.arrayContaining(['Amount payable', 'USD 91.50', 'TWD 900*']));
  expect(texts.at(-1)).toMatch(/^\*.*TWD, USD/);
});

test('a rail bundle is priced in the charged currency', async () => {
  const texts = await show(
    { coupon: { show: 30, payment: 300 } },
    { isTHSRBnb: true, thsrOriginPrice: 7800, thsrFinalPrice: 7500 },
  );
  // The coupon is taken at its `payment` of 300, not its `show` of 30, which fits the fares: 7,800
  // less 300 is 7,500.
  expect(texts).toEqual(expect.arrayContaining(['TWD 7,800', '- TWD 300', 'TWD 7,500']));
});

test('one partner keeps its extra guests in the price of the plan', async () => {
  await show({ extraPeople }, { partnerNameHash: PARTNER_NAME_HASH['TL-Lincoln'] });
  // `queryByTestId` returns null for a missing element, where `getByTestId` would throw.
  expect(screen.queryByTestId('extra-people')).toBeNull();
});

test('extra guests pay by room, night and age, the eldest first', async () => {
  await render(<ExtraPeople extraPeople={extraPeople} order={order} priceType="show" currencyType="TWD" />);
  // Price times heads times nights: 500 × 2 × 3 is 3,000 for the adults, 300 × 1 × 3 is 900 and
  // 100 × 1 × 3 is 300 for the children.
  expect(readTexts()).toEqual([
    'Room 1',
    '- Extra adults × 2, nights × 3',
    'TWD 3,000',
    '- Extra children (aged 10) × 1, nights × 3',
    'TWD 900',
    '- Extra children (aged 4) × 1, nights × 3',
    'TWD 300',
  ]);
});

// Nights do not count here: with age bands two adults at 500 make 1,000, and the children follow
// youngest first, at 100 and 300. Without bands the ready totals, 40 and 7, are shown and the
// staffing is ignored.
test.each([
  [
    'by age band',
    [
      { from: 1, to: 4 },
      { from: 10, to: 10 },
    ],
    ['TWD 1,000', '1 ~ 4', 'TWD 100', '10', 'TWD 300'],
  ],
  ['as adults and children', [], ['TWD 40', '', 'TWD 7']],
])('extra participants pay once, %s', async (_, ageIntervals, expected) => {
  // Passed in both cases, so the banded one also proves that these totals give way to the
  // staffing.
  const totals = { adultCount: 2, childCount: 1, adultTotal: triple(40), childTotal: triple(7) };
  await render(
    <ActivityExtraPeople
      extraPeople={{ ...extraPeople, ...totals }}
      ageIntervals={ageIntervals}
      priceType="show"
      currencyType="TWD"
    />,
  );
  // Skips the two texts ahead of the adults' fee. An empty expectation matches any text, so the
  // wording of the children's label stays open in the case without bands.
  const [, , adults, ...children] = readTexts();
  expect([adults, ...children]).toEqual(expected.map((text) => expect.stringContaining(text)));
});

test('ticket kinds begin where the next younger one ends, sold or not', async () => {
  // Id, upper age and number sold, out of order on purpose of the sort. By age the limits are 2,
  // 5, 11 and 99: the kind up to 11 begins at 6 because the unsold one ends at 5, and the last
  // begins at 12.
  const tickets = [
    [1, 2, 1],
    [4, 99, 2],
    [2, 5, 0],
    [3, 11, 1],
  ] as const;
  const ticketOffering = tickets.map(([id, age, count]) => ({ id, age, count, totalWithoutDiscount: triple(count) }));
  await render(<PackagePrice packageName="Day pass" combinationOption={{ ticketOffering }} currencyType="TWD" />);
  const texts = readTexts();
  // One text comes first, then two for each of the three kinds sold, the oldest guests at the top.
  expect(texts).toHaveLength(7);
  expect(texts[1]).toContain('(12 years old and above) × 2');
  expect(texts[3]).toContain('(6 years old~11 years old) × 1');
  expect(texts[5]).toContain('(1 years old~2 years old) × 1');
});

const coupon = { displayText: 'Spring', show: 10, payment: 100 };
/**
 * The shown amounts add up: 105 less the member's 5 is the payable 100, and less the coupon's 10
 * it is the final 90.
 */
const booked: PricedOrder = {
  bnb: { bnbType: BNB_TYPE.BNB },
  nights: 3,
  room: { name: 'Room', count: 1 },
  orderStatus: 'success',
  thsr: { price: 900 },
  amount: {
    exchange: { currency },
    ratePlan: { id: 1, name: 'Plan', totalWithoutDiscount: triple(105) },
    coupon,
    memberPriceDiscount: { rebate: triple(5) },
    payable: triple(100),
    final: { payment: 900, show: 90 },
  },
};

// Each row gives the total that is visible while closed, then the lines that opening adds. For the
// rail bundle 1,000 less the coupon's 100 is the 900 charged, and the member discount has no line.
test.each([
  [
    'a stay',
    BNB_TYPE.BNB,
    ['Total', 'USD 90.00'],
    ['Spring', '- USD 10.00', 'Plan price', 'USD 105.00', 'Member discount', '- USD 5.00'],
  ],
  // The server knows rail prices in the charged currency alone.
  ['a rail bundle', BNB_TYPE.THSR_BNB, ['Total', 'TWD 900'], ['Plan price', 'TWD 1,000', 'Spring', '- TWD 100']],
])('the money of %s that was booked in another currency', async (_, bnbType, total, lines) => {
  await render(<MemberOrderPriceBreakdown data={{ ...booked, bnb: { bnbType } }} />);
  const closed = [...total, 'Price details'];
  // Checked before the press, so that lines drawn while closed would fail the test.
  expect(readTexts().filter(Boolean)).toEqual(closed);
  await fireEvent.press(screen.getByTestId('order-price-toggle'));
  expect(readTexts().filter(Boolean)).toEqual([...closed, ...lines, 'Payment amount', 'TWD 900']);
});
