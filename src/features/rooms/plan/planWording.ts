import { LOCALE_KO_KR, LOCALE_ZH_TW, type useLocale } from '@/core/locale';
import { FOODS } from '@/data/rules/orderTables';

type Texts = Pick<ReturnType<typeof useLocale>, 't' | 'locale'>;
type Translate = Texts['t'];

/** Tells that little is left; the empty text while there is plenty. */
export function getUrgencyText({ unit, inventory }: { unit: string; inventory: number }, t: Translate): string {
  if (inventory > 5) return '';
  return t(inventory > 2 ? 'view.wording.only' : 'view.wording.last', { unit, count: inventory });
}

type StaySize = { rooms: number; nights: number; people: number; roomUnit: string; showPeople?: boolean };

/** "2 guests / 1 room / 3 nights" */
export function getPeopleRoomNightText(
  { rooms, nights, people, roomUnit, showPeople = false }: StaySize,
  t: Translate,
): string {
  const parts = [`${rooms} ${roomUnit}`, `${nights} ${t('view.wording.night', nights)}`];
  if (showPeople) parts.unshift(`${people} ${t('view.wording.people', people)}`);
  return parts.join(' / ');
}

/** "Included: Breakfast, Dinner" */
export function getFoodContent(foods: readonly string[], { t, locale }: Texts): string {
  const words: Record<string, string> = {
    [FOODS.BREAKFAST]: t('view.wording.breakfast'),
    [FOODS.LUNCH]: t('view.wording.lunch'),
    [FOODS.DINNER]: t('view.wording.dinner'),
    [FOODS.AFTERNOON_TEA]: t('view.wording.afternoon_tea'),
  };
  const meals = foods.map((food) => words[food] ?? food).join(t('view.wording.comma_symbol'));
  const including = t('view.wording.including_food_prefix');
  return locale === LOCALE_KO_KR ? meals + including : including + meals;
}

/** "20% off", which Chinese names by the tenths that are paid: "8 折". */
export function toDiscountWording(defaultPrice: number, discountPrice: number, { t, locale }: Texts): string {
  const cut = Math.round((100 * (defaultPrice - discountPrice)) / defaultPrice);
  // A small share isn't named. Where the list price or the plan is free, there is none that could be.
  if (!(cut >= 5 && cut < 100)) return t('view.tag.discount_text');
  if (locale !== LOCALE_ZH_TW) return t('view.tag.discount', { discount: cut });
  const paid = 100 - cut;
  return t('view.tag.discount', { discount: paid < 10 || paid % 10 === 0 ? paid / 10 : paid });
}
