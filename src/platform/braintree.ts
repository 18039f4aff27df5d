import { NativeModules } from 'react-native';

export interface BraintreeCard {
  clientToken: string;
  number: string;
  expirationDate?: string;
  expirationMonth?: string;
  expirationYear?: string;
  cvv?: string;
  amount?: string | number;
}

/** Only the first two are called. Failures carry a `code`, "925" for a check that the guest closed. */
export interface BraintreeModule {
  tokenizeCard(card: BraintreeCard): Promise<{ nonce: string }>;
  run3DSecureCheck(check: { clientToken: string; nonce: string; amount: string }): Promise<{ nonce: string }>;
  showPayPalModule(options: unknown): Promise<unknown>;
  runGooglePay(options: unknown): Promise<unknown>;
  requestPayPalBillingAgreement(options: unknown): Promise<unknown>;
  getDeviceData(options: unknown): Promise<unknown>;
}

/** Nothing calls it: Apple Pay goes through the gateway. */
export interface BraintreeApplePayModule {
  runApplePay(options: unknown): Promise<unknown>;
}

/** The second card processor's SDK, or nothing when this build lacks it. */
export function getBraintreeModule(): BraintreeModule | undefined {
  return NativeModules.BraintreeBridge as BraintreeModule | undefined;
}

/** On iPhones only. */
export function getBraintreeApplePayModule(): BraintreeApplePayModule | undefined {
  return NativeModules.BraintreeApplePayBridge as BraintreeApplePayModule | undefined;
}
