import { createPaymentKey, isCardAcceptable } from './cardCheck';
import { isProductionBuild } from './manifest';
import { recordCall } from './recordCall';
import type { TappayCallback, TappayModule } from './tappay';

const CANCELED = '924';
const CLOSED_CHECK_MS = 500;

const getWalletPrime = (name: string, kind: string) => (redirectUrl: string, onSuccess?: TappayCallback) => {
  recordCall('tappay', name, [redirectUrl]);
  onSuccess?.({ prime: createPaymentKey('prime', kind, '0000') });
};

// The wallet's page says how it went, unless it opens the app anew with a link, as some wallets do.
const startWallet = (name: string) => (paymentUrl: string, onSuccess?: TappayCallback, onError?: TappayCallback) => {
  recordCall('tappay', name, [paymentUrl]);
  const address = new URL(paymentUrl, window.location.href);
  const wallet = window.open(address, '_blank');
  if (!wallet) {
    onError?.('The browser did not let the wallet open');
    return;
  }
  const stop = () => {
    window.removeEventListener('message', onMessage);
    clearInterval(closedCheck);
  };
  const onMessage = (event: MessageEvent) => {
    if (event.source !== wallet || event.origin !== address.origin) return;
    const answer = typeof event.data === 'string' ? JSON.parse(event.data) : event.data;
    if (answer?.recTradeId === undefined && answer?.error === undefined) return;
    stop();
    if (answer.recTradeId === undefined) onError?.(String(answer.error));
    else onSuccess?.({ recTradeId: answer.recTradeId });
  };
  let isAtWallet = true;
  const closedCheck = setInterval(() => {
    if (wallet.closed) {
      stop();
      if (isAtWallet) onError?.(CANCELED);
      return;
    }
    try {
      isAtWallet = wallet.location.pathname !== '/';
    } catch {}
  }, CLOSED_CHECK_MS);
  window.addEventListener('message', onMessage);
};

const simulation: TappayModule = {
  setup(_appId, _appKey, serverType, onSuccess) {
    recordCall('tappay', 'setup', [serverType]);
    onSuccess();
  },
  validate(cardNumber, dueMonth, dueYear, ccv, onSuccess) {
    recordCall('tappay', 'validate');
    onSuccess({ isValid: isCardAcceptable({ cardNumber, dueMonth, dueYear, ccv }, new Date()) });
  },
  getDirectPayPrime(cardNumber, dueMonth, dueYear, ccv, onSuccess, onError) {
    recordCall('tappay', 'getDirectPayPrime');
    if (!isCardAcceptable({ cardNumber, dueMonth, dueYear, ccv }, new Date())) {
      onError('Card Error');
      return;
    }
    onSuccess({ prime: createPaymentKey('prime', 'card', cardNumber.slice(-4)), cardInfo: { countrycode: 'TW' } });
  },
  getLinePayPrime: getWalletPrime('getLinePayPrime', 'line_pay'),
  getJKOPayPrime: getWalletPrime('getJKOPayPrime', 'jko_pay'),
  getIPassMoneyPrime: getWalletPrime('getIPassMoneyPrime', 'ipass_money'),
  getAfteePrime: getWalletPrime('getAfteePrime', 'aftee'),
  startLinePay: startWallet('startLinePay'),
  startJKOPay: startWallet('startJKOPay'),
  startIPassMoney: startWallet('startIPassMoney'),
  startAftee: startWallet('startAftee'),
};

export const getTappayModule: typeof import('./tappay').getTappayModule = () =>
  isProductionBuild ? undefined : simulation;
