import type { RefundPolicyRule } from '@/data/http';

type Booking = {
  bnbId: number | string;
  roomCount: number;
  /** As the guest saw it; checkout tells them when its own differs. */
  originalTotalPriceFromView: number | undefined;
  /** The order that the product is added to. */
  parentOrderId?: string;
};

/** Dates are "YYYY-MM-DD", and a child is its age. */
type Criteria = { checkinDate: string; adult: number; child: number[] };

/** A package, departure or cabin in one of its rate plans. */
type PlanBooking = Booking & {
  criteria: Criteria & { checkoutDate: string; roomQuantity: number };
  roomId: number;
  ratePlanId: number | string;
  refundPolicy?: RefundPolicyRule[];
  /** Of a cruise. */
  coupon?: string;
};

/** A package that the guest has put together: sold as whole units, or by tickets. */
type ModuleBooking = Booking & {
  criteria: Criteria & { activityStartDate: string };
  packageId: number;
  combinationOptionId: string;
  singleCount: number | null;
  singleCountUnit?: number;
  ticketCount: { id: number; count: number }[] | null;
};

/** What an activity, tour or cruise opens checkout with. */
export type ActivityCheckParams = PlanBooking | ModuleBooking;
