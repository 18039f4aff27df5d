import type { RefObject } from 'react';

import { useLocale } from '@/core/locale';
import { GUEST_INFORMATION_FIELD, processShowGuestInformationField } from '@/data/rules/customerFields';
import { COUNTRY_OPTIONS } from '@/features/travellers/blocks/customerInfo';
import * as Check from '@/ui/form/checkPage.styles';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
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
