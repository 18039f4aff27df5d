import type { CreatedOrder } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { releaseTempQuota } from '@/data/store/order';
import { keysInFront, type OwnScreen, wayTo } from '@/navigation';

/**
 * Call it when a guest sends an order from a step of `checkout`, and what it returns once the order is made. That answers
 * whether the guest still waits there. On a slow server they may have left, or gone back a step to change something: then
 * it also gives the order's rooms back, which their next try may need.
 */
export function watchGuest(checkout: OwnScreen) {
  const step = keysInFront().at(-1)!;

  return async ({ orderId, finalPayment, paymentToken }: CreatedOrder): Promise<boolean> => {
    markOrdersStale();
    const isInFront = await checkout.whenInFront();
    // What costs nothing is booked already.
    if (finalPayment === 0 || (isInFront && wayTo(step).length > 0)) return isInFront;
    await releaseTempQuota({ orderId, token: paymentToken });
    return false;
  };
}
