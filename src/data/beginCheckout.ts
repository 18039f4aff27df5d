import { closeRoutes, isRouteOpen, ROUTE_NAME_MAP } from '@/navigation';
import { type CheckKind, useCheckStore } from './store/useCheckStore';

const CHECKOUTS = [ROUTE_NAME_MAP.THSR_BNB_PRE_CHECK, ROUTE_NAME_MAP.CHECK, ROUTE_NAME_MAP.SUB_ORDER_CHECK];

const RAIL_ADD_ON_CHECKOUT = [ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK, ROUTE_NAME_MAP.THSR_UPSELLING_CHECK];

const PAYMENTS = [ROUTE_NAME_MAP.PAYMENT, ROUTE_NAME_MAP.BALANCE_PAYMENT, ROUTE_NAME_MAP.TAP_PAY_THIRD_PARTY_PAYMENT];

/**
 * For a product's page, just before it opens checkout. A link may have led here from another booking. That one ends, or
 * this product would be booked with its answers, its ticked terms and its price.
 */
export function beginCheckout(kind: CheckKind): void {
  endOpenPayment();
  closeRoutes(CHECKOUTS);
  useCheckStore.setState(kind);
}

/**
 * Just before another payment is led to. A link may have led here from an order's payment, and the store holds only one.
 * That one ends, with the checkout below it, which has made its order and can make no other. Without an open payment, a
 * half-filled checkout stays.
 */
export function endOpenPayment(): void {
  const hasMadeOrder = isRouteOpen(ROUTE_NAME_MAP.PAYMENT);
  closeRoutes(hasMadeOrder ? [...PAYMENTS, ...CHECKOUTS, ...RAIL_ADD_ON_CHECKOUT] : PAYMENTS);
}
