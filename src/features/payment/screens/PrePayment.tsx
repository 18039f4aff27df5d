import { useEffect, useEffectEvent } from 'react';

import {
  navigate,
  ROUTE_NAME_MAP,
  useFinishWith,
  useIsInStack,
  useReplace,
  useRouteParams,
  useScreen,
} from '@/navigation';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { PAYMENT_STEPS } from '../paymentParams';
import { restorePayment } from '../savedPayment';
import { readWalletMessage } from '../wallets';

/** Where a wallet's link lands: it puts back what was there before, and leads on to how the payment went. */
export function PrePayment() {
  const params = useRouteParams('PrePayment');
  const screen = useScreen();
  const isPaymentOpen = useIsInStack(ROUTE_NAME_MAP.PAYMENT);
  const replace = useReplace();
  const finishWith = useFinishWith(PAYMENT_STEPS);

  const restore = useEffectEvent(async () => {
    const { props, state } = await restorePayment();
    // An old link: its payment was told about before.
    if (!props) screen.close();
    else if (readWalletMessage(params.message).status === 'success') {
      finishWith(ROUTE_NAME_MAP.SUCCESS, { orderPayment: props.orderPayment });
    } else {
      // The payment may still be open below, as it was left.
      const openPayment = isPaymentOpen ? navigate : replace;
      openPayment(ROUTE_NAME_MAP.PAYMENT, { ...props, ...params, prevState: state ?? {} });
    }
  });
  useEffect(() => {
    restore();
  }, []);

  return <DotLoading containerStyle={{ marginTop: 8 }} />;
}
