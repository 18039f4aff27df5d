import type { RefObject } from 'react';

import { useLocale } from '@/core/locale';
import * as Check from '@/features/checkout/blocks/checkPage.styles';
import { GUEST_INFORMATION_FIELD, processShowGuestInformationField } from '@/features/checkout/blocks/customerFields';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
import { COUNTRY_OPTIONS } from './blocks/customerInfo';
import { TravellerEntries } from './TravellerEntries';

type ActivityConsumersInfoProps = {
  totalConsumerCount: number;
  flashMessageRef: RefObject<FlashMessageHandle | null>;
};

const { NAME_EN, BIRTHDATE, NATIONALITY, GENDER } = GUEST_INFORMATION_FIELD;
const ASKED = processShowGuestInformationField([NAME_EN, BIRTHDATE, NATIONALITY, GENDER]);

/** Everybody who takes part in an activity. */
export function ActivityConsumersInfo({ totalConsumerCount, flashMessageRef }: ActivityConsumersInfoProps) {
  const { t } = useLocale();
  return (
    <>
      <Check.Title>{t('check.block_guest.info_title')}</Check.Title>
      <TravellerEntries
        list="consumers"
        count={totalConsumerCount}
        asked={ASKED}
        nationalities={COUNTRY_OPTIONS}
        flashMessageRef={flashMessageRef}
      />
    </>
  );
}
