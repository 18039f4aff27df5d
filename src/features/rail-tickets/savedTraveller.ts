import type { CustomerInfoRecord } from '@/data/http';

type Fields = Partial<Record<string, unknown>>;

/** Whether another saved traveller has the same id or passport already. */
export function isAlreadySaved(
  payload: CustomerInfoRecord,
  travellers: readonly CustomerInfoRecord[],
  editedId: number | undefined,
): boolean {
  const { nationalIdNumber, passportNumber } = payload;
  return travellers.some(
    (traveller) =>
      !(editedId !== undefined && traveller.id === editedId) &&
      ((!!nationalIdNumber && traveller.nationalIdNumber === nationalIdNumber) ||
        (!!passportNumber && traveller.passportNumber === passportNumber)),
  );
}

/** Whether a saved traveller already says all of this. A field that was never filled in is as good as an empty one. */
export function isUnchanged(payload: CustomerInfoRecord, traveller: CustomerInfoRecord | undefined): boolean {
  if (!traveller) return false;
  const saved: Fields = { ...traveller };
  return Object.entries(payload).every(([field, value]) => (saved[field] ?? '') === (value ?? ''));
}
