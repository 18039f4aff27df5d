import { thirdPartyPayment } from '@/core/config';

/** Plain words in the size of each wallet's logo, until the wallets' own files are put in their place. */
export const PAYMENT_PICTURES: Record<string, { source: number; width: number; height: number } | undefined> = {
  [thirdPartyPayment.APPLE_PAY]: {
    source: require('../../assets/images/payment-applepay.png'),
    width: 38,
    height: 24,
  },
  [thirdPartyPayment.LINE_PAY]: { source: require('../../assets/images/payment-linepay.png'), width: 83, height: 24 },
  [thirdPartyPayment.IPASS_MONEY]: {
    source: require('../../assets/images/payment-ipassmoney.png'),
    width: 106,
    height: 24,
  },
  [thirdPartyPayment.JKO_PAY]: { source: require('../../assets/images/payment-jkopay.png'), width: 24, height: 24 },
  [thirdPartyPayment.AFTEE]: { source: require('../../assets/images/payment-aftee.png'), width: 140, height: 24 },
};
