import { useEffect, useEffectEvent, useRef } from 'react';

import type { ActivityRecord } from '@/data/http';
import { useAppSelector } from '@/data/store';
import {
  sendActivityCustomEvent,
  sendActivityStandardEvent,
  sendActivityZuRivivere,
} from '../page/activityViewReports';

type ProductView = {
  /** Reported as soon as it is there. */
  product: ActivityRecord | undefined;
  /** The day that the page was opened with. */
  activityStartDate?: string | null;
  /** Guests put its packages together themselves. */
  isPackageMode?: boolean;
};

/** Reports once that the page of an activity, tour or cruise was opened. */
export function useProductViewReport({ product, activityStartDate, isPackageMode }: ProductView): void {
  const criteria = useAppSelector(({ search }) => search.criteria);
  const isReported = useRef(false);

  const report = useEffectEvent((data: ActivityRecord) => {
    const view = { data, criteria, urlActivityStartDate: activityStartDate, isPackageMode };
    sendActivityZuRivivere(view);
    sendActivityStandardEvent(view);
    sendActivityCustomEvent(view);
  });
  useEffect(() => {
    if (!product || isReported.current) return;
    isReported.current = true;
    report(product);
  }, [product]);
}
