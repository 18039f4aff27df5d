import { create } from 'zustand';

import { getDataFromStorage, saveToStorage } from '@/core/config';

const STORE_ITEM = 'check-store';

export interface CheckKind {
  /** An activity, a group tour or a cruise. */
  isActivity: boolean;
  isGroup: boolean;
  isCruise: boolean;
  /** A stay sold together with rail tickets. */
  isTHSRHoliday: boolean;
}

const atStart: CheckKind = { isActivity: false, isGroup: false, isCruise: false, isTHSRHoliday: false };

/** What kind of product is being booked. Its page says so just before it opens checkout; the next start remembers it. */
export const useCheckStore = create<CheckKind>(() => atStart);

getDataFromStorage<CheckKind>(STORE_ITEM).then((kept) => {
  if (kept && useCheckStore.getState() === atStart) useCheckStore.setState(kept);
});
useCheckStore.subscribe((kind) => saveToStorage(STORE_ITEM, kind));
