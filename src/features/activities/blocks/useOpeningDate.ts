import { useAppDispatch } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { useWhenInFront } from '@/navigation';

/** The day that a product's page is opened with becomes the searched one. */
export function useOpeningDate(activityStartDate: string | null | undefined): void {
  const dispatch = useAppDispatch();
  useWhenInFront(!!activityStartDate && activityStartDate, () => dispatch(setCriteriaByTemp({ activityStartDate })));
}
