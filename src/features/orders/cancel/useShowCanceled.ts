import { ORDER_TYPES } from '@/data/rules/orderTables';
import { navigate, ROUTE_NAME_MAP, useFinishWith, useIsInStack } from '@/navigation';

const PASSED_SCREENS = [ROUTE_NAME_MAP.ORDER_DETAIL, ROUTE_NAME_MAP.BALANCE_PAYMENT, ROUTE_NAME_MAP.ORDER_CANCEL];
const CANCELED_ORDERS = { initialStatus: ORDER_TYPES.CANCELED };

/** Leads from a cancelled order to the list of these; `from` says where the order was opened. */
export function useShowCanceled(from: string | undefined): () => void {
  const isListOpen = useIsInStack(ROUTE_NAME_MAP.ORDER_LIST);
  const finishWith = useFinishWith(PASSED_SCREENS);

  return () => {
    if (from === ORDER_TYPES.SUCCESS) navigate(ROUTE_NAME_MAP.INDEX_STACK, { screen: ROUTE_NAME_MAP.INDEX });
    if (from === ORDER_TYPES.SUCCESS || from === 'notification') {
      navigate(ROUTE_NAME_MAP.ORDER, { screen: ROUTE_NAME_MAP.ORDER_LIST, params: CANCELED_ORDERS });
    } else if (isListOpen) navigate(ROUTE_NAME_MAP.ORDER_LIST, CANCELED_ORDERS);
    // The Orders tab or a link opened the order. The way back must not lead to it, nor to its form.
    else finishWith(ROUTE_NAME_MAP.ORDER_LIST, CANCELED_ORDERS);
  };
}
