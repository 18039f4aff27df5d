import type { MemberOrderDetail } from '@/data/http';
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
      <WhiteSection>
        {getThsrTicketType(order.thsr).map(({ tickets: _, ...leg }, index) => (
          <THSRScheduleCard key={index} orderStatus={order.orderStatus} {...leg} />
        ))}
      </WhiteSection>
      <MemberOrderPriceBreakdown data={order} />
    </>
  );
}
