import type { MessageKey, useLocale } from '@/core/locale';
import type { OrderAmount } from '@/data/http';
import { PAYMENT_METHODS } from '@/data/rules/orderTables';
import { getRoomUnit, getRoomUnitWording as getRoomUnitWord } from '@/data/rules/roomDistribution';
import { ROOM_TYPE } from '@/data/rules/roomTypes';

type Translate = ReturnType<typeof useLocale>['t'];

/** Whether an amount is charged in the currency that the guest sees. */
export const CURRENCY_STATUS = { UNSUPPORTED: 'UNSUPPORTED', EXCHANGE: 'EXCHANGE', PASS: 'PASS' } as const;

/** Travel subsidies of the state. */
export const EVENT_TYPES = { MOON_2021: 2, MOON_800: 3, MOON_1300: 4, MOON_800_WITH_VACCINATED: 5 } as const;

/** The name of a host's discount by its kind; 0 means none, and the server has kinds without a name. */
export const HOST_DISCOUNT_TYPE_KEY = {
  1: 'check.subtitle.early_bird_discount',
  2: 'check.subtitle.late_bird_discount',
  3: 'check.subtitle.period_discount',
  5: 'check.subtitle.longstay_discount',
} as const satisfies Record<number, string>;

export const getHostDiscountKey = (
  kind: number,
): (typeof HOST_DISCOUNT_TYPE_KEY)[keyof typeof HOST_DISCOUNT_TYPE_KEY] | undefined =>
  (HOST_DISCOUNT_TYPE_KEY as Partial<typeof HOST_DISCOUNT_TYPE_KEY>)[kind as keyof typeof HOST_DISCOUNT_TYPE_KEY];

/** How a refund reaches a guest who paid with a wallet. */
export const WALLET_REFUND_TEXTS: ReadonlyMap<string | undefined, MessageKey> = new Map<string, MessageKey>([
  [PAYMENT_METHODS.LINE_PAY, 'member.refund_explanation.linepay'],
  [PAYMENT_METHODS.JKO_PAY, 'member.refund_explanation.jkopay'],
  [PAYMENT_METHODS.APPLE_PAY, 'member.refund_explanation.applepay'],
  [PAYMENT_METHODS.IPASS_MONEY, 'member_cancel_refund_ipassmoney_explaination'],
  [PAYMENT_METHODS.AFTEE, 'member_cancel_refund_aftee_explaination'],
]);

export const checkCurrencyStatus = ({ show, payment }: { show?: string; payment?: string }) =>
  show === payment ? CURRENCY_STATUS.PASS : CURRENCY_STATUS.UNSUPPORTED;

/** The order's total in the currency that the guest sees. */
export function getTotalPrice({ exchange, final }: Pick<OrderAmount, 'exchange' | 'final'>): number {
  if (checkCurrencyStatus(exchange.currency) === CURRENCY_STATUS.PASS) return final.payment;
  return final.priceToShowCurrencyShow ?? final.show;
}

/** As `getRoomUnit`, but a dormitory for women or men counts as a room here. */
export const getGroupType = (groupType: number | undefined) =>
  groupType === ROOM_TYPE.FEMALE_DORM || groupType === ROOM_TYPE.MALE_DORM ? 'room' : getRoomUnit(groupType);

/** A row on how much is booked: its label and the unit behind the count. */
export function getRoomUnitWording(groupType: number | undefined, count: number, t: Translate) {
  return {
    key: t(`check.subtitle.total_${getRoomUnit(groupType)}_amount`),
    value: getRoomUnitWord(groupType, count, t),
  };
}
