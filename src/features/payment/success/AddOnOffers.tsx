/*
 * Offers extras for the trip that was just booked. The offers are fetched with the order's payment
 * token, reported for tracking, and handed to OrderUpselling, which does the drawing. The order
 * status decides whether the offers are listed and whether rail tickets can be added yet. Pressing
 * the rail offer leads to the order's detail page, by way of login when needed.
 */
import { useQuery } from '@tanstack/react-query';

import { useLocale } from '@/core/locale';
import { CREATIVE_NAME, GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import { api, type OrderPaymentDetail } from '@/data/http';
import { useAppSelector } from '@/data/store';
import { AUTH_FEATURE_SOURCE } from '@/data/store/useAuthFeatureSourceStore';
import { OrderUpselling } from '@/features/orders/blocks/OrderUpselling';
import { SUCCESS_PAGE_ORDER, type SuccessPageOrder } from '@/features/orders/blocks/orderStatus';
import { getUpsellingFlags } from '@/features/orders/blocks/upsellingOffers';
import { useReportedOffers } from '@/features/orders/blocks/useReportedOffers';
import { navigate, ROUTE_NAME_MAP, useScreen } from '@/navigation';

/**
 * For a status outside this list isListed is false, though the offers are still fetched, since the
 * query doesn't look at the status.
 */
const STATUSES_WITH_OFFERS: readonly SuccessPageOrder[] = [
  SUCCESS_PAGE_ORDER.DEPOSIT,
  SUCCESS_PAGE_ORDER.SUCCESS,
  SUCCESS_PAGE_ORDER.UNCONFIRMED,
];

function useOffers(orderId: string, paymentToken: string | undefined) {
  const { locale, currency } = useLocale();
  // Locale and currency are part of the key, so switching either one fetches the offers anew
  // instead of showing texts and prices cached for the other.
  return useQuery({
    queryKey: ['OrderUpselling', orderId, paymentToken, locale, currency],
    // The token of the payment is what authorizes the request, not the login. The query stays
    // disabled until both the order id and the token are there, so the empty fallback mainly
    // satisfies the types.
    queryFn: () =>
      api.order.fetchOrderUpselling(orderId, { locale, currency }, { headers: { Authorization: paymentToken ?? '' } }),
    select: ({ data }) => data.upselling,
    enabled: Boolean(orderId && paymentToken),
  });
}

type AddOnOffersProps = { order: OrderPaymentDetail; status: SuccessPageOrder; paymentToken: string | undefined };

/** What else the guest may want for the trip that was just booked. */
export function AddOnOffers({ order, status, paymentToken }: AddOnOffersProps) {
  const { t } = useLocale();
  const screen = useScreen();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const { orderId, checkInDate, member } = order;
  const email = member?.email ?? '';
  const { data: offerMap } = useOffers(orderId, paymentToken);
  useReportedOffers(offerMap, 'success');

  // Takes the first rail offer. The empty array keeps the destructuring from throwing while offers
  // are loading or when there are none; railOffer is then undefined.
  const [railOffer] = offerMap?.[BNB_TYPE.THSR_UPSELLING] ?? [];
  const isBooked = status === SUCCESS_PAGE_ORDER.SUCCESS;

  // The selection is logged before any navigation, so it counts even if the guest gives up at
  // login.
  function addRailTickets() {
    ZuRivivere.logEvent(GA_STANDARD_EVENT.SELECT_PROMOTION, {
      creative_name: CREATIVE_NAME.SUCCESS,
      item_category: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.THSR_UPSELLING],
      item_id: railOffer?.id,
    });
    if (isLoggedIn) {
      screen.close();
      navigate(ROUTE_NAME_MAP.ORDER_STACK, { screen: ROUTE_NAME_MAP.ORDER_DETAIL, params: { orderId } });
      return;
    }
    // The order id and email travel along with the login, so that the detail page can follow it
    // and the guest needn't look the order up again.
    navigate(ROUTE_NAME_MAP.LOGIN_STACK, {
      screen: ROUTE_NAME_MAP.LOGIN,
      params: {
        nextPage: ROUTE_NAME_MAP.ORDER_DETAIL,
        authHeader: true,
        orderId,
        featureSource: AUTH_FEATURE_SOURCE.THSR_UPSELLING,
        email,
      },
    });
  }

  // Rail tickets are described for any status, but the button to add them needs SUCCESS. With
  // UNCONFIRMED, for example, the guest reads the other description and sees no button.
  return (
    <OrderUpselling
      offerMap={offerMap}
      isListed={STATUSES_WITH_OFFERS.includes(status)}
      rail={
        getUpsellingFlags(offerMap).hasTHSRUpselling
          ? {
              description: t(isBooked ? 'success.block.add.on_des2' : 'success.block.add.on_des1'),
              shouldShowUpsellingButton: isBooked,
              tagText: railOffer?.bnbTypeName,
              handleTHSRUpsellingOnPress: addRailTickets,
            }
          : undefined
      }
      orderId={orderId}
      activityStartDate={checkInDate}
      email={email}
      curViewType="success"
    />
  );
}
