import { dateLibrary } from '@/core/locale';
import { dateInDays } from '@/core/time';
import type { LodgingVoucher } from '@/data/http';
import { useAppDispatch } from '@/data/store';
import { searchActions } from '@/data/store/search';
import { useWhenInFront } from '@/navigation';

/** A lodging voucher pays for one night of one guest, from the day on which it can be used. */
export function useVoucherSearch(voucher: LodgingVoucher | undefined): void {
  const dispatch = useAppDispatch();

  useWhenInFront(voucher?.startDate, (startDate) => {
    const today = dateInDays(0);
    const first = dateLibrary(startDate);
    const start = first.isAfter(today) ? first : today;
    const dates = {
      checkinDate: start.format('YYYY-MM-DD'),
      checkoutDate: start.add(1, 'day').format('YYYY-MM-DD'),
    };
    dispatch(searchActions.setCriteriaByTemp({ ...dates, roomQuantity: 1, adult: 1, child: [] }));
    dispatch(searchActions.setTempCriteriaDateRange(dates));
    dispatch(searchActions.setTempCriteriaAdult(1));
    dispatch(searchActions.setTempCriteriaChild([]));
    dispatch(searchActions.setTempCriteriaRooms(1));
  });
}
