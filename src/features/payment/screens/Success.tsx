/*
 * Shows the result of a booking in three layers. Success loads the order and handles waiting and
 * failure, so the layers below it can rely on a loaded order. Outcome derives a status from that
 * order, reports the purchase once it counts as booked, and deals with incomplete and invalid
 * orders. Booking draws the details, choosing its blocks by the kind of stay: rail, package, group
 * or plain. Both inner layers read the route parameters of the Success screen again instead of
 * receiving them as props.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { MEMBER_ENTER_LOGIN_FROM, trackEnteredLoginFrom } from '@/core/tracking';
import { getActivityScreenText, getBnbTypeFlags } from '@/core/utils';
import type { OrderPaymentDetail } from '@/data/http';
import { flattenTHSRTicketInfo, THSR_OVER_BOOKABLE_DAY_TRAIN_NO } from '@/data/rules/rail';
import { store, useAppSelector } from '@/data/store';
import { setLastBookingTime } from '@/data/store/app';
import { PackageInfo } from '@/features/checkout/blocks/PackageInfo';
import { RatePlanInfo } from '@/features/checkout/blocks/RatePlanInfo';
import { promptRating } from '@/features/member-lists/blocks/promptRating';
import { getAddOnCounts } from '@/features/orders/blocks/getAddOnCounts';
import { MemberOrderBnbInfo } from '@/features/orders/blocks/MemberOrderBnbInfo';
import { MemberOrderBnbInfoContact } from '@/features/orders/blocks/MemberOrderBnbInfoContact';
import { MemberOrderReservationInfo } from '@/features/orders/blocks/MemberOrderReservationInfo';
import { MemberOrderUpsellingLinkSection } from '@/features/orders/blocks/MemberOrderUpsellingLinkSection';
import { getOrderStatus, SUCCESS_PAGE_ORDER } from '@/features/orders/blocks/orderStatus';
import { THSRUpsellingBlock } from '@/features/orders/blocks/THSRUpsellingBlock';
import { MemberOrderPriceBreakdown } from '@/features/pricing/blocks/MemberOrderPriceBreakdown';
import { PackageRefundPolicy } from '@/features/pricing/blocks/PackageRefundPolicy';
import { RefundPolicy } from '@/features/pricing/blocks/RefundPolicy';
import { THSRBnbRefundPolicy } from '@/features/pricing/blocks/THSRBnbRefundPolicy';
import { THSRUpsellingRefundPolicy } from '@/features/pricing/blocks/THSRUpsellingRefundPolicy';
import { THSRTicketInfo } from '@/features/rail-tickets/blocks/THSRTicketInfo';
import { navigate, ROUTE_NAME_MAP, useRouteParams, useScreen, useWhenInFront } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { type FlashMessageHandle, FlashMessageLayer } from '@/ui/widgets/FlashMessageLayer';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { OVModal } from '@/ui/widgets/OVModal';
import { handlePaymentErrors, paymentStatus } from '../paymentErrors';
import { AddOnOffers } from '../success/AddOnOffers';
import { ConfirmBlock } from '../success/ConfirmBlock';
import { OrderBnbCheckInfos } from '../success/OrderBnbCheckInfos';
import { sendCEReport, sendSuccessTracking } from '../success/purchaseReports';
import { SuccessAnnoucemet } from '../success/SuccessAnnoucemet';
import { AnnouncementWrap, Buttons, Failure, FailureText, Page, Scroller } from '../success/success.styles';
import { useBookedOrder } from '../success/useBookedOrder';

/**
 * Gives the guest five seconds with the result before the rating prompt comes up.
 */
const RATING_DELAY_MS = 5000;

/**
 * Takes no arguments, so it can serve directly as a press handler and as the callback for invalid
 * orders; being at module level, it also keeps the same identity across renders.
 */
const goHome = () => navigate(ROUTE_NAME_MAP.INDEX, { from: 'Success' });

/** How a booking turned out. */
export function Success() {
  const { orderPayment = {} } = useRouteParams('Success');
  const { t } = useLocale();
  const { order, retry } = useBookedOrder(orderPayment);

  // undefined means the order is still on its way, while null means that loading it failed. The
  // strict comparisons keep the two apart; a loose check here would show the spinner forever after
  // a failure.
  if (order === undefined) {
    return (
      <Page>
        <DotLoading containerStyle={{ marginTop: 8 }} />
      </Page>
    );
  }
  // The guest can load the order again or leave for the index page. Retrying only repeats the
  // lookup through useBookedOrder and starts no payment from here.
  if (order === null) {
    return (
      <Page>
        <Failure testID="success-failure">
          <FailureText>{t('alert.wording.busy_connection_please_try_again')}</FailureText>
          <Button testID="success-retry" size="large" isFluid onPress={retry}>
            {t('alert.button.try_again')}
          </Button>
          <Button type="outline" size="large" isFluid onPress={goHome}>
            {t('success.button.back_to_index')}
          </Button>
        </Failure>
      </Page>
    );
  }
  return <Outcome order={order} />;
}

function Outcome({ order }: { order: OrderPaymentDetail }) {
  const { isFromProperty = false } = useRouteParams('Success');
  const { t } = useLocale();
  const screen = useScreen();
  // Property bookings keep their search in a slice of their own, so the flag from the route
  // decides which criteria go into the tracking and back to the property page.
  const criteria = useAppSelector((state) => state[isFromProperty ? 'propertySearch' : 'search'].criteria);
  const { bnb } = order;
  const status = getOrderStatus(order);
  // Counts every status but these two as booked, so an order that still waits for confirmation, or
  // has only its deposit paid, is reported as well.
  const isBooked = status !== SUCCESS_PAGE_ORDER.INCOMPLETE && status !== SUCCESS_PAGE_ORDER.INVALID;

  // As an effect event it reads the latest order and criteria without making them dependencies. A
  // change of search criteria therefore can't send the same purchase twice.
  const report = useEffectEvent(() => {
    store.dispatch(setLastBookingTime());
    sendSuccessTracking(order, criteria);
    // Reporting is a side matter: a rejected request is swallowed here, so it neither disturbs the
    // page nor surfaces as an unhandled rejection.
    sendCEReport(order.orderId).catch(() => undefined);
  });
  // Runs on mount and again only if isBooked flips, not when the order object is merely replaced.
  // Leaving within the five seconds cancels the rating prompt, but the reports have already gone
  // out by then.
  useEffect(() => {
    // What was never paid is no purchase.
    if (!isBooked) return undefined;
    report();
    const timer = setTimeout(promptRating, RATING_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isBooked]);

  // An invalid order has nothing to show: the component renders null for it, and goHome is handed
  // over as the way out. The hook has to stay above the early return below, since hooks must run
  // in the same order on each render.
  useWhenInFront(status === SUCCESS_PAGE_ORDER.INVALID, goHome);

  // Leads back to what the guest was trying to book. This screen is closed first, so that the
  // closing applies to it and not to the page opened next.
  function onGotoBnb() {
    screen.close();
    const { isActivity, isGroup } = getBnbTypeFlags(bnb.bnbType, bnb.isActivity);
    // Activities and groups share one kind of page, whose route name comes from the type; other
    // stays open the BNB page along with the search criteria.
    if (isActivity || isGroup) navigate(getActivityScreenText(bnb.bnbType), { activityId: bnb.id, isGroup });
    else {
      navigate(ROUTE_NAME_MAP.BNB, {
        criteria,
        bnbId: bnb.id,
        bnbName: bnb.name,
        fromSearch: true,
        nextPage: ROUTE_NAME_MAP.INDEX,
        isFromProperty,
      });
    }
  }

  // An order left incomplete borrows the wording of a cancelled transaction. The dialog's one
  // button given here leads back to the property or activity.
  if (status === SUCCESS_PAGE_ORDER.INCOMPLETE) {
    const view = handlePaymentErrors(paymentStatus.TRANSACTION_CANCELED, t);
    return (
      <OVModal
        isVisible
        title={view.errorMessageTitle}
        message={view.errorMessage}
        positiveButton={{ text: view.returnButtonText, onPress: onGotoBnb }}
      />
    );
  }
  return isBooked ? <Booking order={order} /> : null;
}

function Booking({ order }: { order: OrderPaymentDetail }) {
  const { orderPayment } = useRouteParams('Success');
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  // Shared between the info and contact blocks, which receive it as a prop, and the
  // FlashMessageLayer at the end of the page, which fills it. It is null until that layer has
  // mounted.
  const flashMessageRef = useRef<FlashMessageHandle>(null);
  const { bnb, room, amount, parentOrder, thsr } = order;
  // Derived from the same order as in Outcome, so INCOMPLETE and INVALID don't reach this
  // component.
  const status = getOrderStatus(order);
  const { isTHSRBnb, isTHSRUpselling, isGroup, isCruise } = getBnbTypeFlags(bnb.bnbType);
  const isRail = isTHSRBnb || isTHSRUpselling;
  const isPackageMode = bnb.isPackageMode === true;
  const childTickets = thsr?.outbound?.tickets?.child ?? 0;
  // Children on the booking who have no child ticket on the outbound train. With childCount 2,
  // childNotOccupyBed 1 and 2 child tickets, the result is 2 + 1 - 2 = 1. Without outbound ticket
  // data the tickets count as 0, and outside rail stays the number is simply 0.
  const freeChildCount = isTHSRBnb ? order.childCount + (order.childNotOccupyBed ?? 0) - childTickets : 0;
  const hasNextSteps = status === SUCCESS_PAGE_ORDER.UNCONFIRMED || status === SUCCESS_PAGE_ORDER.SUCCESS;
  // Activities have pictures of their own, while other orders show the first large picture of the
  // room. The room is read without a guard, so an order that is no activity must carry one; a
  // missing picture just gives undefined.
  const coverImage = bnb.isActivity
    ? getImageWithSize(bnb.images?.[0]?.url, IMAGE_SIZE.LG)
    : (room.images?.lg?.[0] ?? undefined);

  function onGoToOrder() {
    // Orders can be paid without being logged in. Members go straight to the order tab, others
    // pass through login first and have the order list as their next page.
    if (isLoggedIn) {
      navigate(ROUTE_NAME_MAP.TAB_STACK, { screen: ROUTE_NAME_MAP.ORDER });
      return;
    }
    trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.SUCCESS_PAGE_CHECK_ORDER);
    navigate(ROUTE_NAME_MAP.LOGIN_STACK, {
      screen: ROUTE_NAME_MAP.LOGIN,
      params: { authHeader: true, nextPage: ROUTE_NAME_MAP.ORDER_LIST },
    });
  }

  // Opens the booking that this one was added to. Without a parent order the press does nothing,
  // and unlike onGotoBnb it leaves this screen open underneath.
  function openParent() {
    const parent = parentOrder?.bnb;
    if (!parent) return;
    const { isActivity } = getBnbTypeFlags(parent.bnbType);
    if (isActivity) navigate(getActivityScreenText(parent.bnbType), { activityId: parent.id });
    else navigate(ROUTE_NAME_MAP.BNB, { bnbId: parent.id });
  }

  // The order of the checks matters: rail types win over package mode, and a cruise sold as a
  // package skips the package policy and gets the general one, built from the order itself.
  function renderRefundPolicy() {
    if (isTHSRBnb) return <THSRBnbRefundPolicy />;
    if (isTHSRUpselling) return <THSRUpsellingRefundPolicy />;
    if (isPackageMode && !isCruise) return <PackageRefundPolicy />;
    return <RefundPolicy order={order} showAllPolicies isGroup={isGroup} bnbTypeId={bnb.bnbType} />;
  }

  return (
    <Page testID="success">
      <Scroller>
        <AnnouncementWrap>
          <SuccessAnnoucemet status={status} order={order} />
        </AnnouncementWrap>
        {!!hasNextSteps && <ConfirmBlock status={status} bnb={bnb} order={order} />}
        {isTHSRUpselling ? (
          <THSRUpsellingBlock
            bnbName={parentOrder?.bnb?.name ?? ''}
            navToViewPage={openParent}
            {...getAddOnCounts({ inbound: thsr?.inbound?.tickets, outbound: thsr?.outbound?.tickets })}
          />
        ) : (
          <>
            <MemberOrderBnbInfo
              data={order}
              flashMessageRef={flashMessageRef}
              showSummaryHeader={false}
              coverImage={coverImage}
            />
            {!!parentOrder?.bnb?.name && (
              <MemberOrderUpsellingLinkSection bnbName={parentOrder.bnb.name} navToViewPage={openParent} />
            )}
            <MemberOrderReservationInfo data={order} />
          </>
        )}
        <AddOnOffers order={order} status={status} paymentToken={orderPayment?.paymentToken} />
        {!isGroup && !isRail && !isPackageMode && (
          <RatePlanInfo
            order={order}
            amount={amount}
            isActivity={bnb.isActivity}
            partnerNameHash={bnb.partnerNameHash}
            bnbTypeId={bnb.bnbType}
          />
        )}
        {!!isPackageMode && (
          <PackageInfo
            combinationOption={{ ...order.combinationOption, ...amount.combinationOption }}
            packageInfo={order.package}
            isShowSubTitle
          />
        )}
        {!!isRail && (
          <THSRTicketInfo
            outbound={thsr?.outbound && flattenTHSRTicketInfo(thsr.outbound)}
            inbound={thsr?.inbound && flattenTHSRTicketInfo(thsr.inbound)}
            isOverBookableDay={thsr?.inbound?.trainNo === THSR_OVER_BOOKABLE_DAY_TRAIN_NO}
            freeChildCount={freeChildCount}
          />
        )}
        <MemberOrderPriceBreakdown data={order} />
        <OrderBnbCheckInfos bnb={bnb} order={order} />
        <MemberOrderBnbInfoContact bnb={bnb} flashMessageRef={flashMessageRef} />
        {renderRefundPolicy()}
        <Buttons $bottom={bottom}>
          <Button testID="success-orders" type="outline" size="large" isFluid onPress={onGoToOrder}>
            {t('success.go.to.my.order_btn')}
          </Button>
          <Button testID="success-home" size="large" isFluid onPress={goHome}>
            {t('success.button.back_to_index')}
          </Button>
        </Buttons>
      </Scroller>
      <FlashMessageLayer ref={flashMessageRef} bottom={bottom + 16} />
    </Page>
  );
}
