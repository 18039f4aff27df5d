import type { MemberOrderDetail } from '@/data/http';
import { THSR_OVER_BOOKABLE_DAY_TRAIN_NO } from '@/data/rules/rail';
import { MemberOrderPriceBreakdown } from '@/features/pricing/blocks/MemberOrderPriceBreakdown';
import { OrderSummaryHeader } from './blocks/OrderSummaryHeader';
import { THSRScheduleCard } from './blocks/THSRScheduleCard';
import { getThsrTicketType } from './cardFacts';
import { WhiteSection } from './screens/OrderDetail.styles';

type RailAddOnProps = {
  order: MemberOrderDetail;
  refetchOrderDetail: () => void;
  setOrderStatus?: (status: string) => void;
};

/** Rail tickets that were added to an order: which trains, and what they cost. */
export function RailAddOn({ order, refetchOrderDetail, setOrderStatus }: RailAddOnProps) {
  return (
    <>
      <OrderSummaryHeader
        data={order}
        refetchOrderDetail={refetchOrderDetail}
        setOrderStatus={setOrderStatus}
        isUpsellingItem
      />
      <RailTrips order={order} />
      <MemberOrderPriceBreakdown data={order} />
    </>
  );
}

/** By which trains the guests of an order travel, once these are known. */
export function RailTrips({ order }: { order: MemberOrderDetail }) {
  const trips = getThsrTicketType(order.thsr).filter(({ trainNo }) => trainNo !== THSR_OVER_BOOKABLE_DAY_TRAIN_NO);
  if (trips.length === 0) return null;
  return (
    <WhiteSection testID="order-rail-trips">
      {trips.map(({ tickets: _, ...trip }, index) => (
        <THSRScheduleCard key={index} orderStatus={order.orderStatus} {...trip} />
      ))}
    </WhiteSection>
  );
}
