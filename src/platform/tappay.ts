import { NativeModules } from 'react-native';

/**
 * What the gateway's SDK answers through: exactly one of the two is called, once. `validate` gives {isValid},
 * `getDirectPayPrime` {prime, cardInfo: {countrycode}}, any other prime {prime}, a wallet that was paid {recTradeId}. A
 * wallet that was not fails with its status as text, "924" for a guest who turned back.
 */
export type TappayCallback = (answer?: unknown) => void;

type CardOperation = (
  cardNumber: string,
  dueMonth: string,
  dueYear: string,
  ccv: string,
  onSuccess: TappayCallback,
  onError: TappayCallback,
) => void;

/** `address` is where the wallet returns to, or the page where it is paid. */
type WalletOperation = (address: string, onSuccess?: TappayCallback, onError?: TappayCallback) => void;

export interface TappayModule {
  setup(appId: string, appKey: string, serverType: string, onSuccess: TappayCallback, onError: TappayCallback): void;
  validate: CardOperation;
  getDirectPayPrime: CardOperation;
  getLinePayPrime: WalletOperation;
  getJKOPayPrime: WalletOperation;
  getIPassMoneyPrime: WalletOperation;
  getAfteePrime: WalletOperation;
  startLinePay: WalletOperation;
  startJKOPay: WalletOperation;
  startIPassMoney: WalletOperation;
  startAftee: WalletOperation;
  /** On iPhones only. */
  isApplePayAvailable?(callback?: (isAvailable: boolean) => void): void;
  getApplePayPrime?(merchant: unknown, cart: unknown, onSuccess?: TappayCallback, onError?: TappayCallback): void;
  showApplePayResult?(isPaid: boolean): void;
}

/** The payment gateway's SDK, or nothing when this build lacks it. */
export function getTappayModule(): TappayModule | undefined {
  return NativeModules.OrvaneTappay as TappayModule | undefined;
}
