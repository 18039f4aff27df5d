import { getBnbTypeFlags } from '@/core/utils';

/** The text that sums up what is booked. */
export function getUnitsTextKey(activityDays: number | undefined, bnbTypeId: number | undefined) {
  const { isCruise, shouldUsePortionUnit } = getBnbTypeFlags(bnbTypeId);
  // A product that says nothing of its days has no number to show.
  const isOneDay = !activityDays || activityDays === 1;
  if (isCruise) {
    return isOneDay
      ? 'view_activity_fix_block_units_one_activity_day_cruise'
      : 'view_activity_fix_block_units_multi_activity_day_cruise';
  }
  if (shouldUsePortionUnit) {
    return isOneDay
      ? 'view_activity_fix_block_units_one_activity_day'
      : 'view_activity_fix_block_units_multi_activity_day';
  }
  return isOneDay
    ? 'view.activity.fix.block_units_one.activity.day'
    : 'view.activity.fix.block_units_multi.activity.day';
}
