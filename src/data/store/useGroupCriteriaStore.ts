/*
 * Keeps the group-tour search in memory, changed by patches. Its first departure dates are worked
 * out once, when the module loads, and stay until a patch replaces them.
 */
import { create } from 'zustand';

import { type Departure, getGroupValidDepartureDateRange } from '@/data/rules/groupAndCruise';

export interface GroupCriteria {
  listType: string;
  regionId: number | null;
  poiId: number | null;
  /** The chosen region or place as the guest reads it. */
  gitName: string;
  departureFrom: string;
  departureTo: string;
  departure: Departure | null;
}

interface GroupCriteriaState {
  criteria: GroupCriteria;
  setCriteria: (patch: Partial<GroupCriteria>) => void;
}

/** The current group-tour search. */
export const useGroupCriteriaStore = create<GroupCriteriaState>((set) => ({
  criteria: {
    listType: 'group',
    regionId: null,
    poiId: null,
    gitName: '',
    ...getGroupValidDepartureDateRange(),
    departure: null,
  },
  // The merge is one level deep: fields left out of the patch keep their values, while `departure`
  // is replaced whole.
  setCriteria: (patch) => set(({ criteria }) => ({ criteria: { ...criteria, ...patch } })),
}));
