import type { OrderAmount, OrderPreview, RefundPolicyRule } from '@/data/http';
import type { ThsrCriteria } from '@/data/store/useThsrCriteriaStore';
import type { getOrderDetailThsrInfo } from '../checkoutFacts';
import type { CheckProduct, CheckRoom } from '../form/checkRecords';
import type { CheckRouteParams } from './checkRouteParams';

/** What the summary of an order is opened with, while the order is being made or paid. */
export interface OrderDetailParams {
  /** "check", "payment" or `THSR_BNB_PRE_CHECK_PAGE` */
  page?: string;
  isActivity?: boolean;
  isCruise?: boolean;
  isTHSRBnb?: boolean;
  thsrInfo?: ReturnType<typeof getOrderDetailThsrInfo>;

  // The rest says what is booked. The payment screen leaves it out: the order in the store knows.

  thsrCriteria?: Partial<ThsrCriteria>;
  criteria?: CheckRouteParams['criteria'];
  order?: {
    bnbId?: number | string;
    roomId?: number | string;
    checkInTime?: string;
    checkInTimeRange?: string;
    checkinDate?: string;
    checkoutDate?: string;
    roomQuantity?: number;
  };
  roomCount?: number;
  bnb?: CheckProduct;
  room?: Pick<CheckRoom, 'name' | 'images' | 'groupType' | 'extraPeople'>;
  /** `items` are ready texts. */
  ratePlan?: { name?: string; isDefault?: boolean; items?: string[] };
  orderPreview?: Partial<OrderPreview> & { amount?: OrderAmount; refundPolicyRules?: RefundPolicyRule[] };
  [alsoPassed: string]: unknown;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The order stack has a screen of its own under this name, which takes an `orderId`. */
    OrderDetail: OrderDetailParams;
  }
}
