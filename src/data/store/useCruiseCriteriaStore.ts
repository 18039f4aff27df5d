/*
 * Keeps the cruise search in memory for the screens that share it. A search is changed by patches
 * merged into the criteria, while the flag for an empty result is set separately and isn't reset
 * by a new patch.
 */
import { create } from 'zustand';

import { CRUISE_LIST_SORTING_KEY_MAP, type CruiseSort } from '@/data/rules/groupAndCruise';

export interface CruiseCriteria {
  /** "all" for any port or route. */
  portId: string | number | null;
  routeId: string | number | null;
  startDate: string | null;
  endDate: string | null;
  /** Ids joined by ","; none means all. */
  companyIds: string | null;
  cruiseIds: string | null;
  sortBy: CruiseSort;
  /**
   * Names are kept apart from the ids: a patch with just a new portId leaves the old portName, so
   * pass both together.
   */
  portName?: string;
  routeName?: string;
}

interface CruiseCriteriaState {
  criteria: CruiseCriteria;
  isEmptyResult: boolean;
  setCriteria: (patch: Partial<CruiseCriteria>) => void;
  setIsEmptyResult: (isEmptyResult: boolean) => void;
}

/** The current cruise search, and whether it found nothing. */
export const useCruiseCriteriaStore = create<CruiseCriteriaState>((set) => ({
  criteria: {
    portId: null,
    routeId: null,
    startDate: null,
    endDate: null,
    companyIds: null,
    cruiseIds: null,
    sortBy: CRUISE_LIST_SORTING_KEY_MAP.DEPARTURE_DATE_ASC,
  },
  isEmptyResult: false,
  setCriteria: (patch) => set(({ criteria }) => ({ criteria: { ...criteria, ...patch } })),
  setIsEmptyResult: (isEmptyResult) => set({ isEmptyResult }),
}));
