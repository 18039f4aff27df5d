import { Fragment } from 'react';

import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { OrderAmount } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getGroupType } from '@/features/pricing/blocks/amountTables';
import { CHARGED_BY, type ChargedBy, getMeals, PER_PERSON_AND_DAY } from '../planContents';
import { Block, Container, Content, Divider, Header, Item, Row, Title, Value } from './RatePlanInfo.styles';

type RatePlanInfoProps = {
  partnerNameHash?: string;
  order: { room: { groupType?: number; count: number; name?: string } };
  amount: Pick<OrderAmount, 'ratePlan'>;
  isActivity?: boolean;
  bnbTypeId?: number;
};

/** The booked rate plan with its meals and extras. */
export function RatePlanInfo({ partnerNameHash, order, amount, isActivity = false, bnbTypeId }: RatePlanInfoProps) {
  const { t } = useLocale();
  const { room } = order;
  const { name = '', isDefault, foods, paidItems = [] } = amount.ratePlan ?? {};
  const isHalcyra = partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  const { shouldUsePortionUnit } = getBnbTypeFlags(bnbTypeId);
  const getPortions = (count: number) => t('view_activity_fix_block_units_one_activity_day', { count });

  function getTitle() {
    if (isActivity) return [room.name, ...(isDefault ? [] : [name])].filter(Boolean).join(' - ');
    return isHalcyra && !name ? t('rate_plan_title_default') : name;
  }

  function getValue(count: number, chargedBy: ChargedBy | undefined) {
    if (isActivity) return shouldUsePortionUnit ? getPortions(count) : `×${count}`;
    const total = t('check.block.inblock.paiditem_total_count', { count });
    return chargedBy ? `${t(CHARGED_BY[chargedBy])}${t('check.block.inblock.comma')}${total}` : total;
  }

  const extras = [
    ...getMeals(foods).map(({ key, count }) => ({ label: t(key), value: getValue(count, PER_PERSON_AND_DAY) })),
    ...paidItems.map((item) => ({
      label: item.name,
      value: getValue(item.count, item.chargedBy as ChargedBy | undefined),
    })),
  ];

  return (
    <Container testID="rate-plan-info">
      <Header>
        <Title>{getTitle()}</Title>
      </Header>
      <Content>
        <Block>
          <Row>
            <Item>
              {isActivity
                ? t('order.info.activity_wording.amount')
                : t(`check.subtitle.${getGroupType(room.groupType)}`)}
            </Item>
            <Value>{shouldUsePortionUnit ? getPortions(room.count) : room.count}</Value>
          </Row>
          {extras.map(({ label, value }, index) => (
            <Fragment key={index}>
              <Divider />
              <Row>
                <Item>{label}</Item>
                {!isHalcyra && <Value>{value}</Value>}
              </Row>
            </Fragment>
          ))}
        </Block>
      </Content>
    </Container>
  );
}
