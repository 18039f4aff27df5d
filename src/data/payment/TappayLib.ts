import { isIOS } from '@/core/config';
import { doNothing } from '@/core/utils';
import { getTappayModule, type TappayCallback, type TappayModule } from '@/platform/tappay';

export interface TappayCard {
  /** Digits without blanks. */
  cardNumber: string;
  /** Two digits. */
  dueMonth: string;
  dueYear: string;
  ccv: string;
}

interface Callbacks {
  onSuccess?: TappayCallback;
  onError?: TappayCallback;
}

const NOT_LINKED = "The payment gateway's native package (TapPay) is not linked. Rebuild the app with it.";

function getModule(): TappayModule {
  const module = getTappayModule();
  if (!module) throw new Error(NOT_LINKED);
  return module;
}

// The payment screen asks for Apple Pay as it opens, so a build without the gateway just has none.
const getApplePayModule = () => (isIOS ? getTappayModule() : undefined);

const cardOperation =
  (name: 'validate' | 'getDirectPayPrime') =>
  ({ card, onSuccess = doNothing, onError = doNothing }: { card: TappayCard } & Callbacks): void =>
    getModule()[name](card.cardNumber, card.dueMonth, card.dueYear, card.ccv, onSuccess, onError);

const walletPrime =
  (name: 'getLinePayPrime' | 'getJKOPayPrime' | 'getIPassMoneyPrime' | 'getAfteePrime') =>
  ({ redirectUrl, onSuccess, onError }: { redirectUrl: string } & Callbacks): void =>
    getModule()[name](redirectUrl, onSuccess, onError);

const walletStart =
  (name: 'startLinePay' | 'startJKOPay' | 'startIPassMoney' | 'startAftee') =>
  ({ paymentUrl, onSuccess, onError }: { paymentUrl: string } & Callbacks): void =>
    getModule()[name](paymentUrl, onSuccess, onError);

/** The payment gateway's SDK. Every operation answers once, through one of its callbacks. */
export const TappayLib = {
  // Called at every start: a build without the gateway starts, and says what is missing when somebody pays.
  setup({
    appId,
    appKey,
    serverType,
    onSuccess = doNothing,
    onError = doNothing,
  }: { appId: string; appKey: string; serverType: string } & Callbacks): void {
    const module = getTappayModule();
    if (module) module.setup(appId, appKey, serverType, onSuccess, onError);
    else onError(NOT_LINKED);
  },

  validate: cardOperation('validate'),
  getDirectPayPrime: cardOperation('getDirectPayPrime'),

  getLinePayPrime: walletPrime('getLinePayPrime'),
  getJKOPayPrime: walletPrime('getJKOPayPrime'),
  getIPassMoneyPrime: walletPrime('getIPassMoneyPrime'),
  getAfteePrime: walletPrime('getAfteePrime'),

  startLinePay: walletStart('startLinePay'),
  startJKOPay: walletStart('startJKOPay'),
  startIPassMoney: walletStart('startIPassMoney'),
  startAftee: walletStart('startAftee'),

  isApplePayAvailable(callback?: (isAvailable: boolean) => void): void {
    const module = getApplePayModule();
    if (module?.isApplePayAvailable) module.isApplePayAvailable(callback);
    else callback?.(false);
  },
  getApplePayPrime({ merchant, cart, onSuccess, onError }: { merchant: unknown; cart: unknown } & Callbacks): void {
    const module = getApplePayModule();
    if (module?.getApplePayPrime) module.getApplePayPrime(merchant, cart, onSuccess, onError);
    else onError?.(isIOS ? NOT_LINKED : 'Apple Pay is not available on Android');
  },
  showApplePayResult(isPaid: boolean): void {
    getApplePayModule()?.showApplePayResult?.(isPaid);
  },
};
