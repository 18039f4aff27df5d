/*
 * Shows the chosen trains and their price from the route's parameters alone, without a request of
 * its own. The shared detail frame gets the property and the passenger and ticket counts, with the
 * trips in one block and the price in the next.
 */
import type { getTHSRUpsellingCheckOrderDetails } from '@/data/rules/rail';
import { BlockSpace } from '@/features/orders/blocks/addOnOrder.styles';
import { THSRPriceBreakdown } from '@/features/pricing/blocks/THSRPriceBreakdown';
import { THSRTicketInfo } from '@/features/rail-tickets/blocks/THSRTicketInfo';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { BaseTHSRUpsellingDetail } from '../BaseTHSRUpsellingDetail';

/**
 * Follows the return type of the rule that builds the details, less its empty result, so a caller
 * has to rule out null before it navigates here.
 */
export type THSRUpsellingCheckDetailParams = NonNullable<ReturnType<typeof getTHSRUpsellingCheckOrderDetails>>;

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    THSRUpsellingCheckDetail: THSRUpsellingCheckDetailParams;
  }
}

/** The trains that are being added to an order, and what they cost. */
export function THSRUpsellingCheckDetail() {
  // A null couponDetails is turned into undefined before it reaches the price breakdown.
  const { bnb, couponDetails, currency, thsrPrice, thsrUpsellingInfo } = useRouteParams(
    ROUTE_NAME_MAP.THSR_UPSELLING_CHECK_DETAIL,
  );
  const { inbound, outbound, passengerCount, ticketCount } = thsrUpsellingInfo;
  return (
    <BaseTHSRUpsellingDetail bnb={bnb} passengerCount={passengerCount} ticketCount={ticketCount}>
      <BlockSpace>
        <THSRTicketInfo inbound={inbound} outbound={outbound} />
      </BlockSpace>
      <BlockSpace>
        <THSRPriceBreakdown
          currency={currency}
          couponDetails={couponDetails ?? undefined}
          isTHSRUpselling
          thsrPrice={thsrPrice}
        />
      </BlockSpace>
    </BaseTHSRUpsellingDetail>
  );
}
