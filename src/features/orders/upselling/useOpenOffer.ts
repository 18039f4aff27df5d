import { inDays } from '@/core/time';
import { CREATIVE_NAME, GA_STANDARD_EVENT, setDataToTrackingStorage, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE_TO_TYPE_NAME_EN, getBnbTypeFlags } from '@/core/utils';
import { useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP, useDeed, useScreen } from '@/navigation';
import { type FlatOffer, UPSELLING_AFF_ID } from '../blocks/upsellingOffers';
import { UPSELLING_BNB_TYPES_WITHOUT_ACTIVITY_START_DATE } from './addOnCategories';

/** The order that products are offered for. */
export type OfferingOrder = {
  orderId: string;
  /** "YYYY-MM-DD" */
  activityStartDate: string;
  /** Of the member who bought it: nobody else can add to it. */
  email: string;
  curViewType: 'orderDetail' | 'success';
};

export const getCreativeName = (curViewType: OfferingOrder['curViewType']) =>
  curViewType === 'success' ? CREATIVE_NAME.SUCCESS : CREATIVE_NAME.ORDER_DETAIL;

type Choice = { id: number | undefined; bnbTypeId: number; curViewType: OfferingOrder['curViewType'] };

/** Reports what the guest chose, and answers whether the way on is marked as an add-on's. */
export async function reportChosenOffer({ id, bnbTypeId, curViewType }: Choice): Promise<boolean> {
  ZuRivivere.logEvent(GA_STANDARD_EVENT.SELECT_PROMOTION, {
    creative_name: getCreativeName(curViewType),
    item_category: BNB_TYPE_TO_TYPE_NAME_EN[bnbTypeId],
    item_id: id,
  });
  return setDataToTrackingStorage({ aff_id: UPSELLING_AFF_ID }).then(
    () => true,
    () => false,
  );
}

export function getOfferParams(
  { id, bnbTypeId }: Pick<FlatOffer, 'id' | 'bnbTypeId'>,
  { orderId, activityStartDate }: Pick<OfferingOrder, 'orderId' | 'activityStartDate'>,
  today: string,
) {
  // During the trip its first day is gone; the page then takes the first that can be booked.
  const hasDate = !UPSELLING_BNB_TYPES_WITHOUT_ACTIVITY_START_DATE.has(bnbTypeId) && activityStartDate >= today;
  return {
    ...(getBnbTypeFlags(bnbTypeId).isActivity ? { activityId: id } : { bnbId: id }),
    parentOrderId: orderId,
    ...(hasDate && { activityStartDate }),
  };
}

/** Opens the page of an offered product, for a visitor after the login. */
export function useOpenOffer(order: OfferingOrder): (offer: FlatOffer) => Promise<void> {
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const screen = useScreen();

  const [openOffer] = useDeed(async (offer: FlatOffer) => {
    if (!(await reportChosenOffer({ ...offer, curViewType: order.curViewType }))) return;
    if (!(await screen.whenInFront())) return;
    const params = getOfferParams(offer, order, inDays(0));
    if (isLoggedIn) navigate(offer.screenText, params);
    else {
      navigate(ROUTE_NAME_MAP.LOGIN_STACK, {
        screen: ROUTE_NAME_MAP.LOGIN,
        params: {
          authHeader: true,
          nextPage: ROUTE_NAME_MAP.MAIN_STACK,
          nextPageParams: { screen: offer.screenText, params },
          email: order.email,
        },
      });
    }
  });
  return openOffer;
}
