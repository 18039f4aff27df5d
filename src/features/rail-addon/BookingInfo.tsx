/*
 * Shows the second step of the add-on checkout and places the order from it. A press validates the
 * form, then useCreateAddOnOrder posts the values with the preview's token. The reply is stored,
 * and the guest goes on to the payment screen, or straight to success when nothing is to be paid.
 * A failure opens a modal that closes the step. The component needs both the form provider and the
 * checkout context around it.
 */
import { useMutation } from '@tanstack/react-query';
import { useFormContext, useFormState } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { useAppDispatch } from '@/data/store';
import { receiveCreateOrder } from '@/data/store/order';
import { useAppLoadingWhile } from '@/data/useAppLoading';
import * as Check from '@/features/checkout/blocks/checkPage.styles';
import { UPSELLING_TYPE } from '@/features/order-actions/blocks/upsellingOffers';
import { THSRTicketPickupMethod } from '@/features/rail/blocks/THSRTicketPickupMethod';
import { navigate, ROUTE_NAME_MAP, useScreen } from '@/navigation';
import { OVModal } from '@/ui/widgets/OVModal';
import { THSRUpsellingOrderNotification } from './blocks/THSRUpsellingOrderNotification';
import { CheckFormLayout } from './CheckFormLayout';
import { Coupon } from './Coupon';
import type { CheckFormValues } from './checkFormSchema';
import { preparePostUpsellingPayload } from './checkRecords';
import { FlashMessageProvider } from './FlashMessageContext';
import { getFailureTitle } from './getFailureTitle';
import { PolicyTerms } from './PolicyTerms';
import { Receipt } from './Receipt';
import { useTHSRUpsellingCheckContext } from './THSRUpsellingCheckContext';

/** The second step: coupon, receipt and terms. It ends in an order that is to be paid. */
export function BookingInfo() {
  const { t } = useLocale();
  const screen = useScreen();
  const { control, handleSubmit } = useFormContext<CheckFormValues>();
  // Reading touchedFields subscribes this component to it. The order button stays disabled until a
  // field under bookingInfo has been touched, so filling one in by code alone may not enable it.
  const { touchedFields } = useFormState({ control });
  const order = useCreateAddOnOrder();

  return (
    <FlashMessageProvider>
      <CheckFormLayout
        testID="thsr-upselling-booking"
        nextButtonProps={{
          label: t('check.button.go_to_payment'),
          // handleSubmit returns a handler, hence the second pair of brackets. It runs validation
          // first and calls create only with values that pass.
          onPress: () => void handleSubmit((values) => order.create(values))(),
          disabled: !touchedFields.bookingInfo,
        }}
        backButtonProps={{ label: t('check.button.back_to_last_step'), onPress: screen.close }}
      >
        <Check.Section>
          <THSRTicketPickupMethod />
        </Check.Section>
        <Coupon />
        <Receipt />
        <Check.THSROrderNotificationWrap>
          <THSRUpsellingOrderNotification />
        </Check.THSROrderNotificationWrap>
        <PolicyTerms />
        <OVModal
          isVisible={order.error !== null}
          title={getFailureTitle(order.error, t)}
          message={t('alert.wording.unexpected_error')}
          positiveButton={{ text: t('common_confirm'), onPress: screen.close }}
        />
      </CheckFormLayout>
    </FlashMessageProvider>
  );
}

/**
 * Hands back `error` and `create` only. `create` returns nothing: success is handled in here by
 * moving on, and failure reaches the caller through `error`, which is null until a request fails.
 */
function useCreateAddOnOrder() {
  const { locale } = useLocale();
  const dispatch = useAppDispatch();
  const { bnb, memberOrder, preview, showSuccess } = useTHSRUpsellingCheckContext();

  const { mutate, isPending, error } = useMutation({
    mutationFn: (formValues: CheckFormValues) =>
      api.thsr.postTHSRUpsellingOrder(preparePostUpsellingPayload({ formValues, locale, token: preview.token })),
    onSuccess: (reply) => {
      // Stored before either way out, so that the order is already there when the next screen
      // opens.
      dispatch(receiveCreateOrder(reply));
      const { orderId: id, finalPayment, paymentToken, paymentUrl } = reply.data;
      // Only exactly 0 skips payment: 0 calls showSuccess and returns, while 1 goes on to the
      // payment screen.
      if (finalPayment === 0) {
        showSuccess({ id, paymentToken });
        return;
      }
      // The id and name of the member's order come after the spread, so they replace those of bnb,
      // while its other fields are kept.
      navigate(ROUTE_NAME_MAP.PAYMENT, {
        bnb: { ...bnb, id: memberOrder.bnbId, name: memberOrder.bnbName },
        orderPayment: { id, finalPayment, paymentToken, paymentUrl },
        isFromProperty: false,
        upsellingType: UPSELLING_TYPE.THSR,
      });
    },
  });

  // Ties the app's loading state to the request, from the press until the reply or the failure.
  useAppLoadingWhile(isPending);

  return {
    error,
    create: (values: CheckFormValues) => {
      // A second press would order the tickets twice.
      if (!isPending) mutate(values);
    },
  };
}
