import { useState } from 'react';

import { useLocale } from '@/core/locale';
import * as Check from '@/ui/form/checkPage.styles';
import { useCheckValues } from '../form/CheckFormContext';
import { Passenger, type PassengerFormProps } from './Passenger';

/** Asks who travels with each rail ticket of a bundle. */
export function THSRPassengersInfo(props: PassengerFormProps) {
  const { t } = useLocale();
  const ids = useCheckValues(({ thsrPassengers = [] }) => thsrPassengers.map(({ id }) => id));
  // One passenger at most has the purchaser's name.
  const [inheritingIndex, setInheritingIndex] = useState<number | null>(null);
  /** The saved traveller behind each passenger; an empty text once the choice was taken back. */
  const [customerInfoIds, setCustomerInfoIds] = useState<Partial<Record<number, string>>>({});

  return (
    <>
      <Check.Title>{t('check.block_guest.info_title')}</Check.Title>
      {ids.map((id, index) => (
        <Passenger
          {...props}
          key={id}
          index={index}
          isLast={index === ids.length - 1}
          canInherit={inheritingIndex === null || inheritingIndex === index}
          isInheriting={inheritingIndex === index}
          selectedCustomerInfoId={customerInfoIds[index]}
          usedCustomerInfoIds={Object.entries(customerInfoIds)
            .filter(([place, used]) => Number(place) !== index && used)
            .map(([, used]) => Number(used))}
          onInheritChange={(passenger, isOn) => setInheritingIndex(isOn ? passenger : null)}
          onInheritEnd={() => setInheritingIndex(null)}
          onSelectedCustomerChanged={(passenger, customerInfoId) =>
            setCustomerInfoIds((current) => ({ ...current, [passenger]: customerInfoId }))
          }
        />
      ))}
    </>
  );
}
