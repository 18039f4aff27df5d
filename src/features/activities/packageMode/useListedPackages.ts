import { useAppSelector } from '@/data/store';
import { useRouteParams } from '@/navigation';
import { getSortedAllBookableDates } from '../blocks/bookableDates';
import { usePackages } from '../blocks/usePackages';
import { getActivityStartDateForPackages } from './getActivityStartDateForPackages';
import { useBookableDates } from './useBookableDates';

/** What a product's page lists: the packages of the day that its link names, or of the one that the guest has chosen. */
export function useListedPackages(ids: readonly number[]) {
  const packageIds = ids.join(',');
  const { activityStartDate: linkedDate } = useRouteParams('ActivityPackageView');
  const chosenDate = useAppSelector(({ search }) => search.criteria.activityStartDate);

  const bookableDates = useBookableDates({ packageIds, isPackageMode: true });
  const allDates = getSortedAllBookableDates(bookableDates.data?.bookableDates ?? []);
  const activityStartDate = getActivityStartDateForPackages({
    urlActivityStartDate: !chosenDate || chosenDate === linkedDate ? linkedDate : '',
    criteriaActivityStartDate: chosenDate,
    sortedAllBookableDates: allDates,
  });
  const query = usePackages({ packageIds, activityStartDate });
  return {
    bookableDates,
    allDates,
    listedDate: activityStartDate,
    query,
    packages: query.data?.data?.packages ?? [],
  };
}
