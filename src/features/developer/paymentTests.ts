import { envConfig } from '@/core/config';
import { APPLE_MERCHANT, TappayLib } from '@/data/payment';
import { getTestCard } from './fixtures';

/** The gateway's bridge, tried out. `tell` gets each answer under the name of its operation. */
export function paymentTests(tell: (title: string, message: string) => void) {
  /** A build without the gateway says so at once instead of calling back. */
  function tryOut(title: string, test: (answer: (answer?: unknown) => void) => void) {
    const answer = (said?: unknown) => tell(title, typeof said === 'string' ? said : JSON.stringify(said));
    try {
      test(answer);
    } catch (error) {
      answer(String(error));
    }
  }

  const testDirectPay = () =>
    tryOut('TappayLib.validate', (answer) => {
      const card = getTestCard();
      TappayLib.validate({
        card,
        onError: answer,
        onSuccess: (result) => {
          if (!(result as { isValid?: boolean } | undefined)?.isValid) {
            answer(result);
            return;
          }
          tryOut('TappayLib.getDirectPayPrime', (tellPrime) =>
            TappayLib.getDirectPayPrime({ card, onSuccess: tellPrime, onError: tellPrime }),
          );
        },
      });
    });

  const testApplePay = () =>
    tryOut('TappayLib.isApplePayAvailable', (answer) =>
      TappayLib.isApplePayAvailable((isAvailable) => {
        if (!isAvailable) {
          answer('ApplePay is not available');
          return;
        }
        tryOut('TappayLib.getApplePayPrime', (tellPrime) =>
          TappayLib.getApplePayPrime({
            merchant: APPLE_MERCHANT,
            cart: [{ itemName: '房費', amount: 10 }],
            onSuccess: tellPrime,
            onError: tellPrime,
          }),
        );
      }),
    );

  const testWallet = (operation: 'getLinePayPrime' | 'getJKOPayPrime') =>
    tryOut(`TappayLib.${operation}`, (answer) =>
      TappayLib[operation]({
        redirectUrl: envConfig.WEB_DOMAIN.replace(/\/$/, ''),
        onSuccess: answer,
        onError: answer,
      }),
    );

  return { testDirectPay, testApplePay, testWallet };
}
