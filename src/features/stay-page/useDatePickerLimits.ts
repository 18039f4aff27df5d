import { useEffect } from 'react';

import type { Bnb } from '@/data/http';
import { useAppDispatch } from '@/data/store';
import { setBookToday, setFullDates, setIsGroup } from '@/data/store/bnb';
import { useIsFocused } from '@/navigation';

/** Tells the date picker which days this stay can't be booked for. Another stay's page may have opened and closed above. */
export function useDatePickerLimits(bnb: Bnb | undefined, unbookableDates: string[] | undefined): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  useEffect(() => {
    dispatch(setIsGroup(false));
    return () => {
      dispatch(setFullDates([]));
      dispatch(setBookToday({}));
    };
  }, [dispatch]);

  const bookToday = bnb?.bookToday;
  const timezone = bnb?.timezone;
  useEffect(() => {
    if (isFocused) dispatch(setBookToday(bookToday, bookToday && timezone));
  }, [isFocused, bookToday, timezone, dispatch]);

  useEffect(() => {
    if (isFocused) dispatch(setFullDates(unbookableDates ?? []));
  }, [isFocused, unbookableDates, dispatch]);
}
