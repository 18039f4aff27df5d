import type { OrderAmount, OrderPaymentDetail } from '@/data/http';

/** What an order is paid with. */
export interface OrderPayment {
  id: string;
  /** In the payment currency. */
  finalPayment: number;
  paymentUrl?: string;
  paymentToken: string;
  /** The card's verification page, or the wallet's payment address. */
  redirectUrl?: string;
  thirdPartyService?: string;
}

export type PaymentErrorType = number | string;

export interface OrderState {
  orderPayment: Partial<OrderPayment> | null;
  /** The ways to pay now. What stands only in `orderPaymentAllMethods` is shown disabled. */
  orderPaymentChannelList: string[];
  orderPaymentAllMethods: string[];
  orderPaymentDetail: Partial<OrderPaymentDetail>;
  orderPaymentAmount: Partial<OrderAmount>;
  isCreatingOrder: boolean;
  isCreatingOrderFailed: boolean;
  isOrderPaid: boolean;
  /** A card payment waits for the bank's verification page. */
  isOrder3DS: boolean;
  /** A wallet payment is accepted and waits for the wallet. */
  isThirdPartyOrder: boolean;
  /** Why the last payment failed or was cancelled. */
  paymentErrorType: PaymentErrorType | null;
  /** Counts payments and orders, so that an answer which comes too late can't speak for the next one. */
  attempt: number;
}
