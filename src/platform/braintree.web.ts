import type { BraintreeModule } from './braintree';
import { createPaymentKey, isCardAcceptable } from './cardCheck';
import { isProductionBuild } from './manifest';
import { recordCall } from './recordCall';

const failure = (code: string, message: string) => Object.assign(new Error(message), { code });

const notOffered = (name: string) => async () => {
  throw failure('NOT_OFFERED', `${name} is not offered in the browser`);
};

const simulation: BraintreeModule = {
  async tokenizeCard({ number, expirationDate, expirationMonth, expirationYear, cvv }) {
    recordCall('braintree', 'tokenizeCard');
    const [month = '', year = ''] = expirationDate?.split('/') ?? [];
    const card = {
      cardNumber: number.replaceAll(' ', ''),
      dueMonth: expirationMonth ?? month,
      dueYear: expirationYear ?? year,
      ccv: cvv ?? '',
    };
    if (!isCardAcceptable(card, new Date())) throw failure('CARD_INVALID', 'The card was refused');
    return { nonce: createPaymentKey('nonce', 'card', card.cardNumber.slice(-4)) };
  },
  // The processor checks the nonce and gives a fresh one for the same card.
  async run3DSecureCheck({ nonce, amount }) {
    recordCall('braintree', 'run3DSecureCheck', [{ amount }]);
    const [form, kind, lastFour] = nonce.split('.');
    if (form !== 'nonce' || !kind || !lastFour) throw failure('NONCE_INVALID', 'The nonce is unknown');
    return { nonce: createPaymentKey('nonce', kind, lastFour) };
  },
  showPayPalModule: notOffered('PayPal'),
  runGooglePay: notOffered('Google Pay'),
  requestPayPalBillingAgreement: notOffered('PayPal'),
  getDeviceData: notOffered('Device data'),
};

export const getBraintreeModule: typeof import('./braintree').getBraintreeModule = () =>
  isProductionBuild ? undefined : simulation;

export const getBraintreeApplePayModule: typeof import('./braintree').getBraintreeApplePayModule = () => undefined;
