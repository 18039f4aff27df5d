/*
 * Commits what pickers stage once the home screen has focus, and replaces search dates that lie
 * too far ahead. Both hooks work on the search store, where staged dates can override committed
 * ones, so each has to take care of both.
 */
import { hashKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { dateLibrary } from '@/core/locale';
import { dateInDays, inDays } from '@/core/time';
import { getSearchActions, selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import { type SearchCriteria, searchActions } from '@/data/store/search';
import { getFreshDates } from '@/features/search/blocks/freshDates';
import { openStays } from '@/features/search/blocks/openResults';
import { useIsFocused } from '@/navigation';

const MONTHS_AHEAD = 8;

/**
 * What a picker staged while closing becomes the search, and its stays are listed. What it had staged before, while it
 * still lay above, was seen then and doesn't lead away from the home screen again.
 */
export function useCommitOnReturn(isSuppressed: boolean): void {
  const isFocused = useIsFocused();
  const dispatch = useAppDispatch();
  const { criteria, tempCriteria } = useAppSelector((state) => state.search);
  const lastDrawn = useRef<Partial<SearchCriteria>>({});

  // As an effect event it reads the latest `criteria` without making them a dependency, so its own
  // commit doesn't start the effect again.
  const commit = useEffectEvent(() => {
    const { checkinDate, checkoutDate } = tempCriteria;
    // Staged dates count only as a pair. A lone staged check-in is overwritten by the committed
    // dates, or by tomorrow and the day after.
    const dates =
      checkinDate && checkoutDate
        ? { checkinDate, checkoutDate }
        : { checkinDate: criteria.checkinDate || inDays(1), checkoutDate: criteria.checkoutDate || inDays(2) };
    dispatch(searchActions.setCriteriaByTemp({ ...tempCriteria, ...dates }));
    if (criteria.identifier || tempCriteria.identifier) openStays();
    dispatch(searchActions.clearTempCriteria());
  });

  useEffect(() => {
    // Compares content, not identity: an equal object in a new reference is not new.
    const isNew = hashKey([tempCriteria]) !== hashKey([lastDrawn.current]);
    // Remembered even without focus, so something staged and drawn while a picker lay above is no
    // longer new on return. After a commit the emptied object is stopped by the key count.
    lastDrawn.current = tempCriteria;
    if (isFocused && isNew && !isSuppressed && Object.keys(tempCriteria).length > 0) commit();
  }, [isFocused, tempCriteria, isSuppressed]);

  useEffect(
    () => () => {
      dispatch(searchActions.clearTempCriteria());
    },
    [dispatch],
  );
}

/** Stays are sold some months ahead: a search beyond them starts anew with tomorrow. */
export function useDateWindow(isFromProperty: boolean): void {
  const isFocused = useIsFocused();
  const dispatch = useAppDispatch();
  const { criteria } = useAppSelector(selectSearch(isFromProperty));

  useEffect(() => {
    if (!isFocused || (!isBeyondWindow(criteria.checkinDate) && !isBeyondWindow(criteria.checkoutDate))) return;
    const { setCriteriaByTemp, setTempCriteriaDateRange } = getSearchActions(isFromProperty);
    const dates = getFreshDates(false);
    dispatch(setCriteriaByTemp(dates));
    // Staged as well, or an older staged pair would come back with the next commit.
    dispatch(setTempCriteriaDateRange(dates));
  }, [isFocused, criteria, isFromProperty, dispatch]);
}

export function isBeyondWindow(date: string | null | undefined, today = dateInDays(0)): boolean {
  // From 2031-03-31, eight months on is 2031-11-30, so 2031-12-01 is the first day beyond. An
  // empty date becomes null, which is invalid and not after anything.
  return dateLibrary(date || null).isAfter(today.add(MONTHS_AHEAD, 'month').endOf('month'));
}
