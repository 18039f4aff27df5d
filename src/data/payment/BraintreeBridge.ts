import { type BraintreeModule, getBraintreeApplePayModule, getBraintreeModule } from '@/platform/braintree';

// Looked up at each call, so that a build without the SDK still starts.
const operation =
  <Name extends keyof BraintreeModule>(name: Name) =>
  async (options: Parameters<BraintreeModule[Name]>[0]): Promise<Awaited<ReturnType<BraintreeModule[Name]>>> => {
    const module = getBraintreeModule();
    if (!module)
      throw new Error("The card processor's native package (Braintree) is not linked. Rebuild the app with it.");
    return module[name](options as never) as Awaited<ReturnType<BraintreeModule[Name]>>;
  };

/** The second card processor's SDK. */
export const BraintreeBridge = {
  tokenizeCard: operation('tokenizeCard'),
  run3DSecureCheck: operation('run3DSecureCheck'),
  showPayPalModule: operation('showPayPalModule'),
  runGooglePay: operation('runGooglePay'),
  requestPayPalBillingAgreement: operation('requestPayPalBillingAgreement'),
  getDeviceData: operation('getDeviceData'),
  /** Absent where the system has no Apple Pay. */
  runApplePay: getBraintreeApplePayModule()?.runApplePay,
};
