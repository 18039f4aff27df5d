/*
 * Offers a search for other dates where a rail stay can't be booked. A press stages the committed
 * dates first and then opens the rail date picker with the caller's search callback.
 */
import { useLocale } from '@/core/locale';
import type { Bnb } from '@/data/http';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { BookingButton } from './BookingButton';
import { UnavailableReason } from './planCard.styles';

type UnavailableBookingRowProps = { bnb: Bnb; onPickerSearch: () => void };

export function UnavailableBookingRow({ bnb, onPickerSearch }: UnavailableBookingRowProps) {
  const { t } = useLocale();

  // Reads the store at the moment of the press, so the row needs no subscription and can't use
  // dates from an earlier render.
  function openDates() {
    // The picker begins with what is staged, which may be from before a link or another search.
    const { criteria, setTempCriteria } = useThsrCriteriaStore.getState();
    // Has to come before navigate, so that the picker finds these dates when it opens.
    setTempCriteria({ checkInDate: criteria.checkInDate, checkOutDate: criteria.checkOutDate });
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.THSR_DATE_PICKER,
      params: {
        isActivity: bnb.isActivity ?? false,
        maxScheduleMonths: bnb.maxScheduleMonths,
        onSearch: onPickerSearch,
      },
    });
  }

  return (
    <>
      <BookingButton
        type="outline"
        isFluid
        instantBooking={false}
        buttonText={t('view.button.search_other_date')}
        onPress={openDates}
      />
      <UnavailableReason>{t('view.wording.alert_not_available')}</UnavailableReason>
    </>
  );
}
