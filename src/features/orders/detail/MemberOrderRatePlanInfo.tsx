/*
 * Shows the plan that was booked, followed by its meals and its paid extras. Activities name the
 * option and its quantity through getOptionText, other bookings the plan itself. One partner,
 * recognised by its name hash, gets its own treatment: no counts, a default plan title, and no
 * section at all when there is nothing to list.
 */
import { Fragment } from 'react';

import { useLocale } from '@/core/locale';
import type { OrderRatePlan } from '@/data/http';
import { FOOD_WORDING } from '@/data/rules/orderTables';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import type { ShownOrder } from '../blocks/memberOrder';
import { PlanRow } from './reservation.styles';

/** The booked plan, with the meals and extras that come with it. */
export function MemberOrderRatePlanInfo({ data }: { data: ShownOrder }) {
  const { t } = useLocale();
  const { amount, bnb, room } = data;
  const { ratePlan } = amount;
  if (!ratePlan) return null;

  const isHalcyra = bnb.partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  // `foods` maps each meal to a record with its count. Meals with a count of 0 are dropped here,
  // so they affect neither the dividers nor the check for an empty section.
  const meals = Object.entries(ratePlan.foods ?? {}).filter(([, { count }]) => count > 0);
  const paidItems = ratePlan.paidItems ?? [];
  // For other partners the section stays even when the plan has no name and no extras.
  if (isHalcyra && !ratePlan.name && meals.length === 0 && paidItems.length === 0) return null;

  // The partner programme sells its meals and extras without counting them.
  const withCount = (name: string, count: number) => (isHalcyra ? name : `${name} x ${count}`);
  const getMealName = (meal: string) => {
    // The cast only satisfies the type checker. A meal outside the table still gives undefined,
    // which the next line catches before it reaches `t`.
    const key = FOOD_WORDING[meal as keyof typeof FOOD_WORDING];
    return key ? t(key) : '';
  };

  // Two breakfasts read "Breakfast x 2", or just "Breakfast" for the partner programme. Meals have
  // dividers between them only, while each paid item has one above it. An item without a
  // description has no detail screen to open, so its row is disabled and has no arrow.
  return (
    <Order.Container testID="order-rate-plan">
      <Order.Section>
        <Order.Title>{t('order.info.activity_wording.package')}</Order.Title>
        <Order.TitleWrapperRow>
          <Order.SubTitle>
            {bnb.isActivity
              ? getOptionText(ratePlan, room)
              : ratePlan.name || (isHalcyra ? t('rate_plan_title_default') : '')}
          </Order.SubTitle>
        </Order.TitleWrapperRow>
        {meals.map(([meal, { count }], index) => (
          <Fragment key={meal}>
            {index > 0 && <Order.Divider />}
            <Order.TitleWrapperRow>
              <Order.SubTitle>{withCount(getMealName(meal), count)}</Order.SubTitle>
            </Order.TitleWrapperRow>
          </Fragment>
        ))}
        {paidItems.map((paidItem, index) => (
          <Fragment key={index}>
            <Order.Divider />
            <PlanRow
              testID={`order-paid-item-${index}`}
              disabled={!paidItem.description}
              onPress={() => navigate(ROUTE_NAME_MAP.MEMBER_ORDER_RATE_PLAN_INFO_DETAIL, { paidItem })}
            >
              <Order.SubTitle>{withCount(paidItem.name, paidItem.count)}</Order.SubTitle>
              {!!paidItem.description && <Order.ArrowRightIcon />}
            </PlanRow>
          </Fragment>
        ))}
      </Order.Section>
    </Order.Container>
  );
}

function getOptionText({ isDefault, name }: OrderRatePlan, room: ShownOrder['room']): string {
  // Two places in "Kayak" read "Kayak × 2" for the default option, and "Kayak - Sunset × 2" for an
  // option named "Sunset".
  return `${room.name}${isDefault ? '' : ` - ${name}`} × ${room.count}`;
}
