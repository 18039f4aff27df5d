import type { CreatedOrder } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { releaseTempQuota } from '@/data/store/order';
import { keysInFront, type OwnScreen, wayTo } from '@/navigation';

/**
 * As a guest sends an order from a step of `checkout`. Gives a function for the order that was made: true while they
 * still wait for it. On a slow server they may have left, or gone back a step to change something. Nobody pays that
 * order, and it would keep its rooms from their next try, so it gives these back and answers false.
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
