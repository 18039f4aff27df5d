/*
 * Puts the purchaser and the passengers on one screen and handles the two buttons that lead away
 * from it. Going on validates the contact part of the form and navigates only if it holds; going
 * back asks for confirmation in a modal first. The flash message provider encloses both sections,
 * so that the passengers can reach a common layer.
 */
import { useState } from 'react';
import { useFormContext, useFormState } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { navigate, ROUTE_NAME_MAP, useDeed, useScreen } from '@/navigation';
import { OVModal } from '@/ui/widgets/OVModal';
import { CheckFormLayout } from './CheckFormLayout';
import { ConsumerInfo } from './ConsumerInfo';
import type { CheckFormValues } from './checkFormSchema';
import { FlashMessageProvider } from './FlashMessageContext';
import { PassengerList } from './PassengerList';

/** The first step: who books the tickets, and for whom. */
export function THSRUpsellingContactInfo() {
  const { t } = useLocale();
  const screen = useScreen();
  const { control, trigger } = useFormContext<CheckFormValues>();
  // Subscribes to the touched fields. Until one under `contactInfo` is touched that entry is
  // undefined, and the next button stays disabled.
  const { touchedFields } = useFormState({ control });
  // The back button only raises this flag. Of the two buttons in the dialog, one lowers it again
  // and the other goes through `leave`.
  const [isLeaving, setIsLeaving] = useState(false);

  // Only the contact part is checked here, since errors in `bookingInfo` would concern fields that
  // this step doesn't show.
  const [goOn] = useDeed(async () => {
    // A list of names, so that every field below hears of it.
    const isValid = await trigger(['contactInfo'], { shouldFocus: true });
    if (isValid) navigate(ROUTE_NAME_MAP.THSR_UPSELLING_CHECK_BOOKING_INFO);
  });

  function leave() {
    setIsLeaving(false);
    screen.close();
  }

  return (
    <FlashMessageProvider>
      <CheckFormLayout
        testID="thsr-upselling-contact"
        nextButtonProps={{ label: t('common_next'), onPress: goOn, disabled: !touchedFields.contactInfo }}
        backButtonProps={{ label: t('check_block_back_to_purchase_page'), onPress: () => setIsLeaving(true) }}
      >
        <ConsumerInfo />
        <PassengerList />
        <OVModal
          isVisible={isLeaving}
          title={t('alert.wording.headsup')}
          message={t('alert.wording.thsr_lose_info')}
          positiveButton={{
            text: t('activity_customer_info_page_alert_back_btn_stay'),
            onPress: () => setIsLeaving(false),
          }}
          negativeButton={{ text: t('alert.button.leave'), onPress: leave }}
        />
      </CheckFormLayout>
    </FlashMessageProvider>
  );
}
