import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import type { CustomerInfoRecord } from '@/data/http';
import { SelectorPicker, type SelectorPickerProps } from '@/ui/form/SelectorPicker';
import { getCustomerInfoUserName } from './customerInfo';

type BoxProps = Omit<
  Extract<SelectorPickerProps, { isDatePicker?: false }>,
  'value' | 'onChange' | 'options' | 'labels' | 'placeholder' | 'isDatePicker'
>;

export type CustomerInfoSelectorProps = BoxProps & {
  customerInfoList?: CustomerInfoRecord[];
  /** Travellers of the other guests are not offered again. */
  usedInfoIds: ReadonlySet<number | undefined>;
  /** The traveller applied to this guest. */
  value?: number;
  /** Gets nothing when the guest chose the default option. */
  onChange?: (traveller?: CustomerInfoRecord) => void;
  /** Offers a first option that stands for no traveller. */
  showDefaultOption?: boolean;
  defaultOptionLabel?: string;
  emptyOptionsPlaceholder?: string;
  isUpselling?: boolean;
};

const NO_TRAVELLER = '';

/** Fills a guest in from the member's saved travellers. */
export function CustomerInfoSelector({
  customerInfoList = [],
  usedInfoIds,
  value,
  onChange,
  disabled = false,
  showDefaultOption = false,
  defaultOptionLabel,
  emptyOptionsPlaceholder,
  isUpselling = false,
  onPress,
  ...box
}: CustomerInfoSelectorProps) {
  const { t } = useLocale();
  const offered = customerInfoList.filter(({ id }) => id === value || !usedInfoIds.has(id));
  const options = [...(showDefaultOption ? [NO_TRAVELLER] : []), ...offered.map(({ id }) => String(id))];
  const choose = t('check_block_guest_info_choose_traveler_placeholder');

  function open() {
    ZuRivivere.logEvent(
      isUpselling
        ? TRACKING_EVENT.CHECK_PAGE_UPSELLING_SELECT_GUEST_INFO
        : TRACKING_EVENT.CHECK_PAGE_HOLIDAY_SELECT_GUEST_INFO,
    );
    onPress?.();
  }

  function apply(option: string) {
    if (option === NO_TRAVELLER) {
      onChange?.();
      return;
    }
    const traveller = customerInfoList.find(({ id }) => String(id) === option);
    if (traveller) onChange?.(traveller);
  }

  return (
    <SelectorPicker
      // When its rows change, an iPhone's wheel may choose one of them by itself, or the one where it was turned and
      // cancelled. A new wheel doesn't.
      key={String(options)}
      {...box}
      value={value}
      options={options}
      labels={[...(showDefaultOption ? [defaultOptionLabel ?? choose] : []), ...offered.map(getCustomerInfoUserName)]}
      placeholder={
        offered.length > 0 ? choose : (emptyOptionsPlaceholder ?? t('check_block_guest_info_no_traveler_data'))
      }
      disabled={disabled || offered.length === 0}
      onPress={open}
      onChange={apply}
    />
  );
}
