import { useEffect } from 'react';

import type { Bnb } from '@/data/http';
import { useAppDispatch } from '@/data/store';
import { setBookToday, setFullDates, setIsGroup } from '@/data/store/bnb';

/** Tells the date picker which days this stay can't be booked for, for as long as its page is open. */
export function useDatePickerLimits(bnb: Bnb | undefined, unbookableDates: string[] | undefined): void {
  const dispatch = useAppDispatch();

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
    if (bookToday && timezone) dispatch(setBookToday(bookToday, timezone));
  }, [bookToday, timezone, dispatch]);

  useEffect(() => {
    if (unbookableDates) dispatch(setFullDates(unbookableDates));
  }, [unbookableDates, dispatch]);
}
