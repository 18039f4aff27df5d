import { useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, generateAddPaymentInfo, ZuRivivere } from '@/core/tracking';
import { type ApiResponse, type CreatedOrder, getErrorCode, type OrderPreview } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { failedCreatingOrder, receiveCreateOrder } from '@/data/store/order';
import { navigate, ROUTE_NAME_MAP, useFinishWith, useScreen } from '@/navigation';
import { showAlert } from '@/platform/showAlert';
import { type CheckRouteParams, getThsrCriteria } from '../blocks/checkRouteParams';
import { watchGuest } from '../blocks/watchGuest';
import { getOrderConfigKey, orderConfig } from '../orderConfig';
import type { CheckFormValues } from './checkFormValues';
import type { CheckProduct, CheckRatePlan, CheckRoom } from './checkRecords';
import type { CheckFacts } from './getCheckFacts';
import { getResidentCountryCode } from './getPreviewInput';
import { getOrderFailure } from './orderFailures';
import type { CheckAlerts } from './useCheckAlert';

const PASSED_SCREENS = [ROUTE_NAME_MAP.CHECK, ROUTE_NAME_MAP.SUB_ORDER_CHECK];

/** Makes an order of the form and the price that the guest saw, and goes on to the payment. */
export function useCreateOrder({
  facts,
  params,
  bnb,
  room,
  ratePlan,
  lastPrice = 0,
  isFromProperty,
  alerts: { showDeadEnd },
}: {
  facts: CheckFacts;
  params: CheckRouteParams;
  bnb: CheckProduct;
  room: CheckRoom;
  ratePlan: CheckRatePlan;
  lastPrice?: number;
  isFromProperty: boolean;
  alerts: CheckAlerts;
}) {
  const dispatch = useAppDispatch();
  const screen = useScreen();
  const { t, currency } = useLocale();
  const { member, isLoggedIn, isSupportContactEmail } = useAppSelector(({ user }) => user);
  const { isActivity, isPackageMode, isSubProduct, isHalcyra, isCheckCustomer, isTHSRBnb } = facts;
  const finishWith = useFinishWith(PASSED_SCREENS);
  const config = orderConfig[getOrderConfigKey({ isPackageMode, isSubProduct })];

  function getBody(values: CheckFormValues, { token }: OrderPreview) {
    return config.generateBody({
      ...values,
      // It was asked of a visitor, who may have logged in since.
      password: isLoggedIn ? '' : values.password,
      token,
      campaignTagCode: (bnb.campaignTags?.[0] as { code?: string } | undefined)?.code ?? null,
      residentCountryCode: getResidentCountryCode(values, isHalcyra),
      isCheckCustomer,
      isActivity,
      isHalcyra,
      isTHSRHoliday: isTHSRBnb,
      isSupportContactEmail,
      member,
      ...(isSubProduct && {
        bnbId: params.bnbId,
        parentOrderId: values.parentOrderId || params.parentOrderId,
      }),
    });
  }

  async function reportPaymentStart({ couponCode }: CheckFormValues, orderPreview: OrderPreview) {
    const { singleOffering, ticketOffering = [] } = orderPreview.amount.combinationOption ?? {};
    const packageCount = singleOffering?.count ?? ticketOffering.reduce((sum, { count }) => sum + count, 0);
    const event = await generateAddPaymentInfo({
      bnbData: bnb as Parameters<typeof generateAddPaymentInfo>[0]['bnbData'],
      orderData: orderPreview,
      quantity: isPackageMode ? packageCount : params.criteria.roomQuantity,
      // The last price of a bundle is the one before its coupon.
      price: orderPreview.thsrFinalPrice ?? lastPrice,
      coupon: couponCode,
      // A bundle's price comes in the charged currency alone.
      currency: isTHSRBnb ? orderPreview.amount.exchange.currency.payment : currency,
      criteria: isTHSRBnb ? getThsrCriteria(params) : params.criteria,
      isPackageMode,
    });
    ZuRivivere.logEvent(GA_STANDARD_EVENT.ADD_PAYMENT_INFO, event);
  }

  function goOn(reply: ApiResponse<CreatedOrder>, orderPreview: OrderPreview) {
    const { orderId, finalPayment, paymentToken } = reply.data;
    dispatch(receiveCreateOrder(reply));
    if (finalPayment === 0) finishWith(ROUTE_NAME_MAP.SUCCESS, { orderPayment: { id: orderId, paymentToken } });
    else navigate(ROUTE_NAME_MAP.PAYMENT, { bnb, room, ratePlan, orderPreview, isFromProperty, isActivity });
  }

  async function tellFailure(error: unknown) {
    // An answer that got lost may have made the order.
    markOrdersStale();
    const { title, message } = getOrderFailure(getErrorCode(error));
    if (await screen.whenInFront()) {
      dispatch(failedCreatingOrder());
      showDeadEnd(t(title), t(message));
    } else showAlert(t(title), t(message));
  }

  const send = async (values: CheckFormValues, orderPreview: OrderPreview) =>
    config.createOrder(getBody(values, orderPreview));

  return (values: CheckFormValues, orderPreview: OrderPreview): Promise<void> => {
    const keepOrRelease = watchGuest(screen);
    return send(values, orderPreview).then(async (reply) => {
      reportPaymentStart(values, orderPreview).catch(ZuRivivere.logError);
      if (await keepOrRelease(reply.data)) goOn(reply, orderPreview);
    }, tellFailure);
  };
}
