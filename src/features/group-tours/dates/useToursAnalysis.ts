/*
 * Fetches the bookable dates of the packages and has them sorted into months for the searched
 * range. The range is not part of the query key, so a new range repeats the analysis without a new
 * request.
 */
import { useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';
import { analyzeToursInDateRange } from './tourDates';

type AnalysisInput = {
  /** Ids joined by ",". */
  packageIds: string;
  /** "YYYY/MM/DD" */
  departureFrom: string;
  departureTo: string;
  isLoggedIn: boolean;
  enabled?: boolean;
};

/** In which months the packages depart between two days. */
export function useToursAnalysis({
  packageIds,
  departureFrom,
  departureTo,
  isLoggedIn,
  enabled = true,
}: AnalysisInput) {
  const { data, isLoading, isError } = useQuery({
    queryKey: ['package-bookable-dates', packageIds, isLoggedIn],
    queryFn: async () => (await api.activity.fetchBookableDates(packageIds)).data.bookableDates,
    enabled: enabled && !!packageIds,
  });
  // Null covers a reply that is not there yet as well as an empty one. Packages whose dates all
  // lie outside the range still give an analysis, with two empty lists.
  const toursAnalysis = data?.length ? analyzeToursInDateRange(data, departureFrom, departureTo) : null;
  return { toursAnalysis, isLoading, isError };
}
