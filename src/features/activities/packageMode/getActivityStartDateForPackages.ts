type Days = {
  /** Of the link or page that led here. */
  urlActivityStartDate?: string | null;
  /** Chosen by the guest. */
  criteriaActivityStartDate?: string | null;
  sortedAllBookableDates: readonly string[];
};

/** The day whose packages are listed; empty when there is none. */
export function getActivityStartDateForPackages({
  urlActivityStartDate,
  criteriaActivityStartDate,
  sortedAllBookableDates,
}: Days): string {
  if (urlActivityStartDate) return urlActivityStartDate;
  if (criteriaActivityStartDate && sortedAllBookableDates.includes(criteriaActivityStartDate)) {
    return criteriaActivityStartDate;
  }
  return sortedAllBookableDates[0] ?? '';
}
