/*
 * Returns the handler of the booking button. It first reports the start of the order to tracking,
 * then waits for the screen to be in front, and finally builds the checkout parameters and
 * navigates. The ids come from the route, while prices and refund policies come from the package
 * as shown, and the dates come from the search criteria in the app store.
 */
import { dateLibrary, useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, generateBeginCheckout, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import { beginCheckout } from '@/data/beginCheckout';
import type { ActivityRecord } from '@/data/http';
import { useAppSelector } from '@/data/store';
import { useAppLoading } from '@/data/useAppLoading';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import type { ActivityCheckParams } from '../ActivityCheckParams';
import type { ShownPackage } from './shownPackage';

type Booking = {
  isGroup: boolean;
  isCruise: boolean;
  product: ActivityRecord | undefined;
  /** As the guest sees it. */
  shown: ShownPackage;
  quantity: number;
  adult: number;
  childAges: number[];
};

/** Hands what the guest has chosen over to checkout. */
export function useBookPackage({ isGroup, isCruise, product, shown, quantity, adult, childAges }: Booking) {
  const { currency } = useLocale();
  const screen = useScreen();
  const appLoading = useAppLoading();
  const criteria = useAppSelector(({ search }) => search.criteria);
  const { activityId, room, ratePlan, isSubProduct, parentOrderId, coupon } = useRouteParams('PackageInfo');
  const { price, defaultPrice } = shown.ratePlan;

  async function reportBooking() {
    ZuRivivere.logEvent(isGroup ? 'initiate_order_git' : 'initiate_order_activity');
    // Groups and cruises get a fixed type name. For the rest it is undefined, and the product's
    // own English name is used, or an empty text while there is no product.
    const type = isGroup ? BNB_TYPE.GROUP : isCruise ? BNB_TYPE.CRUISE : undefined;
    const payload = await generateBeginCheckout({
      bnbData: {
        id: activityId,
        name: product?.name ?? '',
        address: product?.address ?? {},
        type: { nameEn: type ? BNB_TYPE_TO_TYPE_NAME_EN[type] : (product?.type.nameEn ?? '') },
        activityDays: product?.activityDays,
      },
      ratePlanData: { id: ratePlan.id, price, defaultPrice, meta: { defaultPrice: defaultPrice ?? 0 } },
      quantity,
      currency,
      criteria: { ...criteria, adult, childAges },
    });
    ZuRivivere.logEvent(GA_STANDARD_EVENT.BEGIN_CHECKOUT, payload);
  }

  function openCheckout() {
    const startDate = criteria.activityStartDate ?? '';
    // A cruise takes the product's coupon first and falls back to the route's if that code is
    // missing or empty. Other products pass no coupon at all.
    const cruiseCoupon = isCruise ? product?.ovCoupon?.code || coupon : undefined;
    const params: ActivityCheckParams = {
      criteria: {
        checkinDate: startDate,
        checkoutDate: getLastDay(startDate, product?.activityDays),
        roomQuantity: quantity,
        adult,
        child: childAges,
      },
      bnbId: activityId,
      roomId: room.id,
      ratePlanId: ratePlan.id,
      roomCount: quantity,
      originalTotalPriceFromView: defaultPrice,
      refundPolicy: shown.refundPolicy?.policies,
      ...(cruiseCoupon && { coupon: cruiseCoupon }),
    };
    appLoading.handOver();
    beginCheckout({ isGroup, isCruise, isActivity: true, isTHSRHoliday: false });
    // A sub-product goes to a checkout route of its own, which also gets the id of the parent
    // order.
    if (isSubProduct) navigate(ROUTE_NAME_MAP.SUB_ORDER_CHECK, { ...params, parentOrderId: parentOrderId ?? '' });
    else navigate(ROUTE_NAME_MAP.CHECK, params);
  }

  const [handleBookClick] = useDeed(async () => {
    // A report that can't be made must not keep the guest from booking.
    await reportBooking().catch(() => undefined);
    // The report is awaited, so the guest may have moved on by now. Checkout opens only if this
    // resolves to a truthy value.
    if (await screen.whenInFront()) openCheckout();
  });
  return handleBookClick;
}

/**
 * The first day counts as one of the days, so 3 days from 2031-05-08 end on 2031-05-10, and an
 * unknown length ends on the first day. An empty first day is returned as it is, before any date
 * is parsed.
 */
const getLastDay = (firstDay: string, days = 1): string =>
  firstDay &&
  dateLibrary(firstDay)
    .add(days - 1, 'day')
    .format('YYYY-MM-DD');
