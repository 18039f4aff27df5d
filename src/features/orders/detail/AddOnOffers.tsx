/*
 * Collects the offers that can still join a member's order and hands them to OrderUpselling, which
 * draws them. The first rail ticket in the offer map is turned into a card by getRailCard,
 * combining the ticket's sales status with the order's status and dates. Pressing that card runs
 * addRailTickets, which reports the choice, ends an open payment and only then moves on to the
 * pre-check screen.
 */
import { useLocale } from '@/core/locale';
import { inDays } from '@/core/time';
import { BNB_TYPE } from '@/core/utils';
import { endOpenPayment } from '@/data/beginCheckout';
import type { MemberOrderDetail, UpsellingOfferMap } from '@/data/http';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { getTHSRUpsellingStatus } from '@/data/rules/rail';
import { navigate, ROUTE_NAME_MAP, useDeed, useScreen } from '@/navigation';
import { OrderUpselling } from '../blocks/OrderUpselling';
import { reportChosenOffer } from '../upselling/useOpenOffer';

const LISTED_STATUSES: readonly string[] = [ORDER_TYPES.CONFIRMING, ORDER_TYPES.SUCCESS, ORDER_TYPES.DEPOSIT];

/** What can still be added to a member's order. */
export function AddOnOffers({ order, offers }: { order: MemberOrderDetail; offers?: UpsellingOfferMap }) {
  // Rail tickets are sold until a certain hour, so each drawing looks at the clock.
  'use no memo';
  const { t } = useLocale();
  const screen = useScreen();
  const { orderId, orderStatus, checkInDate, checkOutDate } = order;
  // Only the first rail ticket counts. A missing map or list leaves `ticket` undefined, and
  // getRailCard then returns no card.
  const [ticket] = offers?.[BNB_TYPE.THSR_UPSELLING] ?? [];

  const [addRailTickets] = useDeed(async () => {
    const choice = { id: ticket?.id, bnbTypeId: BNB_TYPE.THSR_UPSELLING, curViewType: 'orderDetail' } as const;
    // The order matters: an unsuccessful report stops here without asking for the screen, and a
    // screen that does not come back to the front stops the navigation.
    if (!(await reportChosenOffer(choice)) || !(await screen.whenInFront())) return;
    endOpenPayment();
    navigate(ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK, { orderId });
  });

  function getRailCard() {
    if (!ticket) return undefined;
    const status = getTHSRUpsellingStatus(
      checkInDate,
      checkOutDate,
      ticket.outbound?.remaining,
      ticket.inbound?.remaining,
    );
    const isBooked = orderStatus === ORDER_TYPES.SUCCESS || orderStatus === ORDER_TYPES.PAST;
    // Equality counts as over, so the message already goes on the check-out date itself.
    const isStayOver = inDays(0) >= checkOutDate;
    // The status is spread first, so the fields named below win over any of the same name in it.
    return {
      ...status,
      description: t(isBooked ? 'success.block.add.on_des2' : 'order_detail_add_on_des'),
      shouldShowUpsellingButton: isBooked,
      handleTHSRUpsellingOnPress: addRailTickets,
      isShowMessage: !isStayOver && !status.isReachUpsellingLimit,
      tagText: ticket.bnbTypeName,
    };
  }

  return (
    <OrderUpselling
      offerMap={offers}
      isListed={LISTED_STATUSES.includes(orderStatus)}
      rail={getRailCard()}
      orderId={orderId}
      activityStartDate={checkInDate}
      email={order.member?.email ?? ''}
      curViewType="orderDetail"
    />
  );
}
