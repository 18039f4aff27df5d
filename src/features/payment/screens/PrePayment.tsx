import { useEffect, useEffectEvent } from 'react';

import { markOrdersStale } from '@/data/markOrdersStale';
import {
  ROUTE_NAME_MAP,
  switchTo,
  useFinishWith,
  useIsInStack,
  useReplace,
  useRouteParams,
  useScreen,
} from '@/navigation';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { PAYMENT_STEPS } from '../paymentParams';
import { fetchPaymentState } from '../paymentState';
import { restorePayment } from '../savedPayment';

/** Where a wallet's link lands: it puts back what was there before, and leads on to how the payment went. */
export function PrePayment() {
  const { vendor, channel, message, title } = useRouteParams('PrePayment');
  const screen = useScreen();
  const isPaymentOpen = useIsInStack(ROUTE_NAME_MAP.PAYMENT);
  const replace = useReplace();
  const finishWith = useFinishWith(PAYMENT_STEPS);

  const restore = useEffectEvent(async () => {
    const { props, state } = await restorePayment();
    // An old link: its payment was told about before.
    if (!props) {
      screen.close();
      return;
    }
    // The payment screen below is still waiting, and asks the server itself.
    if (isPaymentOpen) {
      if (await screen.whenInFront()) switchTo(ROUTE_NAME_MAP.PAYMENT, { channel, message });
      return;
    }
    // Any app or page can open the link, so only the server says that the order is paid.
    const isPaid = (await fetchPaymentState(props.orderPayment)) === 'paid';
    if (isPaid) markOrdersStale();
    if (!(await screen.whenInFront())) return;
    const { orderPayment, isFromProperty } = props;
    if (isPaid) finishWith(ROUTE_NAME_MAP.SUCCESS, { orderPayment, isFromProperty });
    else replace(ROUTE_NAME_MAP.PAYMENT, { ...props, vendor, channel, message, title, prevState: state ?? {} });
  });
  useEffect(() => {
    restore();
  }, []);

  return <DotLoading containerStyle={{ marginTop: 8 }} />;
}
