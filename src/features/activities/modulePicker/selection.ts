import type { PackageModulesResponse } from '@/data/http';
import { OPTION_SELECTION_STATUS } from '@/data/rules/packageTickets';
import { getCurrentCombination, toggleOption } from './combinations';
import { type SelectionSlot, usePackageModuleStore } from './usePackageModuleStore';

/** Begins with every module undecided. */
export function startSelection({ modules, availableCombinations }: PackageModulesResponse): void {
  const { setSelectedOptions, setAvailableCombinations, clearQuantities } = usePackageModuleStore.getState();
  setSelectedOptions(modules.map(() => OPTION_SELECTION_STATUS.NOT_SELECTED));
  setAvailableCombinations(availableCombinations);
  clearQuantities();
}

/** Takes a module's option, or takes it back. Another combination is counted anew. */
export function chooseOption(moduleIndex: number, value: SelectionSlot): void {
  const { selectedOptions, availableCombinations, setSelectedOptions, clearQuantities } =
    usePackageModuleStore.getState();
  const slots = toggleOption(selectedOptions, moduleIndex, value);
  const before = getCurrentCombination(selectedOptions, availableCombinations);
  setSelectedOptions(slots);
  if (getCurrentCombination(slots, availableCombinations) !== before) clearQuantities();
}
