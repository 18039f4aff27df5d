import type { OrderPayment } from '@/data/store/order';
import type { SummaryProps } from '@/features/checkout/blocks/Summary';
import type { RouteName } from '@/navigation';
import type { CardFields } from './card/cardRules';
import type { Warnings } from './card/useCardForm';

/** The screens on the way to a paid order, to which nobody should come back afterwards. */
export const PAYMENT_STEPS: readonly RouteName[] = [
  'Check',
  'SubOrderCheck',
  'THSRUpsellingPreCheck',
  'THSRUpsellingCheck',
  'Payment',
  'PrePayment',
];

/** What the payment screen had on it. Neither the card's number nor its security code is ever kept. */
export interface SavedPaymentState {
  cardInfo: Omit<CardFields, 'cardNumber' | 'cardCcv'>;
  creditChannel: string;
  isModalVisible: boolean;
  isPaymentLoading: boolean;
  isSubmit: boolean;
  modalMessage: object;
  paymentType: string;
  warningMessage: Warnings;
}

export interface PaymentParams {
  bnb?: SummaryProps['bnb'] & { id?: number | string; isActivity?: boolean; isGroup?: boolean };
  room?: SummaryProps['room'];
  ratePlan?: SummaryProps['ratePlan'];
  /** Counts only while the store holds no order to pay. */
  orderPayment?: Partial<OrderPayment>;
  isFromProperty?: boolean;
  upsellingType?: number;

  // A wallet that opened the app anew says how it went.
  channel?: string;
  message?: string;
  /** Only a screen that was built anew from what was saved has it. */
  prevState?: Partial<SavedPaymentState>;

  /** The header's cross calls it; the screen sets it. */
  handleCancelOrderPress?: () => void;
  [alsoPassed: string]: unknown;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Payment: PaymentParams;
    PrePayment: { vendor?: string; channel?: string; message?: string; title?: string };
    Success: { orderPayment?: { id?: string; paymentToken?: string }; isFromProperty?: boolean };
    BalancePayment: {
      orderId: string;
      refetchOrderDetail?: () => void;
      /** Selects a tab of the order list. */
      setOrderStatus?: (status: string) => void;
      title?: string;
    };
    TapPayThirdPartyPayment: {
      orderPayment?: Partial<OrderPayment>;
      channel?: string;
      /** The header's cross calls it; the screen sets it. */
      handleCancelTransaction?: () => void;
    };
    ApplePayInstruction: { instructionKey?: string };
    PaymentRestriction: { instructionKey?: string };
  }
}
