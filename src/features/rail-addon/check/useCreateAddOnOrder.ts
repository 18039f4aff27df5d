import { useEffect, useEffectEvent, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { type ApiResponse, api, type CreatedOrder } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { useAppDispatch } from '@/data/store';
import { receiveCreateOrder } from '@/data/store/order';
import { watchGuest } from '@/features/checkout/blocks/watchGuest';
import { UPSELLING_TYPE } from '@/features/orders/blocks/upsellingOffers';
import { navigate, ROUTE_NAME_MAP, useDeed, useFinishWith, useScreen } from '@/navigation';
import { showAlert } from '@/platform/showAlert';
import type { OVModalProps } from '@/ui/widgets/OVModal';
import { getFailureTitle } from '../getFailureTitle';
import type { CheckFormValues } from './checkFormSchema';
import { preparePostUpsellingPayload } from './checkRecords';
import { useTHSRUpsellingCheckContext } from './THSRUpsellingCheckContext';

const PASSED_SCREENS = [ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK, ROUTE_NAME_MAP.THSR_UPSELLING_CHECK];

/**
 * Orders the tickets and goes on to the payment. For the checkout as a whole, not for its last step: a guest who steps
 * back meanwhile must still hear the answer, and not order a second time.
 */
export function useCreateAddOnOrder({ getValues, handleSubmit }: UseFormReturn<CheckFormValues>) {
  const { t, locale } = useLocale();
  const dispatch = useAppDispatch();
  const screen = useScreen();
  const finishWith = useFinishWith(PASSED_SCREENS);
  const { bnb, memberOrder, firstPreview, preview, previewRequest, setPreview } = useTHSRUpsellingCheckContext();
  const [failure, setFailure] = useState<OVModalProps>({});

  function goOn(reply: ApiResponse<CreatedOrder>) {
    const { orderId: id, finalPayment, paymentToken, paymentUrl } = reply.data;
    dispatch(receiveCreateOrder(reply));
    if (finalPayment === 0) {
      finishWith(ROUTE_NAME_MAP.SUCCESS, { orderPayment: { id, paymentToken } });
      return;
    }
    navigate(ROUTE_NAME_MAP.PAYMENT, {
      bnb: { ...bnb, id: memberOrder.bnbId, name: memberOrder.bnbName },
      orderPayment: { id, finalPayment, paymentToken, paymentUrl },
      isFromProperty: false,
      upsellingType: UPSELLING_TYPE.THSR,
    });
  }

  async function tellFailure(error: unknown) {
    // An answer that got lost may have made the order.
    markOrdersStale();
    const title = getFailureTitle(error, t);
    const message = t('alert.wording.unexpected_error');
    if (await screen.whenInFront()) setFailure({ isVisible: true, title, message });
    else showAlert(title, message);
  }

  function backToFirstStep() {
    setFailure({ ...failure, isVisible: false });
    navigate(ROUTE_NAME_MAP.THSR_UPSELLING_CHECK_CONTACT_INFO);
  }

  /** A price makes one order only. */
  async function renewPrice({ bookingInfo }: CheckFormValues) {
    const coupon = bookingInfo.coupon.code || null;
    const { data } = await api.thsr.postSubOrderPreviewTHSRCheck({ ...previewRequest, coupon });
    // A coupon that was chosen meanwhile has brought a price of its own.
    if ((getValues('bookingInfo.coupon.code') || null) !== coupon) return;
    setPreview(data);
    if (data.finalPrice !== preview.finalPrice && (await screen.whenInFront())) {
      showAlert(t('alert.wording.headsup'), t('global.policy.dynamic_price_alert_pop_up'));
    }
  }

  const replaceOlderPrice = useEffectEvent((newest: typeof firstPreview) => {
    if (preview !== newest) renewPrice(getValues()).catch(() => undefined);
  });
  // The first price is asked for anew on another day, when no older one makes an order any more.
  useEffect(() => replaceOlderPrice(firstPreview), [firstPreview]);

  function send(formValues: CheckFormValues) {
    const keepOrRelease = watchGuest(screen);
    return api.thsr
      .postTHSRUpsellingOrder(preparePostUpsellingPayload({ formValues, locale, token: preview.token }))
      .then(async (reply) => {
        if (await keepOrRelease(reply.data)) goOn(reply);
        else if (screen.isOpen()) await renewPrice(formValues);
      })
      .catch(tellFailure);
  }
  const [order, isOrdering] = useDeed(() => handleSubmit(send)());

  return {
    order,
    isOrdering,
    failureDialog: { ...failure, positiveButton: { text: t('common_confirm'), onPress: backToFirstStep } },
  };
}
