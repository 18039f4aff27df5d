import type { OrderRatePlan } from '@/data/http';
import { FOOD_WORDING } from '@/data/rules/orderTables';

/** How an extra of a rate plan is charged. */
export const CHARGED_BY = {
  1: 'check.block.inblock.pp',
  2: 'check.block.inblock.pr',
  3: 'check.block.inblock.pppd',
  4: 'check.block.inblock.prpd',
} as const;

export type ChargedBy = keyof typeof CHARGED_BY;

export const PER_PERSON_AND_DAY: ChargedBy = 3;

/** The meals that a plan has, in the server's order. */
export function getMeals(foods: OrderRatePlan['foods'] = {}) {
  return Object.entries(foods)
    .filter(([meal, { count }]) => count > 0 && Object.hasOwn(FOOD_WORDING, meal))
    .map(([meal, { count }]) => ({ key: FOOD_WORDING[meal as keyof typeof FOOD_WORDING], count }));
}
