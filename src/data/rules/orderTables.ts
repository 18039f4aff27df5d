import { ChannelExpansionSdk } from '@/core/tracking';

export { BANK_LABELS, BANK_OPTIONS } from './banks';

/** A traveller's gender in forms and orders; anything but "1" reads as female. */
export const GENDER = { FEMALE: '0', MALE: '1' } as const;
export const GENDER_STRING = GENDER;

/** Whether the first room's guest is the booker ("0") or somebody else, whose own data is filled in ("1"). */
export const REWRITE = { FALSE: '0', TRUE: '1' } as const;

export const FOODS = {
  BREAKFAST: 'breakfast',
  LUNCH: 'lunch',
  DINNER: 'dinner',
  AFTERNOON_TEA: 'afternoonTea',
} as const;

export const FOOD_WORDING = {
  afternoonTea: 'view.wording.afternoon_tea',
  breakfast: 'view.wording.breakfast',
  dinner: 'view.wording.dinner',
  lunch: 'view.wording.lunch',
} as const;

/** Guests of this age or older count as adults. */
export const ADULT_AGE = 20;

export const BNB_LIST_LIMIT = 20;

/** The filter groups whose choices go to the server as one list of services. */
export const BNB_SERVICES_LIST: readonly string[] = [
  'bed_type',
  'facility_service',
  'room_amenities',
  'parenting_facilities',
  'pets_friendly',
  'camping',
  'camping_facility',
  'recreation_facility',
  'transportation_facility',
];

/** Why a member cancels. With `OTHERS` they say it in their own words. */
export const CANCEL_TYPES = {
  HAVE_ANOTHER_PLAN: 3,
  FIND_ANOTHER_PLACE_IN_ORVANE: 1,
  FIND_ANOTHER_PLACE_IN_OTHERS: 2,
  OTHERS: 4,
} as const;

export const CANCEL_REASONS = [
  { value: CANCEL_TYPES.HAVE_ANOTHER_PLAN, key: 'member.cancel.reason_1' },
  { value: CANCEL_TYPES.FIND_ANOTHER_PLACE_IN_ORVANE, key: 'member.cancel.reason_2' },
  { value: CANCEL_TYPES.FIND_ANOTHER_PLACE_IN_OTHERS, key: 'member.cancel.reason_3' },
  { value: CANCEL_TYPES.OTHERS, key: 'member.cancel.reason_4' },
] as const;

export const CANCEL_REASON_MAX_LENGTH = 200;

/** An order's status. The order list opens on the first of these that has orders. */
export const ORDER_TYPES = {
  CONFIRMING: 'confirming',
  INCOMPLETE: 'incomplete',
  UNPAID: 'unpaid',
  SUCCESS: 'success',
  PAST: 'past',
  REVIEWED: 'reviewed',
  CANCELED: 'canceled',
  DEPOSIT: 'deposit',
} as const;

/** Whether a payment settles the deposit or the whole amount. */
export const DEPOSIT_TYPES = { PARTIAL: 1, FULL: 2 } as const;

/** Why a deposit can't be chosen: too close to the start, total not above it, or none at all. */
export const DEPOSIT_TYPE_STATUS_TEXT = {
  1: 'payment_tsp_amount_block_pay_deposit_disable_des',
  2: 'payment_tsp_amount_block_pay_deposit_disable_des_2',
  3: 'payment_tsp_amount_block_no_pay_deposit_disable_des',
} as const;

/** What a card payment covers; null stands for the whole amount. */
export const ORDER_PAYMENTS_TYPE = { DEPOSIT: 1, BALANCE: 2, OTHER: null } as const;

/** Whether an order may be paid in two stages. */
export const PAYMENT_TYPES = { NORMAL: 1, TWO_STAGE: 2 } as const;

/** How an order was paid, as orders report it. */
export const PAYMENT_METHODS = {
  CREDIT: 'credit',
  CREDIT_3D: 'credit_3d',
  CREDIT_UNION: 'credit_union',
  ATOME: 'atome',
  ATM: 'ATM',
  VATM: 'VATM',
  LINE_PAY: 'line_pay',
  JKO_PAY: 'jko_pay',
  APPLE_PAY: 'apple_pay',
  FREE: 'free',
  IPASS_MONEY: 'ipass_money',
  AFTEE: 'aftee',
} as const;

/** Who or what cancelled an order. `OV_BOOKING_CANCEL`: a new order took its place. */
export const ORDER_CANCEL_TYPES = {
  SYSTEM_CANCEL: 1,
  SYSTEM_CANCEL_UNPAID: 2,
  REQUEST_REJECT: 3,
  CLIENT_CANCEL: 4,
  OV_CANCEL: 5,
  OV_BOOKING_CANCEL: 6,
  ORVANE_REJECTED: 7,
  ORVANE_TIMEOUT_REJECTED: 8,
} as const;

/** The three currencies of every amount: the property's, the charged and the displayed one. */
export const PRICE_TYPES = { PRICE: 'price', PAYMENT: 'payment', SHOW: 'show' } as const;

export const CONTACT_TYPE = {
  PHONE: 'phone',
  TEL: 'tel',
  EMAIL: 'email',
  LINE: 'line',
  WECHAT: 'wechat',
  KAKAO: 'kakao',
} as const;

export const DEPOSIT_DEFAULT_CURRENCY = 'TWD';

/** The affiliate channel's conversion id, which previews carry; null when there is none. */
export async function getConversionId(): Promise<string | null> {
  try {
    const channel = await ChannelExpansionSdk.channels.getCurrent();
    const id = channel?.channelInfo?.conversionID;
    return id ? String(id) : null;
  } catch {
    return null;
  }
}
