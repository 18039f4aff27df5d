import { useState } from 'react';

/** Which saved traveller stands behind each guest of a block. Changing the guest by hand keeps the traveller. */
export function useAppliedTravellers() {
  const [appliedConsumers, setAppliedConsumers] = useState<Partial<Record<number, number>>>({});
  return {
    /** Traveller ids by the guest's place, from 0. */
    appliedConsumers,
    usedInfoIds: new Set(Object.values(appliedConsumers)),
    updateConsumerInfoId: (index: number, id: number) =>
      setAppliedConsumers((current) => ({ ...current, [index]: id })),
  };
}
