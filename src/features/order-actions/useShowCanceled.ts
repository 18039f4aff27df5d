import { ORDER_TYPES } from '@/data/rules/orderTables';
import { navigate, ROUTE_NAME_MAP, useIsInStack, useReplace } from '@/navigation';

const CANCELED_ORDERS = { initialStatus: ORDER_TYPES.CANCELED };

/** Leads from a cancelled order to the list of these; `from` says where the order was opened. */
export function useShowCanceled(from: string | undefined): () => void {
  const isListOpen = useIsInStack(ROUTE_NAME_MAP.ORDER_LIST);
  const replace = useReplace();

  return () => {
    if (from === ORDER_TYPES.SUCCESS) navigate(ROUTE_NAME_MAP.INDEX_STACK, { screen: ROUTE_NAME_MAP.INDEX });
    if (from === ORDER_TYPES.SUCCESS || from === 'notification') {
      navigate(ROUTE_NAME_MAP.ORDER, { screen: ROUTE_NAME_MAP.ORDER_LIST, params: CANCELED_ORDERS });
    } else if (isListOpen) navigate(ROUTE_NAME_MAP.ORDER_LIST, CANCELED_ORDERS);
    // A link opened the order without its list. The way back must not lead to a form that is done with.
    else replace(ROUTE_NAME_MAP.ORDER_LIST, CANCELED_ORDERS);
  };
}
