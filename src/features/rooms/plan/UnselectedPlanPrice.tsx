/*
 * Shows a rail plan that isn't selected, with one button whose task depends on hasSelectedDate.
 * With dates the price is shown and the button opens the quantity picker for this plan. Without
 * them the price is left out and a full-width button opens the date picker.
 */
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { DEFAULT_THSR_GUESTS } from '@/data/rules/rail';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import type { THSRPlan } from '../blocks/RoomList.types';
import { PriceColumn } from './PriceColumn';
import { SubmitColumn } from './SubmitColumn';
import { UnselectedSection } from './THSRPlanCardFooter.styles';

type UnselectedPlanPriceProps = THSRPlan & { hasSelectedDate: boolean; onPickerSearch: () => void };

export function UnselectedPlanPrice({
  bnb,
  room,
  ratePlan,
  thsrExtraPeople,
  hasCleanFee,
  showUrgency,
  roomUnit,
  hasSelectedDate,
  onPickerSearch,
}: UnselectedPlanPriceProps) {
  const { t } = useLocale();
  const { inventory } = ratePlan.meta;

  // Starts from the default guests, not from those chosen for another plan. Nothing is selected
  // yet at this point: the card changes to its booking view once the rail store names this room
  // and rate plan.
  function selectPlan() {
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.THSR_QUANTITY_PICKER,
      params: { inventory, room, ratePlan, thsrExtraPeople, thsrGuests: DEFAULT_THSR_GUESTS },
    });
    ZuRivivere.logEvent('Search_Change_Condition', { group: 'quantity' });
  }

  // The caller's callback goes along as onSearch, for the picker to report back.
  function chooseDates() {
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.DATE_PICKER,
      params: {
        disableSelectBefore: true,
        from: 'Bnb',
        fromBnb: true,
        bnbId: bnb.id,
        bnbName: bnb.name,
        onSearch: onPickerSearch,
        maxScheduleMonths: bnb.maxScheduleMonths,
        isActivity: bnb.isActivity,
      },
    });
  }

  // Price, label, width and handler hang on the same flag, so a change to one case has to cover
  // them all.
  return (
    <UnselectedSection>
      {!!hasSelectedDate && <PriceColumn bnb={bnb} ratePlan={ratePlan} hasCleanFee={hasCleanFee} />}
      <SubmitColumn
        buttonText={t(hasSelectedDate ? 'view.block_THSR_select' : 'view_block_inblock_button_show_price')}
        fullWidth={!hasSelectedDate}
        showUrgency={showUrgency}
        inventory={inventory}
        roomUnit={roomUnit}
        instantBooking={bnb.instantBooking ?? false}
        onPress={hasSelectedDate ? selectPlan : chooseDates}
        testID="thsr-plan-select-btn"
      />
    </UnselectedSection>
  );
}
