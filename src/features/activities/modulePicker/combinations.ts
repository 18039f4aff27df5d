import type { AvailableCombination, PackagePriceRequest } from '@/data/http';
import { OPTION_SELECTION_STATUS } from '@/data/rules/packageTickets';
import type { PackageModulePickerState, SelectionSlot, TicketQuantity } from './usePackageModuleStore';

const { NOT_SELECTED } = OPTION_SELECTION_STATUS;

/** Whether every module is decided. A package without modules always is. */
export const isSelectionComplete = (slots: readonly SelectionSlot[]): boolean => !slots.includes(NOT_SELECTED);

/** The slots after a tap on a chip: a second tap takes the choice back. */
export const toggleOption = (
  slots: readonly SelectionSlot[],
  moduleIndex: number,
  value: SelectionSlot,
): SelectionSlot[] =>
  slots.map((slot, index) => (index !== moduleIndex ? slot : slot === value ? NOT_SELECTED : value));

/** Whether some combination has the option and agrees with what is chosen of the other modules. */
export function isOptionAvailable(
  optionId: SelectionSlot,
  moduleIndex: number,
  selectedOptions: readonly SelectionSlot[],
  lists: readonly AvailableCombination['moduleOptionIds'][],
): boolean {
  return lists.some(
    (list) =>
      list[moduleIndex] === optionId &&
      list.every((listed, index) => {
        const slot = selectedOptions[index];
        return index === moduleIndex || slot === NOT_SELECTED || slot === listed;
      }),
  );
}

/** The combination that the choices denote, once all that it needs is decided. */
export const getCurrentCombination = (
  selectedOptions: readonly SelectionSlot[],
  availableCombinations: readonly AvailableCombination[] | undefined,
): AvailableCombination | undefined =>
  availableCombinations?.find(({ moduleOptionIds }) =>
    moduleOptionIds.every((listed, index) => listed === selectedOptions[index]),
  );

/** The tickets that are bought, by their kinds' codes. */
export const getTicketCount = (quantity: TicketQuantity) =>
  Object.entries(quantity)
    .map(([kind, count]) => ({ id: Number(kind), count }))
    .filter(({ count }) => count > 0)
    .sort((one, other) => one.id - other.id);

type PriceInput = Pick<PackagePriceRequest, 'activityStartDate' | 'locale' | 'currency'> &
  Pick<PackageModulePickerState, 'ticketOfferingQuantity' | 'singleOfferingQuantity'> & {
    currentCombination: AvailableCombination;
  };

/** What the price of the current combination is asked with. */
export const preparePriceRequest = ({
  activityStartDate,
  currentCombination: { combinationOptionId, ticketOffering, singleOffering },
  ticketOfferingQuantity,
  singleOfferingQuantity,
  locale,
  currency,
}: PriceInput): PackagePriceRequest => ({
  activityStartDate,
  combinationOptionId,
  locale,
  currency,
  ...(ticketOffering && { ticketCount: getTicketCount(ticketOfferingQuantity) }),
  ...(singleOffering && { singleCount: singleOfferingQuantity }),
});
