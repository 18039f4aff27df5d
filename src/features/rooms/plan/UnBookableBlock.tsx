/*
 * Shows a button and a reason for a plan that can't be booked, both worded from its inventory
 * status. The same status decides what a press opens: the quantity picker where other guests are
 * needed, otherwise the date picker. Both get the same base parameters, with onPickerSearch as
 * their search callback.
 */
import { useLocale } from '@/core/locale';
import type { Bnb, BnbRoom, RatePlan } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { getUnavailableReasonText, getUnBookableButtonText, needsOtherGuests } from '../blocks/inventoryStatus';
import { BookingButton } from './BookingButton';
import { Centre, UnavailableReason } from './planCard.styles';

type UnBookableBlockProps = {
  room: BnbRoom;
  bnb: Bnb;
  ratePlan: RatePlan;
  onPickerSearch: () => void;
  /** The pickers then change the search of the property landing page. */
  isFromProperty?: boolean;
};

/** Says why a plan can't be booked and opens the picker that may help. */
export function UnBookableBlock({ room, bnb, ratePlan, onPickerSearch, isFromProperty = false }: UnBookableBlockProps) {
  const { t } = useLocale();
  const { inventoryStatus, inventory, minCheckInDate } = ratePlan.meta;

  function openPicker() {
    // Shared by both pickers. In the quantity picker's footer, fromBnb makes a search run onSearch
    // and close the picker instead of opening results, and bnbName stands for the destination.
    const stay = {
      from: 'Bnb',
      fromBnb: true,
      fromProperty: isFromProperty,
      bnbId: bnb.id,
      bnbName: bnb.name ?? '',
      onSearch: onPickerSearch,
    };
    if (needsOtherGuests(inventoryStatus)) {
      navigate(ROUTE_NAME_MAP.SEARCH_STACK, { screen: ROUTE_NAME_MAP.QUANTITY_PICKER, params: stay });
      // Without this return the date picker would be opened as well.
      return;
    }
    // The date picker needs more than the shared part: how far ahead the calendar may go and how
    // many days a package takes.
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.DATE_PICKER,
      params: {
        ...stay,
        disableSelectBefore: true,
        maxScheduleMonths: bnb.maxScheduleMonths,
        isActivity: bnb.isActivity,
        packageDays: room.packageDays,
      },
    });
  }

  const reason = getUnavailableReasonText(
    {
      inventoryStatus,
      inventory,
      minCheckInDate,
      roomType: room.type,
      minDays: ratePlan.minStayDays,
      maxDays: ratePlan.maxStayDays,
      ageProhibited: bnb.houseRule?.ageProhibited,
    },
    t,
  );
  return (
    <>
      <Centre>
        <BookingButton
          type="outline"
          instantBooking={false}
          buttonText={getUnBookableButtonText(inventoryStatus, t)}
          onPress={openPicker}
        />
      </Centre>
      <UnavailableReason>{reason}</UnavailableReason>
    </>
  );
}
