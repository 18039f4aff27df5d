import type { ActivityRecord, RoomsReply } from '@/data/http';
import { useActivityPackages, useCruiseRooms } from '@/data/queries/useProductUnits';
import { getPackageRows } from '../packageRows';

type PackagesInput = {
  packageIds: readonly number[];
  /** "YYYY-MM-DD", of a cruise; other packages follow the date of the search. */
  activityStartDate?: string | null;
  isCruise?: boolean;
  /** The cruise itself, for its coupons. */
  cruiseData?: Pick<ActivityRecord, 'coupon' | 'ovCoupon'>;
};

const NO_DATA: Partial<RoomsReply> = {};

/** What of a product can be booked on the chosen date. */
export function useActivityPackagesData({
  packageIds,
  activityStartDate,
  isCruise = false,
  cruiseData,
}: PackagesInput) {
  const roomIds = packageIds.join(',');
  const activityPackages = useActivityPackages({ roomIds, enabled: !isCruise });
  const cruiseRooms = useCruiseRooms({
    roomIds,
    checkInDate: activityStartDate,
    coupon: cruiseData?.coupon,
    ovCoupon: cruiseData?.ovCoupon,
    enabled: isCruise && packageIds.length > 0,
  });
  const query = isCruise ? cruiseRooms : activityPackages;
  const { data: packageData = NO_DATA, isFetching } = query;
  return { packages: getPackageRows(packageData), isFetching, packageData, query };
}
