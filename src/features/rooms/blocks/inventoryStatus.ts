import type { useLocale } from '@/core/locale';
import { isDorm } from '@/data/rules/roomTypes';

type Translate = ReturnType<typeof useLocale>['t'];

/** Whether a rate plan can be booked for the current search, and if not, why. */
export const RATE_PLAN_INVENTORY_STATUS = Object.freeze({
  BOOKABLE: 0,
  OUT_OF_ROOM_LIMIT: 1,
  INVALID_ROOM_INVENTORY: 2,
  LESS_THAN_MIN_STAYS: 3,
  PRICE_IS_ZERO: 4,
  LESS_THAN_ADVANCE_BOOKING_DAYS: 7,
  ROOM_QUANTITY_CANNOT_HOLD_PEOPLE: 8,
  BNB_NOT_ACCEPT_AGE: 9,
  MORE_THAN_MAX_STAYS: 10,
  TL_ROOM_QUANTITY_CANNOT_HOLD_PEOPLE: 11,
});

const STATUS = RATE_PLAN_INVENTORY_STATUS;

const GUEST_PROBLEMS: readonly number[] = [
  STATUS.OUT_OF_ROOM_LIMIT,
  STATUS.ROOM_QUANTITY_CANNOT_HOLD_PEOPLE,
  STATUS.TL_ROOM_QUANTITY_CANNOT_HOLD_PEOPLE,
  STATUS.BNB_NOT_ACCEPT_AGE,
];

/** Other guests or another number of rooms would help; for all other reasons it takes other dates. */
export const needsOtherGuests = (inventoryStatus: number): boolean => GUEST_PROBLEMS.includes(inventoryStatus);

type UnavailablePlan = {
  inventoryStatus: number;
  roomType: number;
  /** How many are left. */
  inventory: number;
  minDays?: number;
  maxDays?: number;
  minCheckInDate?: string;
  ageProhibited?: number;
};

export function getUnavailableReasonText(plan: UnavailablePlan, t: Translate): string {
  const { inventory } = plan;
  switch (plan.inventoryStatus) {
    case STATUS.OUT_OF_ROOM_LIMIT:
    case STATUS.ROOM_QUANTITY_CANNOT_HOLD_PEOPLE:
    case STATUS.TL_ROOM_QUANTITY_CANNOT_HOLD_PEOPLE:
      return isDorm(plan.roomType)
        ? t('view.wording.alert_bed_left', { count: inventory, smart_count: inventory })
        : t('view.wording.alert_people_exceed_remain_rooms', { max_rooms: inventory, smart_count: inventory });
    case STATUS.INVALID_ROOM_INVENTORY:
      return t('view.wording.alert_not_available');
    case STATUS.LESS_THAN_MIN_STAYS:
      return t('view.wording.alert_min_stay', { night: plan.minDays });
    case STATUS.MORE_THAN_MAX_STAYS:
      return t('view.wording.alert_max_stay', { night: plan.maxDays });
    case STATUS.LESS_THAN_ADVANCE_BOOKING_DAYS:
      return t('view.block.inblock_wording.alert_days_ago', { date: plan.minCheckInDate });
    case STATUS.BNB_NOT_ACCEPT_AGE:
      return t('view.wording.alert_age_limit', { age: plan.ageProhibited });
    default:
      return t('alert.wording.room_not_available_currently');
  }
}

export function getUnBookableButtonText(inventoryStatus: number, t: Translate): string {
  if (inventoryStatus === STATUS.BNB_NOT_ACCEPT_AGE) return t('view.button.edit_guest_number2');
  return t(needsOtherGuests(inventoryStatus) ? 'view.button.edit_guest_number' : 'view.button.search_other_date');
}
