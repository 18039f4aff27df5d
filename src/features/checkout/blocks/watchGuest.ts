import type { CreatedOrder } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { releaseTempQuota } from '@/data/store/order';
import { keysInFront, type OwnScreen, wayTo } from '@/navigation';

/**
 * As a guest sends an order from a step of `checkout`. Gives a function that takes the order once it is made: true while
 * the guest still waits for it. On a slow server they may have left, or gone back a step to change something: then it
 * gives back the rooms, which their next try may need, and answers false.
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
