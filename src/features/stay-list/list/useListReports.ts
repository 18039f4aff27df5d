import { useEffect, useRef } from 'react';

import { useLocale } from '@/core/locale';
import { reportPagePath } from '@/core/tracking';
import type { StaySearchResult } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { type ParamsOf, useIsFocused } from '@/navigation';
import { reportListPage } from '../blocks/listTracking';

/** Reports each search once, when the guest sees its stays. */
export function useListPageView(list: {
  answer?: StaySearchResult;
  isFetching: boolean;
  offset: number;
  round: number;
  trackingObject?: TrackingObject;
}): void {
  const { answer, isFetching, offset, round, trackingObject } = list;
  const dispatch = useAppDispatch();
  const { locale, currency } = useLocale();
  const criteria = useAppSelector(({ search }) => search.criteria);
  const isFocused = useIsFocused();
  const reportedRound = useRef<number>(undefined);

  useEffect(() => {
    if (!isFocused || isFetching || !answer?.rows?.length || reportedRound.current === round) return;
    reportedRound.current = round;
    dispatch(reportListPage({ criteria, answer, trackingObject, offset, locale, currency }));
  }, [isFocused, isFetching, answer, round, criteria, trackingObject, offset, locale, currency, dispatch]);
}

/** Tells the segmentation service which list the guest is on. */
export function useCurrentListPage(params: ParamsOf<'BnbList'>, isInPlace: boolean): void {
  const { locale } = useLocale();
  const criteria = useAppSelector(({ search }) => search.stayCriteria);
  const { cityIdentifier, identifier } = params;

  useEffect(() => {
    if (!isInPlace) return;
    const city = cityIdentifier || criteria.city || criteria.autoCompleteItem?.city_identifier || '';
    const place = identifier || criteria.identifier || '';
    const path = ['', locale, 'list', criteria.countryCode, city.toLowerCase(), criteria.listType, place.toLowerCase()];
    reportPagePath(path.join('/'));
  }, [criteria, isInPlace, cityIdentifier, identifier, locale]);
}
