import { OvLocale } from '@/core/locale';
import { cleanValues, getRefundAccountWording, INITIAL_VALUES, needsAccount, validate } from './cancelForm';

const OTHERS = { cancelStatus: 4 };
const NOTHING_MORE = { needsAccount: false, hasAdditionalPayment: false };

test.each([
  ['no reason', {}, NOTHING_MORE, ['cancelStatus']],
  ['a reason of the list', { cancelStatus: 3 }, NOTHING_MORE, []],
  ['no words for another reason', { ...OTHERS, cancelReason: ' ' }, NOTHING_MORE, ['cancelReason']],
  ['200 characters', { ...OTHERS, cancelReason: `${'字'.repeat(200)} 😀` }, NOTHING_MORE, ['cancelReason']],
  ['200 characters and an emoji', { ...OTHERS, cancelReason: `${'字'.repeat(200)}😀` }, NOTHING_MORE, []],
  [
    'a transfer without an account',
    { cancelStatus: 3, accountName: 'Mei Lin' },
    { ...NOTHING_MORE, needsAccount: true },
    ['bankId', 'bankName', 'accountId'],
  ],
  [
    'notes not read',
    { cancelStatus: 3 },
    { ...NOTHING_MORE, hasAdditionalPayment: true },
    ['acceptTermsLodgingVoucher'],
  ],
])('the form answers %s', (_, typed, options, fields) => {
  expect(Object.keys(validate(cleanValues({ ...INITIAL_VALUES, ...typed }), options))).toEqual(fields);
});

test.each([
  ['a refund by transfer', { refundRate: 0.8, finalPrice: 800, paymentMethod: 'VATM' }, true],
  ['a refund to a card', { refundRate: 0.8, finalPrice: 800, paymentMethod: 'credit' }, false],
  // The fields would not show, so the form could never be sent.
  ['a transfer of which fees leave nothing', { refundRate: 0.8, finalPrice: 0, paymentMethod: 'VATM' }, false],
])('%s asks for an account: %s', (_, preview, expected) => {
  expect(needsAccount(preview)).toBe(expected);
});

test.each([
  ['VATM', 'The refund reaches the bank account you named'],
  ['aftee', '57.5% of the amount paid is refunded. AFTEE will adjust your bill'],
  ['credit', 'If your card was charged, the refund goes back to it'],
])('who paid by %s reads where the money goes', (paymentMethod, expected) => {
  OvLocale.init({ locale: 'en-us' });
  expect(getRefundAccountWording(0.575, paymentMethod, OvLocale.t.bind(OvLocale))).toContain(expected);
});
