/*
 * Shows the second step of the checkout without placing the order itself. The parent passes in
 * onOrder and says through isOrdering whether a request is running; this component turns that into
 * the app's loading state. The sections read and write the surrounding form, so a form provider is
 * required.
 */
import { useFormContext, useFormState } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { useAppLoadingWhile } from '@/data/useAppLoading';
import { THSRUpsellingOrderNotification } from '@/features/orders/blocks/THSRUpsellingOrderNotification';
import { THSRTicketPickupMethod } from '@/features/rail-tickets/blocks/THSRTicketPickupMethod';
import { useScreen } from '@/navigation';
import * as Check from '@/ui/form/checkPage.styles';
import { CheckFormLayout } from './CheckFormLayout';
import { Coupon } from './Coupon';
import type { CheckFormValues } from './checkFormSchema';
import { FlashMessageProvider } from './FlashMessageContext';
import { PolicyTerms } from './PolicyTerms';
import { Receipt } from './Receipt';

/** The second step: coupon, receipt and terms. It ends in an order that is to be paid. */
export function BookingInfo({ onOrder, isOrdering }: { onOrder: () => void; isOrdering: boolean }) {
  const { t } = useLocale();
  const screen = useScreen();
  const { control } = useFormContext<CheckFormValues>();
  // Opens the way to payment once a field under bookingInfo has been touched. That says nothing
  // about validity: onOrder is called directly, so checking the values is up to the parent.
  const { touchedFields } = useFormState({ control });
  useAppLoadingWhile(isOrdering);

  // The message provider has to enclose the layout, because the layout itself takes the message
  // ref from it.
  return (
    <FlashMessageProvider>
      <CheckFormLayout
        testID="thsr-upselling-booking"
        nextButtonProps={{
          label: t('check.button.go_to_payment'),
          onPress: onOrder,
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
      </CheckFormLayout>
    </FlashMessageProvider>
  );
}
