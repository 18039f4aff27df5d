import type { RefundPolicyRule, THSRItinerary } from '@/data/http';
import type { THSRGuestRoom } from '@/data/rules/rail';
import type { SearchQuery } from '@/data/store/search/searchTypes';

/** The rail part of a stay sold together with tickets. */
export interface CheckThsrInfo {
  itinerary: Partial<THSRItinerary>;
  /** Binds the order to the trains that were checked. */
  token: string;
  price: number;
  freeChildCount?: number;
}

/** What a product page opens checkout with, after it told `beginCheckout` the kind of product. */
export interface CheckRouteParams {
  criteria: {
    /** "YYYY-MM-DD"; an activity's first and last day. */
    checkinDate?: string;
    checkoutDate?: string;
    activityStartDate?: string | null;
    adult?: number;
    /** One age a child. */
    child?: (number | string)[];
    roomQuantity?: number;
    thsrGuests?: THSRGuestRoom[];
  };
  searchQuery?: SearchQuery;
  bnbId?: number | string;
  /** The room, package, tour or cabin. */
  roomId?: number;
  ratePlanId?: number | string;
  roomCount?: number;
  /** The prices and refund terms that the product page showed; a preview that differs is told to the guest. */
  originalTotalPriceFromView?: number;
  discountPrice?: number;
  refundPolicy?: RefundPolicyRule[];
  rtxSessionId?: string | null;
  isFromProperty?: boolean;
  coupon?: string;
  lv?: number | string;
  lodgingVoucherId?: number | string;
  packageId?: number;
  combinationOptionId?: string;
  singleCount?: number | null;
  singleCountUnit?: number;
  ticketCount?: { id: number; count: number }[] | null;
  thsrInfo?: CheckThsrInfo;
  /** The order that an add-on is booked onto; empty when the guest types it. */
  parentOrderId?: string;
  /** The first step was returned to from the second. */
  isFromCheckIn?: boolean;
  /** The second step found a field of the first one wrong. */
  hasErrors?: boolean;
}

/**
 * The nights, rooms and guests of a stay sold with rail tickets, as they were when the guest pressed "Book". The store
 * that its page takes them from goes on with every later search.
 */
export function getThsrCriteria({ criteria, roomCount = 1 }: Pick<CheckRouteParams, 'criteria' | 'roomCount'>) {
  const { checkinDate = '', checkoutDate = '', thsrGuests = [] } = criteria;
  return { checkInDate: checkinDate, checkOutDate: checkoutDate, roomQuantity: roomCount, thsrGuests };
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Check: CheckRouteParams;
    SubOrderCheck: CheckRouteParams;
    // The steps are opened with checkout's own parameters; whoever returns to one names only what is new.
    PersonalInfo: Partial<CheckRouteParams>;
    CheckinInfo: Partial<CheckRouteParams>;
  }
}
