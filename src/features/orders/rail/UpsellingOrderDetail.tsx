import { envConfig, openInAppBrowser } from '@/core/config';
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import type { MemberOrderDetail } from '@/data/http';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { MemberOrderPriceBreakdown } from '@/features/pricing/blocks/MemberOrderPriceBreakdown';
import {
  MemberLodgingVoucherNotice,
  MemberOrderReceipt,
  MemberOrderSpecialRequest,
} from '@/features/pricing/blocks/orderNotes';
import { RefundPrice } from '@/features/pricing/blocks/RefundPrice';
import { THSRUpsellingRefundPolicy } from '@/features/pricing/blocks/THSRUpsellingRefundPolicy';
import { navigate, ROUTE_NAME_MAP, useReplace } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { ReadMore } from '@/ui/widgets/ReadMore';
import { ConsumerBand, NotesBand, Page, RefundBand, Scroller } from '../blocks/addOnOrder.styles';
import { getAddOnCounts } from '../blocks/getAddOnCounts';
import { ORDER_PHASES } from '../blocks/orderStatus';
import { THSRUpsellingBlock } from '../blocks/THSRUpsellingBlock';
import { THSRUpsellingOrderNotification } from '../blocks/THSRUpsellingOrderNotification';
import { MemberOrderConsumerInfo } from '../detail/MemberOrderConsumerInfo';
import { OrderSummaryHeader } from '../detail/OrderSummaryHeader';
import { OrderHistory } from './OrderHistory';
import { OrderTicketInfo } from './OrderTicketInfo';
import { THSRConsumerInfo } from './THSRConsumerInfo';
import { THSRTicketCredential } from './THSRTicketCredential';

type UpsellingOrderDetailProps = {
  orderDetail: MemberOrderDetail;
  /** The number that the page was opened with. */
  orderId: string;
  refetchOrderDetail: () => void;
  /** Selects a tab of the order list. */
  setOrderStatus?: (status: string) => void;
};

/** The order of rail tickets that were added to another order. */
export function UpsellingOrderDetail({
  orderDetail: order,
  orderId,
  refetchOrderDetail,
  setOrderStatus,
}: UpsellingOrderDetailProps) {
  const { t } = useLocale();
  const replace = useReplace();

  const { orderStatus, bnb, thsr, parentOrder, amount, consumers = [] } = order;
  const { outbound, inbound, voucher, passengers } = thsr ?? {};
  const hasTrip = Boolean(outbound ?? inbound);
  const isBeforePast = ORDER_PHASES.ORDER_BEFORE_PAST.has(orderStatus);
  const isNotCanceled = ORDER_PHASES.ORDER_INCLUDING_PAST.has(orderStatus);
  const coupon = Array.isArray(amount.coupon) ? null : amount.coupon;

  function openParentOrder() {
    if (parentOrder?.id) replace(ROUTE_NAME_MAP.ORDER_DETAIL, { orderId: parentOrder.id });
    else navigate(ROUTE_NAME_MAP.TAB_STACK, { screen: ROUTE_NAME_MAP.INDEX_STACK, params: { screen: 'Index' } });
  }

  function askForRefund() {
    void openInAppBrowser(envConfig.THSR_UPSELLING_CANCEL_FORM_URL);
    ZuRivivere.logEvent('order_cancel');
  }

  return (
    <Page testID="order-detail">
      <Scroller>
        <OrderSummaryHeader
          data={order}
          refetchOrderDetail={refetchOrderDetail}
          setOrderStatus={setOrderStatus}
          isUpsellingItem
        />
        <THSRUpsellingBlock
          isFromOrderDetail
          bnbName={parentOrder?.bnb?.name ?? ''}
          navToMainOrderDetailPage={openParentOrder}
          {...getAddOnCounts({ inbound: inbound?.tickets, outbound: outbound?.tickets })}
        />
        {!!isBeforePast && !!hasTrip && <THSRTicketCredential voucher={voucher} />}
        {!!thsr && !!hasTrip && <OrderTicketInfo thsr={thsr} />}
        <MemberOrderPriceBreakdown data={order} />
        {!!isNotCanceled && (
          <>
            <MemberOrderReceipt bnb={bnb} ubn={order.ubn} />
            <MemberOrderSpecialRequest specialRequest={order.specialRequest} />
            {!!coupon?.isLodgingVoucher && <MemberLodgingVoucherNotice />}
          </>
        )}
        <OrderHistory createdAt={order.createdAt} acceptedAt={order.acceptedAt} />
        {!!passengers && (
          <ReadMore maxHeight={180} isDynamic isCancelBlankPaddingBottom isSmallSizeButtonText>
            <THSRConsumerInfo order={order} />
          </ReadMore>
        )}
        {getBnbTypeFlags(bnb.bnbType, bnb.isActivity).isActivity && consumers.length > 0 && (
          <ConsumerBand>
            <MemberOrderConsumerInfo
              isNeedInfoCollection={bnb.isNeedInfoCollection}
              consumers={consumers}
              infoCollection={order.infoCollection}
              roomName={order.room.name}
              orderId={orderId}
              orderStatus={orderStatus}
            />
          </ConsumerBand>
        )}
        <NotesBand>
          <ReadMore maxHeight={180} isDynamic isCancelBlankPaddingBottom isSmallSizeButtonText>
            <THSRUpsellingOrderNotification isShowMoreButton={false} isHideTextValue={false} />
          </ReadMore>
        </NotesBand>
        {!!isBeforePast && (
          <>
            <THSRUpsellingRefundPolicy />
            <RefundBand>
              <Button
                testID="thsr-upselling-refund"
                type="outline"
                level="secondary"
                size="large"
                isFluid
                onPress={askForRefund}
              >
                {t('member.block.inblock_order_apply_refund')}
              </Button>
            </RefundBand>
          </>
        )}
        {orderStatus === ORDER_TYPES.CANCELED && <RefundPrice data={order} />}
      </Scroller>
    </Page>
  );
}
