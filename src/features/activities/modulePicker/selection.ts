/*
 * Changes the package module store when an answer arrives or the guest taps an option. Both paths
 * keep the slots, the combinations and the quantities in step, and clear the quantities only when
 * what they count has changed.
 */
import type { AvailableCombination, PackageModulesResponse } from '@/data/http';
import { OPTION_SELECTION_STATUS } from '@/data/rules/packageTickets';
import { getCurrentCombination, toggleOption } from './combinations';
import { type SelectionSlot, usePackageModuleStore } from './usePackageModuleStore';

/** Begins with every module undecided, unless only the prices have changed, as with the currency. */
export function startSelection({ modules, availableCombinations }: PackageModulesResponse): void {
  const {
    availableCombinations: known,
    setSelectedOptions,
    setAvailableCombinations,
    clearQuantities,
  } = usePackageModuleStore.getState();
  // Stored before the check below, so that new prices arrive even when the guest's choices are
  // kept.
  setAvailableCombinations(availableCombinations);
  if (withoutPrices(known) === withoutPrices(availableCombinations)) return;
  setSelectedOptions(modules.map(() => OPTION_SELECTION_STATUS.NOT_SELECTED));
  clearQuantities();
}

/**
 * Fields replaced by undefined are dropped at any depth, so two answers that differ only in price
 * give equal strings.
 */
const withoutPrices = (combinations: AvailableCombination[] | undefined) =>
  JSON.stringify(combinations, (field, value) => (field === 'price' ? undefined : value));

/** Takes a module's option, or takes it back. Another combination is counted anew. */
export function chooseOption(moduleIndex: number, value: SelectionSlot): void {
  const { selectedOptions, availableCombinations, setSelectedOptions, clearQuantities } =
    usePackageModuleStore.getState();
  const slots = toggleOption(selectedOptions, moduleIndex, value);
  // Both lookups search the same array, so comparing the objects found is enough to tell whether
  // the combination changed.
  const before = getCurrentCombination(selectedOptions, availableCombinations);
  setSelectedOptions(slots);
  if (getCurrentCombination(slots, availableCombinations) !== before) clearQuantities();
}
