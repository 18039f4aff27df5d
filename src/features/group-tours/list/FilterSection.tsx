/*
 * Draws two buttons over the list, one for the guarantee filter and one for the sort order, each
 * opening a picker screen. It keeps no state: the current values come in as props, and a choice
 * travels from the picker through a callback to the parent. Filter actions are logged on the way,
 * while a sort choice goes to the parent directly.
 */
import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import {
  GROUP_GUARANTEE_STATUS,
  GROUP_SORT_I18N_KEY,
  type GroupFilters,
  type GroupSort,
  GUARANTEE_FILTER_TYPE,
  GUARANTEE_FILTER_TYPE_I18N_KEY,
  type GuaranteeFilter,
  SORT_BUTTON_ARROW_ICON_MAP,
} from '@/data/rules/groupAndCruise';
import { Divider, Half, Label, Row } from '@/features/search/blocks/filterBar.styles';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

type FilterSectionProps = {
  values: GroupFilters;
  isFetchingGroupList: boolean;
  gitName: string;
  currentSort: GroupSort;
  onSortByChange: (sortBy: GroupSort) => void;
  onGuaranteeStatusChange: (filters: GroupFilters) => void;
};

/** The bar over the tours: which of them are shown, and in which order. */
export function FilterSection({
  values,
  isFetchingGroupList,
  gitName,
  currentSort,
  onSortByChange,
  onGuaranteeStatusChange,
}: FilterSectionProps) {
  const { t } = useLocale();
  // Without a guaranteeStatus this is undefined, which counts as not guaranteed and so leads to
  // ALL.
  const isGuaranteed = values.guaranteeStatus?.includes(GROUP_GUARANTEE_STATUS.GUARANTEED);
  const currentGuaranteeStatus = isGuaranteed ? GUARANTEE_FILTER_TYPE.GUARANTEED : GUARANTEE_FILTER_TYPE.ALL;
  // Where the map holds no arrow for the order, the button is drawn without one.
  const arrow = SORT_BUTTON_ARROW_ICON_MAP[currentSort];

  // Handed to the picker as its onChange, so the event is logged when a choice is reported and not
  // when the picker opens.
  function handleGuaranteedFilterChange(value: GuaranteeFilter) {
    const isWanted = value === GUARANTEE_FILTER_TYPE.GUARANTEED;
    const event = isWanted
      ? TRACKING_EVENT.LIST_CLICK_GUARANTEED_FILTER
      : TRACKING_EVENT.LIST_UNCLICK_GUARANTEED_FILTER;
    ZuRivivere.logEvent(event, { git_poi: gitName });
    // The spread keeps the other filters. ALL is passed on as an empty list, which the includes
    // check above reads back as ALL.
    onGuaranteeStatusChange({ ...values, guaranteeStatus: isWanted ? [GROUP_GUARANTEE_STATUS.GUARANTEED] : [] });
  }

  function handleOpenGuaranteedPicker() {
    ZuRivivere.logEvent(TRACKING_EVENT.LIST_CLICK_GUARANTEED_INFO, { git_poi: gitName });
    navigate(ROUTE_NAME_MAP.GROUP_GUARANTEE_PICKER, { currentGuaranteeStatus, onChange: handleGuaranteedFilterChange });
  }

  // Shared by both buttons, so neither opens its picker while the list is being fetched. `as
  // const` keeps the role as the literal 'button', where a plain object would widen it to string.
  const touch = { role: 'button', disabled: isFetchingGroupList, $isPressed: false } as const;
  return (
    <Row>
      <Half testID="group-guarantee-btn" {...touch} onPress={handleOpenGuaranteedPicker}>
        <Label>{t(GUARANTEE_FILTER_TYPE_I18N_KEY[currentGuaranteeStatus])}</Label>
        <Icon type="solid" name="caret-down" size={16} color={colors.neutral[7]} />
      </Half>
      <Divider />
      <Half
        testID="group-sort-btn"
        {...touch}
        onPress={() => navigate(ROUTE_NAME_MAP.GROUP_SORT_PICKER, { currentSort, onChange: onSortByChange })}
      >
        <Icon name="long-arrow-updown" size={16} color={colors.primary[5]} />
        <Label>{t(GROUP_SORT_I18N_KEY[currentSort])}</Label>
        {!!arrow && <Icon name={arrow} size={16} color={colors.neutral[9]} />}
      </Half>
    </Row>
  );
}
