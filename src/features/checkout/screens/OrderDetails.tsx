import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import type { OrderPaymentDetail } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { flattenTHSRTicketInfo, isBookingDateExceedLimit } from '@/data/rules/rail';
import { useAppSelector } from '@/data/store';
import { THSR_BNB_PRE_CHECK_PAGE } from '@/data/store/useThsrCriteriaStore';
import { CheckInInstruction } from '@/features/pricing/blocks/CheckInInstruction';
import { PackageRefundPolicy } from '@/features/pricing/blocks/PackageRefundPolicy';
import { PriceBreakdown } from '@/features/pricing/blocks/PriceBreakdown';
import { RefundPolicy } from '@/features/pricing/blocks/RefundPolicy';
import { THSRBnbRefundPolicy } from '@/features/pricing/blocks/THSRBnbRefundPolicy';
import { THSRTicketInfo } from '@/features/rail-tickets/blocks/THSRTicketInfo';
import { useRouteParams } from '@/navigation';
import type { OrderDetailParams } from '../blocks/orderDetailParams';
import { PackageInfo } from '../blocks/PackageInfo';
import { RatePlanInfo } from '../blocks/RatePlanInfo';
import { summarizeMadeOrder, summarizePlannedOrder } from '../getOrderSummary';
import { OrderInfo } from '../OrderInfo';
import { Container, THSRBookingTooEarlyMessage } from './OrderDetails.styles';

/** All about the booking that is being made or paid. */
export function OrderDetails() {
  const params = useRouteParams('OrderDetail');
  const { page, isActivity = false, isCruise = false, isTHSRBnb = false } = params;
  const madeOrder = useAppSelector(({ order }) => order.orderPaymentDetail);
  const { bottom } = useSafeAreaInsets();
  // The payment's order may be closed while its summary is still sliding out.
  if (page === 'payment' && !madeOrder.bnb) return null;

  const { bnb, order, amount, isPackageMode, combinationOption, packageInfo, ...summary } =
    page === 'payment' ? summarizeMadeOrder(madeOrder as OrderPaymentDetail) : summarizePlannedOrder(params);
  const { partnerNameHash, bnbTypeId } = bnb;
  const isGroup = bnbTypeId === BNB_TYPE.GROUP;

  function renderRefundTerms() {
    if (isPackageMode) return <PackageRefundPolicy />;
    if (isTHSRBnb) return <THSRBnbRefundPolicy />;
    return <RefundPolicy order={order} isGroup={isGroup} bnbTypeId={bnbTypeId} />;
  }

  return (
    <Container testID="order-details" $hasHomeIndicator={bottom > 0}>
      <OrderInfo
        bnb={bnb}
        room={summary.room}
        order={order}
        isActivity={isActivity}
        isGroup={isGroup}
        isPackageMode={isPackageMode}
        packageInfo={packageInfo}
        ratePlan={summary.ratePlan}
      />
      {!!isPackageMode && <PackageInfo combinationOption={combinationOption} packageInfo={packageInfo} />}
      {!!amount && !isGroup && !isTHSRBnb && !isPackageMode && (
        <RatePlanInfo
          partnerNameHash={partnerNameHash}
          order={order}
          amount={amount}
          isActivity={isActivity}
          bnbTypeId={bnbTypeId}
        />
      )}
      {!!isTHSRBnb && params.thsrInfo && <RailTickets {...params.thsrInfo} />}
      {!!amount && page !== THSR_BNB_PRE_CHECK_PAGE && (
        <PriceBreakdown
          combinationOption={combinationOption}
          order={order}
          amount={amount}
          isActivity={isActivity}
          partnerNameHash={partnerNameHash}
          isGroup={isGroup}
          isCruise={isCruise}
          isTHSRBnb={isTHSRBnb}
          thsrOriginPrice={summary.thsrOriginPrice}
          thsrFinalPrice={summary.thsrFinalPrice}
          packageInfo={packageInfo}
          isPackageMode={isPackageMode}
        />
      )}
      {renderRefundTerms()}
      {partnerNameHash === PARTNER_NAME_HASH.Halcyra && <CheckInInstruction order={order} bnb={bnb} />}
    </Container>
  );
}

/** The trains and tickets of a stay that is sold with them. */
function RailTickets({ outbound, inbound, freeChildCount }: NonNullable<OrderDetailParams['thsrInfo']>) {
  const { t } = useLocale();
  return (
    <THSRTicketInfo
      outbound={outbound && flattenTHSRTicketInfo(outbound)}
      inbound={inbound && flattenTHSRTicketInfo(inbound)}
      isOverBookableDay={isBookingDateExceedLimit(outbound?.departureDate, inbound?.departureDate)}
      freeChildCount={freeChildCount}
    >
      <THSRBookingTooEarlyMessage>{t('check.train.info_29_rule_message')}</THSRBookingTooEarlyMessage>
    </THSRTicketInfo>
  );
}
