import { closeRoutes, ROUTE_NAME_MAP } from '@/navigation';
import { type CheckKind, useCheckStore } from './store/useCheckStore';

const BOOKING_STEPS = [
  ROUTE_NAME_MAP.THSR_BNB_PRE_CHECK,
  ROUTE_NAME_MAP.CHECK,
  ROUTE_NAME_MAP.SUB_ORDER_CHECK,
  ROUTE_NAME_MAP.PAYMENT,
];

/**
 * For a product's page, just before it opens checkout. A link may have led here from another booking. That one ends, or
 * this product would be booked with its answers, its ticked terms and its price.
 */
export function beginCheckout(kind: CheckKind): void {
  closeRoutes(BOOKING_STEPS);
  useCheckStore.setState(kind);
}
