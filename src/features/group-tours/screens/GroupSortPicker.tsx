/*
 * Shows the sort orders as radio buttons, and hands the chosen one to the callback that the opener
 * passed in the route parameters.
 */
import { useLocale } from '@/core/locale';
import { type GroupSort, SORT_DATA } from '@/data/rules/groupAndCruise';
import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { RadioSelector } from '@/ui/form/RadioSelector';
import { Screen } from '../picker.styles';

/**
 * Adds this screen's parameters to the shared route map, which is how useRouteParams knows their
 * types.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    GroupSortPicker: { currentSort: GroupSort; onChange: (sortBy: GroupSort) => void };
  }
}

/** Choosing a sort applies it at once. */
export function GroupSortPicker() {
  const { currentSort, onChange } = useRouteParams(ROUTE_NAME_MAP.GROUP_SORT_PICKER);
  const { t } = useLocale();
  const screen = useScreen();
  // The opener hears of the choice before the screen closes.
  const [choose] = useDeed((sortBy: GroupSort) => {
    onChange(sortBy);
    screen.close();
  });
  return (
    <Screen>
      <RadioSelector
        options={SORT_DATA.map(({ value, descI18nKey }) => ({ value, label: t(descI18nKey) }))}
        defaultValue={currentSort}
        onChange={choose}
      />
    </Screen>
  );
}
