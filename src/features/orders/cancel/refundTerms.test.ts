import { OvLocale } from '@/core/locale';
import { getRefundText, getRefundType } from './refundTerms';

const NONE = { cancelRate: 0, cancelNights: 0, cancelAmount: 0, cancelCurrency: 'TWD' };
const range = { startDate: '2031-05-05', endDate: '2031-05-06' };
const locale = { t: OvLocale.t.bind(OvLocale), formatMoney: OvLocale.formatMoney.bind(OvLocale) };

beforeAll(() => {
  OvLocale.init({ locale: 'en-us' });
});

test.each([
  ['nothing', {}, 'FULL_REFUND', ''],
  ['dates that are never refunded', { nonrefundableDateRanges: [range] }, 'PARTIAL_REFUND', ''],
  ['everything', { cancelRate: 1 }, 'NO_REFUND', ''],
  ['everything, said as nights', { cancelRate: 1, cancelNights: 2 }, 'PARTIAL_REFUND', '2-night charge'],
  ['a third', { cancelRate: 0.3333 }, 'PARTIAL_REFUND', '33.3%'],
  [
    'a share, a night and a fee',
    // As a server works it out of the share that is given back.
    { cancelRate: 1 - 0.7, cancelNights: 1, cancelAmount: 1500 },
    'PARTIAL_REFUND',
    '30% + 1-night charge + TWD 1,500',
  ],
])('the host keeps %s', (_, terms, type, text) => {
  expect(getRefundType({ ...NONE, ...terms })).toBe(type);
  expect(getRefundText({ ...NONE, ...terms }, locale)).toBe(text);
});
