import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { envConfig, openInAppBrowser } from '@/core/config';
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import type { MemberOrderDetail, UpsellingOfferMap } from '@/data/http';
import { askAgain, isLost } from '@/data/queryClient';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { useAppSelector } from '@/data/store';
import { PackageInfo } from '@/features/checkout/blocks/PackageInfo';
import { MemberOrderPriceBreakdown } from '@/features/pricing/blocks/MemberOrderPriceBreakdown';
import {
  MemberLodgingVoucherNotice,
  MemberOrderReceipt,
  MemberOrderSpecialRequest,
} from '@/features/pricing/blocks/orderNotes';
import { RefundPolicy } from '@/features/pricing/blocks/RefundPolicy';
import { RefundPrice } from '@/features/pricing/blocks/RefundPrice';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { type FlashMessageHandle, FlashMessageLayer } from '@/ui/widgets/FlashMessageLayer';
import { LoadFailure } from '@/ui/widgets/LoadFailure';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { MemberOrderBnbInfo } from '../blocks/MemberOrderBnbInfo';
import { MemberOrderBnbInfoContact } from '../blocks/MemberOrderBnbInfoContact';
import { MemberOrderReservationInfo } from '../blocks/MemberOrderReservationInfo';
import { MemberOrderUpsellingLinkSection } from '../blocks/MemberOrderUpsellingLinkSection';
import { useMemberOffers, useMemberOrder, useMemberOrderParams } from '../blocks/memberOrder';
import { ORDER_PHASES } from '../blocks/orderStatus';
import { useReportedOffers } from '../blocks/useReportedOffers';
import { AddOnOffers } from '../detail/AddOnOffers';
import { MemberOrderNotice } from '../detail/MemberOrderNotice';
import { MemberOrderRatePlanInfo } from '../detail/MemberOrderRatePlanInfo';
import { MemberOrderRoomReservationInfo } from '../detail/MemberOrderRoomReservationInfo';
import { openProduct } from '../detail/openProduct';
import { getPolicyChoices } from '../detail/policyChoices';
import { RailNotice, RailPassengers, RailTickets } from '../detail/RailBundleSections';
import { TravellerSections } from '../detail/TravellerSections';
import { ESimCertificateDetail } from '../esim/ESimCertificateDetail';
import { OrdersLogin } from '../OrdersLogin';
import { UpsellingOrderDetail } from '../rail/UpsellingOrderDetail';
import { ButtonBand, Scroller, Wrapper } from './OrderDetail.styles';

/** One order of the member, from where it stands to what cancelling it costs. */
export function OrderDetail() {
  const { orderId, from } = useMemberOrderParams();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const order = useMemberOrder(orderId);
  const { data: offers } = useMemberOffers(orderId);
  useReportedOffers(offers, 'orderDetail');

  const status = order.isFetching ? undefined : order.data?.orderStatus;
  useEffect(() => {
    // Read anew, the list begins at its top: only when the card that led here told of another state.
    if (!status || !from || status === from) return;
    askAgain(['OrderList']);
    askAgain(['OrderCount']);
  }, [status, from]);

  if (order.isFetching) return <NativeLoading />;
  // Asked for anew, as on another day, an order stays in sight when no answer comes: it may be what a front desk asks for.
  const isRefused = order.isError && !isLost(order.error);
  if (isRefused || !order.data) return isLoggedIn ? <LoadFailure onRetry={order.refetch} /> : <OrdersLogin />;

  function cancel({ orderId, bnb, orderStatus, cancelable }: MemberOrderDetail) {
    const isCancelableHere = orderStatus === ORDER_TYPES.CONFIRMING && cancelable;
    if (getBnbTypeFlags(bnb.bnbType).isTHSRBnb && !isCancelableHere) {
      openInAppBrowser(envConfig.THSR_CANCEL_FORM_URL);
      return;
    }
    navigate(ROUTE_NAME_MAP.ORDER_CANCEL, { orderId, from });
    ZuRivivere.logEvent('order_cancel');
  }

  return (
    <Sections
      order={order.data}
      offers={offers}
      refetchOrderDetail={order.refetch}
      onCancelPress={() => cancel(order.data)}
    />
  );
}

type SectionsProps = {
  order: MemberOrderDetail;
  offers?: UpsellingOfferMap;
  refetchOrderDetail: () => void;
  onCancelPress: () => void;
};

function Sections({ order, offers, refetchOrderDetail, onCancelPress }: SectionsProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { setOrderStatus } = useMemberOrderParams();
  const flashMessageRef = useRef<FlashMessageHandle>(null);

  const { bnb, orderStatus, amount } = order;
  const parent = order.parentOrder?.bnb;
  const isUsimsa = bnb.partnerNameHash === PARTNER_NAME_HASH.Usimsa;
  const { isActivity, isTHSRBnb, isTHSRUpselling } = getBnbTypeFlags(bnb.bnbType, bnb.isActivity);
  const isPackageMode = bnb.isPackageMode === true;
  const isNotCanceled = ORDER_PHASES.ORDER_INCLUDING_PAST.has(orderStatus);
  const isOver = orderStatus === ORDER_TYPES.PAST || orderStatus === ORDER_TYPES.CANCELED;
  const policy = (
    <RefundPolicy order={order} onCancelPress={onCancelPress} upselling={offers} {...getPolicyChoices(order)} />
  );

  if (isTHSRUpselling) {
    return (
      <UpsellingOrderDetail
        orderDetail={order}
        orderId={order.orderId}
        refetchOrderDetail={refetchOrderDetail}
        setOrderStatus={setOrderStatus}
      />
    );
  }

  return (
    <Wrapper testID="order-detail">
      <Scroller contentContainerStyle={{ paddingBottom: bottom }}>
        <MemberOrderBnbInfo
          data={order}
          flashMessageRef={flashMessageRef}
          refetchOrderDetail={refetchOrderDetail}
          setOrderStatus={setOrderStatus}
          coverImage={bnb.coverImage?.lg?.[0]}
        />
        {!!parent?.name && (
          <MemberOrderUpsellingLinkSection
            bnbName={parent.name}
            navToViewPage={() => openAgain({ ...parent, isActivity: getBnbTypeFlags(parent.bnbType).isActivity })}
          />
        )}
        <MemberOrderReservationInfo data={order} />
        {!isActivity && <MemberOrderRoomReservationInfo data={order} />}
        {!!isPackageMode && (
          <PackageInfo
            combinationOption={{ ...amount.combinationOption, ...order.combinationOption }}
            packageInfo={order.package ?? {}}
            isShowSubTitle
          />
        )}
        {!getBnbTypeFlags(bnb.bnbType).isGroup && !isTHSRBnb && !isPackageMode && (
          <MemberOrderRatePlanInfo data={order} />
        )}
        {!!isTHSRBnb && <RailTickets order={order} />}
        {isUsimsa && orderStatus !== ORDER_TYPES.CANCELED && (
          <ESimCertificateDetail esims={order.esims} orderStatus={orderStatus} flashMessageRef={flashMessageRef} />
        )}
        <MemberOrderPriceBreakdown data={order} />
        {!!isNotCanceled && <MemberOrderReceipt bnb={bnb} ubn={order.ubn} />}
        {!!isTHSRBnb && <RailPassengers order={order} />}
        <TravellerSections order={order} />
        {!!isNotCanceled && (
          <>
            <MemberOrderSpecialRequest specialRequest={order.specialRequest} />
            {isPaidByVoucher(order) && <MemberLodgingVoucherNotice />}
            <AddOnOffers order={order} offers={offers} />
            <MemberOrderNotice rtx={order.rtx} specialNotices={order.houseRule?.specialNotices} isUsimsa={isUsimsa} />
          </>
        )}
        {!!isTHSRBnb && <RailNotice />}
        {!!isNotCanceled && <MemberOrderBnbInfoContact bnb={bnb} flashMessageRef={flashMessageRef} />}
        {ORDER_PHASES.ORDER_BEFORE_PAST.has(orderStatus) && policy}
        {orderStatus === ORDER_TYPES.CANCELED && <RefundPrice data={order} />}
        {!!isOver && (
          <ButtonBand>
            <Button isFluid testID="order-book-again" onPress={() => openAgain({ ...bnb, isActivity })}>
              {t('member.book_again')}
            </Button>
          </ButtonBand>
        )}
      </Scroller>
      <FlashMessageLayer ref={flashMessageRef} bottom={bottom + 16} />
    </Wrapper>
  );
}

function openAgain(product: Parameters<typeof openProduct>[0]) {
  ZuRivivere.logEvent('order_book_again');
  openProduct(product);
}

const isPaidByVoucher = ({ amount: { coupon } }: MemberOrderDetail): boolean =>
  coupon != null && !Array.isArray(coupon) && coupon.isLodgingVoucher === true;
