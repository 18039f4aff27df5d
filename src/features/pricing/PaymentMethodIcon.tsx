import { Image } from 'expo-image';
import { View } from 'react-native';

import { PAYMENT_METHODS } from '@/data/rules/orderTables';
import { PAYMENT_PICTURES } from '@/ui/paymentPictures';
import { ATMIcon, CreditCardIcon } from './blocks/orderPrice.styles';

const HEIGHT = 24;

/** The share of the row that a wide logo may take from the sentence beside it. */
const LOGO_FLEX: Record<string, number> = {
  [PAYMENT_METHODS.LINE_PAY]: 0.3,
  [PAYMENT_METHODS.APPLE_PAY]: 0.15,
  [PAYMENT_METHODS.JKO_PAY]: 0.1,
};

export function PaymentMethodIcon({ method = '' }: { method?: string }) {
  if (method === PAYMENT_METHODS.CREDIT || method === PAYMENT_METHODS.CREDIT_3D) return <CreditCardIcon />;
  if (method === PAYMENT_METHODS.VATM) return <ATMIcon />;
  if (method === PAYMENT_METHODS.ATOME) return <View style={{ height: HEIGHT }} />;
  const picture = PAYMENT_PICTURES[method];
  if (!picture) return null;
  const flex = LOGO_FLEX[method];
  return (
    <Image
      source={picture.source}
      contentFit="contain"
      style={flex ? { flex, height: HEIGHT } : { width: picture.width, height: HEIGHT }}
    />
  );
}
