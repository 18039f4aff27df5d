import type { CheckoutCoupon } from './coupons.types';

/** The tickets of one trip by type. */
export interface THSRTicketCounts {
  adult: number;
  child: number;
  senior: number;
  disabled: number;
}

interface TripFields {
  departureStation: number;
  destinationStation: number;
  departureDate: string;
  departureTime?: string;
  arrivalTime?: string;
  trainClass: string;
  trainNo: string;
}

/** A trip as orders hold it, its ticket counts apart. */
export interface THSRLeg extends TripFields {
  tickets: THSRTicketCounts;
}

/** A trip as the forms hold it, its ticket counts among its own fields. */
export interface THSRTripPayload extends TripFields, THSRTicketCounts {}

export interface THSRItinerary {
  outbound: THSRTripPayload | null;
  inbound: THSRTripPayload | null;
}

export interface THSRTicketCodes {
  code?: string;
  outbound?: string;
  inbound?: string;
}

export interface THSRPreCheckReply {
  bnbStationIds: number[];
  /** Binds the later train, price and order requests to this check. */
  token: string;
}

export interface THSRUpsellingPreCheckReply extends THSRPreCheckReply {
  outbound?: { remaining?: number };
  inbound?: { remaining?: number };
}

export interface THSRTrainData {
  trainNo: string;
  trainClass: string;
  departureTime: string;
  arrivalTime: string;
  duration: { hour: number; minute: number };
}

export interface THSRTrainListReply {
  trainDataList?: THSRTrainData[];
}

export interface THSRPriceReply {
  price: number;
}

export interface THSRUpsellingPreview {
  token: string;
  originPrice: number;
  finalPrice: number;
  currency: string;
  activityContract?: string;
  coupon?: CheckoutCoupon;
}
