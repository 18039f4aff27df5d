/*
 * Draws the options of one module as chips. The choices of all modules share
 * `usePackageModuleStore`, where each module has the slot at its `moduleIndex`. A press goes
 * through `chooseOption`, and availability is worked out from all slots together, so a choice in
 * one module can disable chips in another.
 */
import { useLocale } from '@/core/locale';
import type { ModuleOption } from '@/data/http';
import { INVENTORY_STATUS, OPTION_SELECTION_STATUS } from '@/data/rules/packageTickets';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { isOptionAvailable } from './combinations';
import { Chips } from './Module.styles';
import { chooseOption } from './selection';
import { type SelectionSlot, usePackageModuleStore } from './usePackageModuleStore';

type OptionsProps = {
  moduleIndex: number;
  options: readonly ModuleOption[];
  isShowEmpty: boolean;
  modulesLength: number;
};

/**
 * `value` is an option's id or the status for going without the module, so both kinds are
 * compared, checked and chosen alike.
 */
type Choice = { value: SelectionSlot; name: string; isBookable: boolean };

/** The options of a module. Those that don't go with the other choices can't be taken. */
export function Options({ moduleIndex, options, isShowEmpty, modulesLength }: OptionsProps) {
  const { t } = useLocale();
  const { selectedOptions, availableCombinations = [] } = usePackageModuleStore();
  // Only the option ids of each combination matter here; missing combinations give an empty list.
  const lists = availableCombinations.map(({ moduleOptionIds }) => moduleOptionIds);

  const choices: Choice[] = options.map(({ id, name, inventoryStatus }) => ({
    value: id,
    name,
    isBookable: inventoryStatus === INVENTORY_STATUS.BOOKABLE,
  }));
  // A package of one part can't go without it.
  if (isShowEmpty && modulesLength > 1) {
    choices.push({
      value: OPTION_SELECTION_STATUS.NO_PURCHASE,
      name: t('package_view_module_skip'),
      isBookable: true,
    });
  }

  // A chip is enabled only if its own stock status is bookable and `isOptionAvailable` accepts it
  // beside the other choices. The skip chip passes the first test by its fixed `isBookable`, but
  // still has to pass the second.
  return (
    <Chips>
      {choices.map(({ value, name, isBookable }) => {
        const isSelected = selectedOptions[moduleIndex] === value;
        return (
          <Button
            key={String(value)}
            testID={`module-option-${moduleIndex}-${value ?? 'skip'}`}
            type="outline"
            size="small"
            shape="rounded"
            aria-selected={isSelected}
            level={isSelected ? 'primary' : 'secondary'}
            style={isSelected && { backgroundColor: colors.primary[0] }}
            disabled={!isBookable || !isOptionAvailable(value, moduleIndex, selectedOptions, lists)}
            onPress={() => chooseOption(moduleIndex, value)}
          >
            {name}
          </Button>
        );
      })}
    </Chips>
  );
}
