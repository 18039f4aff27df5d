/*
 * Supplies the rail parts of an order's detail page: tickets, passengers and a fixed notice. The
 * first two read the order's thsr data and render nothing when their part is missing, so a caller
 * need not check first. The notice takes no order and is always drawn.
 */
import type { MemberOrderDetail } from '@/data/http';
import { calculateFreeChildCount } from '@/data/rules/rail';
import { THSROrderNotification } from '@/features/rail-tickets/blocks/THSROrderNotification';
import { ReadMore } from '@/ui/widgets/ReadMore';
import { ORDER_PHASES } from '../blocks/orderStatus';
import { OrderTicketInfo } from '../rail/OrderTicketInfo';
import { THSRConsumerInfo } from '../rail/THSRConsumerInfo';
import { THSRTicketCredential } from '../rail/THSRTicketCredential';
import { NoticeBand } from '../screens/OrderDetail.styles';
import { TRAVELLERS_FOLD } from './TravellerSections';

type RailProps = { order: MemberOrderDetail };

/** The ticket codes and the trains of a stay that was booked with rail tickets. */
export function RailTickets({ order: { orderStatus, thsr } }: RailProps) {
  // Both directions are required; with only one of them, neither codes nor trains are shown.
  if (!thsr?.outbound || !thsr.inbound) return null;
  // The codes depend on the phase of the order, while the trains show in every phase. A missing
  // child count is taken as 0.
  const { outbound, room, voucher } = thsr;
  return (
    <>
      {ORDER_PHASES.ORDER_BEFORE_PAST.has(orderStatus) && <THSRTicketCredential voucher={voucher} />}
      <OrderTicketInfo thsr={thsr} freeChildCount={calculateFreeChildCount(outbound.tickets?.child ?? 0, room)} />
    </>
  );
}

/** For whom the tickets are. */
export function RailPassengers({ order }: RailProps) {
  // The fold comes from TRAVELLERS_FOLD, so changing its height or event names there changes this
  // list too.
  if (!order.thsr?.passengers) return null;
  return (
    <ReadMore {...TRAVELLERS_FOLD}>
      <THSRConsumerInfo order={order} />
    </ReadMore>
  );
}

/** What holds for these tickets. */
export function RailNotice() {
  return (
    <NoticeBand>
      <THSROrderNotification />
    </NoticeBand>
  );
}
