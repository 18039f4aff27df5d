import { useEffect } from 'react';

import { useAppDispatch } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';

/** The day that a product's page is opened with becomes the searched one. */
export function useOpeningDate(activityStartDate: string | null | undefined): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (activityStartDate) dispatch(setCriteriaByTemp({ activityStartDate }));
  }, [dispatch, activityStartDate]);
}
