import type { OvLocale } from '@/core/locale';
import { getBankFailure, readBankMessage, writePollingCall } from './bankMessages';
import { type CardFields, createCreditCardValidator } from './card/cardRules';
import { handlePaymentErrors } from './paymentErrors';
import { getLinePayReason, getReturnedFailure, readWalletMessage } from './wallets';

jest.mock('@/data/store', () => ({ store: {} }));

const t = ((key: string) => key) as typeof OvLocale.t;
const UNEXPECTED = 'alert.wording.unexpected_error';

test.each([
  [
    'a refusal that ends the order',
    10023,
    { errorMessage: 'alert.wording.please_advise_bank (10023)', isNeedReturn: true },
  ],
  ['a number like a text', 925, { errorMessage: 'alert.wording.cancel_payment (925)', isNeedReturn: false }],
  ['a number that lacks its zero', 101006, { errorMessage: `${UNEXPECTED} (101006)` }],
  ['a code nobody knows', 'X1', { errorMessage: `${UNEXPECTED} (X1)`, isModalVisible: true }],
  ['a payment under way', '0101005', { errorMessage: '', isModalVisible: false, isPaymentLoading: true }],
  [
    'a second payment',
    'MULTIPLE_PAYMENT',
    { errorMessage: 'alert.wording.multiplepayments_error', isNavToOrder: true },
  ],
  [
    'a voucher used elsewhere',
    '102002',
    { errorMessage: 'payment.block_wording.gov_travel_used', returnButtonText: '返回旅宿介紹頁' },
  ],
  ['no code', null, { isModalVisible: false }],
])('the dialog for %s', (_, code, expected) => {
  expect(handlePaymentErrors(code, t)).toMatchObject(expected);
});

const card: CardFields = {
  cardNumber: '4242424242424242',
  cardMonth: '5',
  cardYear: '31',
  cardCcv: '123',
  cardHolderNameEn: 'ANN-MARIE O. HO',
  cardHolderPhoneNumber: { callingCode: '+886', number: '' },
  cardHolderEmail: 'ann@example.test',
};
const FORMAT = 'payment.form_wording.format_error';
const CONTACT = 'payment.form_wording.please_enter_card_holder_contact';

test.each<[string, Partial<CardFields>, object]>([
  ['good', {}, {}],
  ['good until the end of this month', { cardMonth: '5', cardYear: '30' }, {}],
  ['a month too old', { cardMonth: '4', cardYear: '30' }, { cardYearMonth: FORMAT }],
  ['mistyped by a digit', { cardNumber: '4242424242424241' }, { cardNumber: FORMAT }],
  ['of no known kind', { cardNumber: '9999999999999995' }, { cardNumber: FORMAT }],
  ['without a contact', { cardHolderEmail: ' ' }, { cardHolderPhoneNumber: CONTACT, cardHolderEmail: CONTACT }],
  [
    'of somebody with a landline',
    { cardHolderPhoneNumber: { callingCode: '+886', number: '0223456789' } },
    { cardHolderPhoneNumber: 'payment.form_wording.please_enter_valid_mobile' },
  ],
  ['with a Chinese name', { cardHolderNameEn: '何安' }, { cardHolderNameEn: FORMAT }],
  ['with a name too long', { cardHolderNameEn: 'A'.repeat(46) }, { cardHolderNameEn: FORMAT }],
  [
    'with a long address',
    { cardHolderEmail: `${'a'.repeat(28)}@example.test` },
    { cardHolderEmail: 'payment.form_wording.please_enter_valid_email' },
  ],
])('a card that is %s', (_, part, expected) => {
  jest.useFakeTimers({ now: new Date(2030, 4, 31, 23) });
  const fields = { ...card, ...part };
  // Before it is known who processes the card, the same limits hold.
  const found = Object.entries(createCreditCardValidator('')).map(([name, rule]) => [name, rule(fields)]);
  expect(Object.fromEntries(found.filter(([, warning]) => warning !== ''))).toEqual(expected);
  jest.useRealTimers();
});

test('a contact that is left empty is no mistake until the guest pays', () => {
  const rules = createCreditCardValidator('credit_tappay');
  expect(rules.cardHolderEmail({ cardHolderEmail: '' })).toBe('');
  expect(rules.cardHolderPhoneNumber({ cardHolderPhoneNumber: { callingCode: '+886', number: '' } })).toBe('');
});

test.each([
  [915, 'Line Pay error status: 915'],
  ['Error Domain=x message : no app\nfound ', 'no app\nfound'],
  ['message without a reason', 'message without a reason'],
  [{ message: 'closed' }, 'closed'],
  [undefined, ''],
])('LINE Pay says %j', (error, reason) => {
  expect(getLinePayReason(error)).toBe(reason);
});

test.each([
  ['{"status":"success","action":"pollingOrderStatus"}', undefined],
  ['{}', undefined],
  ['no message', undefined],
  ['{"action":"initPayReturnError","data":{"status":10023}}', '10023'],
  ['{"action":"pollingOrderStatusError"}', 'NO_STATUS'],
])('a wallet returns with %s', (message, failure) => {
  expect(getReturnedFailure(readWalletMessage(message))).toBe(failure);
});

test.each([
  [{ status: 'x', data: { status_code: 10023 } }, 10023],
  [{ status: { code: 119 }, status_code: 500 }, 119],
  [{ status: 925 }, 925],
  [{ status: null, status_code: 121 }, 121],
  [undefined, undefined],
])('the bank explains a failure with %j', (data, code) => {
  expect(getBankFailure(readBankMessage(JSON.stringify({ action: 'initPayReturnError', data })))).toBe(code);
});

test('the bank page is asked with what the app knows, and nothing in it can end the script', () => {
  expect(writePollingCall({ memberId: 7, token: "a'b", channel: '3DS' })).toBe(
    String.raw`pollingOrderStatus({ memberId: 7, token: 'a\'b', channel: '3DS' });`,
  );
  expect(writePollingCall({ channel: '3DS' })).toBe("pollingOrderStatus({ channel: '3DS' });");
});
