import { create } from 'zustand';

import type { AvailableCombination, ModuleOption } from '@/data/http';
import { type OPTION_SELECTION_STATUS, TICKET_TYPE } from '@/data/rules/packageTickets';

/** What a module is to hold: an option, nothing (`NO_PURCHASE`), or the guest has not decided (`NOT_SELECTED`). */
export type SelectionSlot = ModuleOption['id'] | (typeof OPTION_SELECTION_STATUS)[keyof typeof OPTION_SELECTION_STATUS];

/** How many of each kind of ticket. */
export type TicketQuantity = Record<number, number>;

export interface PackageModulePickerState {
  /** One slot a module, in their order. */
  selectedOptions: SelectionSlot[];
  availableCombinations: AvailableCombination[] | undefined;
  ticketOfferingQuantity: TicketQuantity;
  singleOfferingQuantity: number;
}

interface PackageModuleStore extends PackageModulePickerState {
  setSelectedOptions: (slots: SelectionSlot[]) => void;
  setAvailableCombinations: (combinations: AvailableCombination[]) => void;
  setTicketOfferingQuantity: (quantity: TicketQuantity) => void;
  setSingleOfferingQuantity: (quantity: number) => void;
  clearSelectedOptions: () => void;
  clearQuantities: () => void;
  reset: () => void;
}

// Nobody travels without an adult.
const noQuantities = {
  ticketOfferingQuantity: {
    [TICKET_TYPE.ADULT]: 1,
    [TICKET_TYPE.CHILDREN]: 0,
    [TICKET_TYPE.TODDLER]: 0,
    [TICKET_TYPE.INFANT]: 0,
  },
  singleOfferingQuantity: 1,
};

const atStart: PackageModulePickerState = { selectedOptions: [], availableCombinations: undefined, ...noQuantities };

/** The package that is being put together, for the module picker and its parts. */
export const usePackageModuleStore = create<PackageModuleStore>((set) => ({
  ...atStart,
  setSelectedOptions: (selectedOptions) => set({ selectedOptions }),
  setAvailableCombinations: (availableCombinations) => set({ availableCombinations }),
  setTicketOfferingQuantity: (ticketOfferingQuantity) => set({ ticketOfferingQuantity }),
  setSingleOfferingQuantity: (singleOfferingQuantity) => set({ singleOfferingQuantity }),
  clearSelectedOptions: () => set({ selectedOptions: [] }),
  clearQuantities: () => set(noQuantities),
  reset: () => set(atStart),
}));
