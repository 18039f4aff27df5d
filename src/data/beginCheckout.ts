import { closeRoutes, isRouteOpen, ROUTE_NAME_MAP } from '@/navigation';
import { type CheckKind, useCheckStore } from './store/useCheckStore';

const BALANCE_STEPS = [ROUTE_NAME_MAP.BALANCE_PAYMENT, ROUTE_NAME_MAP.TAP_PAY_THIRD_PARTY_PAYMENT];

const BOOKING_STEPS = [
  ROUTE_NAME_MAP.THSR_BNB_PRE_CHECK,
  ROUTE_NAME_MAP.CHECK,
  ROUTE_NAME_MAP.SUB_ORDER_CHECK,
  ROUTE_NAME_MAP.PAYMENT,
  // The store holds one payment, and this one would take the next one's outcome for its own.
  ...BALANCE_STEPS,
];

/**
 * For a product's page, just before it opens checkout. A link may have led here from another booking. That one ends, or
 * this product would be booked with its answers, its ticked terms and its price.
 */
export function beginCheckout(kind: CheckKind): void {
  endOpenPayment();
  closeRoutes(BOOKING_STEPS);
  useCheckStore.setState(kind);
}

/**
 * Just before another payment is led to. A link may have led here from an order's payment, and the store holds only one.
 * That one ends, with the checkout below it, which has made its order and can make no other. Without an open payment, a
 * half-filled checkout stays.
 */
export function endOpenPayment(): void {
  closeRoutes(
    isRouteOpen(ROUTE_NAME_MAP.PAYMENT)
      ? [...BOOKING_STEPS, ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK, ROUTE_NAME_MAP.THSR_UPSELLING_CHECK]
      : BALANCE_STEPS,
  );
}
