/*
 * Lists the passengers of the form and keeps what concerns them jointly: which one inherits the
 * purchaser's name, and which saved traveller stands behind each. Both live in local state apart
 * from the form, and go down as props together with the callbacks that change them.
 */
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { PassengerWrapper } from '@/features/rail-tickets/blocks/passenger.styles';
import { CheckFormSection } from './CheckFormSection';
import { type CheckFormValues, PASSENGER_FIELD_KEY_BASE } from './checkFormSchema';
import { Passenger } from './Passenger';

/** For whom the tickets are. */
export function PassengerList() {
  const { t } = useLocale();
  // `getValues` reads without subscribing, so typing in a field doesn't render the whole list
  // anew.
  const { getValues } = useFormContext<CheckFormValues>();
  // Neither their number nor their tickets change here.
  const [ticketTypes] = useState(() =>
    getValues(PASSENGER_FIELD_KEY_BASE).map(({ ticketEligibility }) => ticketEligibility.ticketType),
  );
  // The index of the one passenger with the purchaser's name, or null. With 1 here, passenger 1
  // can still give the name up, and passengers 0 and 2 can't take it.
  const [holder, setHolder] = useState<number | null>(null);
  // Keyed by passenger index. With 0: '7', 1: '' and 2: '9', passenger 0 gets [9] as the used ids:
  // its own entry and the empty text are left out.
  const [chosenIds, setChosenIds] = useState<Record<number, string>>({});

  return (
    <CheckFormSection testID="passenger-info-section" title={t('check.block_guest.info_title')}>
      {ticketTypes.map((ticketType, index) => (
        <PassengerWrapper key={index} testID={`passenger-${index}`} $isLast={index === ticketTypes.length - 1}>
          <Passenger
            index={index}
            ticketType={ticketType}
            canInherit={holder === null || holder === index}
            isInheriting={holder === index}
            onInheritChange={(isOn) => setHolder(isOn ? index : null)}
            selectedCustomerInfoId={chosenIds[index]}
            usedCustomerInfoIds={Object.entries(chosenIds)
              .filter(([place, id]) => Number(place) !== index && id !== '')
              .map(([, id]) => Number(id))}
            onCustomerInfoChange={(id) => setChosenIds((ids) => ({ ...ids, [index]: id }))}
          />
        </PassengerWrapper>
      ))}
    </CheckFormSection>
  );
}
